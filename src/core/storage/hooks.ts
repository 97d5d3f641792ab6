import {
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard } from 'react-native';

/** Whether the on-screen keyboard is shown. */
export function useKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsVisible(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsVisible(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isVisible;
}

/** The value, held back until it has stayed the same for the delay. */
export function useDebounce<Value>(value: Value, delayMs: number): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);
  return settled;
}

/** For answers that come late: whether the component is still there. */
export function useIsMounted(): { readonly current: boolean } {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}

/**
 * For what a press sets off. Each call makes a wish and gives the question whether it still stands: the
 * next wish takes it back, and so does `isOpen` as soon as it turns false, or the component when it goes.
 */
export function useWish(isOpen = true): () => () => boolean {
  const latest = useRef({});
  useLayoutEffect(() => {
    if (!isOpen) return;
    return () => {
      latest.current = {};
    };
  }, [isOpen]);
  return () => {
    const wish = {};
    if (isOpen) latest.current = wish;
    return () => latest.current === wish;
  };
}

/** The value that was given at the render before this one. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo'; // every render counts, also one with the same value
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

type AsyncState<Data> = { data: Data | null; loading: boolean; error: unknown };

type AsyncOptions<Args extends unknown[], Data> = {
  asyncFunction: (...args: Args) => Promise<Data>;
  asyncFunctionArgs?: Args;
  /** After a success the function may run again only when this time has passed; 0 means never. */
  timeoutDelay?: number;
};

/** Runs the function when the screen opens and whenever it is another one. */
export function useAsync<Data, Args extends unknown[] = []>(
  options: AsyncOptions<Args, Data>,
): AsyncState<Data> {
  const { asyncFunction, asyncFunctionArgs, timeoutDelay = 0 } = options;
  const [state, setState] = useState<AsyncState<Data>>({ data: null, loading: false, error: null });
  const nextRunAt = useRef(0);

  const run = useEffectEvent(() => {
    if (Date.now() < nextRunAt.current) return;
    let isWanted = true;
    const report = (result: AsyncState<Data>) => {
      if (isWanted) setState(result);
    };

    const args = (asyncFunctionArgs ?? []) as Args;
    report({ data: null, loading: true, error: null });
    asyncFunction(...args).then(
      (data) => {
        nextRunAt.current = timeoutDelay > 0 ? Date.now() + timeoutDelay : Number.POSITIVE_INFINITY;
        report({ data, loading: false, error: null });
      },
      (error) => report({ data: null, loading: false, error }),
    );
    return () => {
      isWanted = false;
    };
  });
  useEffect(() => run(), [asyncFunction]);
  return state;
}

/** `useAsync` that counts its failures, up to `maxRetries`. Trying again is left to the caller. */
export function useRetry<Data, Args extends unknown[] = []>({
  maxRetries = 2,
  ...options
}: AsyncOptions<Args, Data> & { maxRetries?: number }) {
  const state = useAsync(options);
  const [failures, setFailures] = useState(0);
  useEffect(() => {
    if (state.error !== null) setFailures((count) => count + 1);
  }, [state]);
  return { ...state, failures: Math.min(failures, maxRetries) };
}

type ListChange<Item> = Item[] | ((list: Item[]) => Item[]);

/** A list, the ways to change it, and a reference that always holds the newest list. */
export function useListState<Item>(initialList: Item[] = []) {
  const [list, setList] = useState(initialList);
  const ref: RefObject<Item[]> = useRef(initialList);

  function setState(change: ListChange<Item>) {
    ref.current = typeof change === 'function' ? change(ref.current) : change;
    setList(ref.current);
  }
  return [list, listHandlers(setState), ref] as const;
}

const inserted = <Item>(list: Item[], position: number, items: Item[]) => [
  ...list.slice(0, position),
  ...items,
  ...list.slice(position),
];

function listHandlers<Item>(setState: (change: ListChange<Item>) => void) {
  type Test = (item: Item, position: number) => boolean;
  type Change = (item: Item, position: number) => Item;

  const applyWhere = (test: Test, change: Change) =>
    setState((list) =>
      list.map((item, position) => (test(item, position) ? change(item, position) : item)),
    );

  return {
    setState,
    append: (...items: Item[]) => setState((list) => [...list, ...items]),
    prepend: (...items: Item[]) => setState((list) => [...items, ...list]),
    insert: (position: number, ...items: Item[]) =>
      setState((list) => inserted(list, position, items)),
    pop: () => setState((list) => list.slice(0, -1)),
    shift: () => setState((list) => list.slice(1)),
    apply: (change: Change) => setState((list) => list.map(change)),
    applyWhere,
    remove: (...positions: number[]) =>
      setState((list) => list.filter((_, position) => !positions.includes(position))),
    reorder: ({ from, to }: { from: number; to: number }) =>
      setState((list) => {
        const others = list.filter((_, position) => position !== from);
        return inserted(others, to, list.slice(from, from + 1));
      }),
    setItem: (position: number, item: Item) =>
      applyWhere(
        (_, at) => at === position,
        () => item,
      ),
    setItemProp: <Field extends keyof Item>(position: number, field: Field, value: Item[Field]) =>
      applyWhere(
        (_, at) => at === position,
        (item) => ({ ...item, [field]: value }),
      ),
    filter: (test: Test) => setState((list) => list.filter(test)),
  };
}
