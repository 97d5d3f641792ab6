import { atom, getDefaultStore } from 'jotai';

type ToastOptions = {
  type: 'success' | 'error' | 'info';
  text1: string;
  text2?: string;
  /** Milliseconds until it goes by itself. */
  duration?: number;
  /** At the bottom unless given. */
  placement?: 'center' | 'bottom';
  onPress?: () => void;
};

export type Toast = ToastOptions & { id: number };

export const toastsAtom = atom<Toast[]>([]);

/** The height of controls at the lower end of the screen, which no toast may cover. */
export const toastFloorAtom = atom(0);

const store = getDefaultStore();
let lastId = 0;

/** Tells the learner something in passing. The same words again take the place of the first. */
export function showToast(options: ToastOptions) {
  lastId += 1;
  const toast = { ...options, id: lastId };
  store.set(toastsAtom, (toasts) => [
    ...toasts.filter(({ text1, text2 }) => text1 !== toast.text1 || text2 !== toast.text2),
    toast,
  ]);
}

export function setToastFloor(height: number) {
  store.set(toastFloorAtom, height);
}

export function hideToast(id: number) {
  store.set(toastsAtom, (toasts) => toasts.filter((toast) => toast.id !== id));
}

export function hideAllToasts() {
  store.set(toastsAtom, []);
}
