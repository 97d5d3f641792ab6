import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { format } from 'node:util';
import { render, screen } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { insets } from './device/system';
import { outside } from './outside/outside';

export type Element = ReturnType<typeof screen.getByText>;

const complaints: string[] = [];

/** What the app has logged as an error or a warning, or left unhandled, since the last call. */
const takeComplaints = () => [
  ...complaints.splice(0),
  ...outside.rejections.splice(0).map((error) => format('Nobody handled', error)),
];

/**
 * Tells a story in steps, each of which begins where the last one ended. A step also fails when the
 * app complains, and after a failure the others can't be walked.
 */
export function step(name: string, walk: () => Promise<void> | void) {
  test(name, async () => {
    if (isLost) throw new Error('An earlier step has failed.');
    isLost = true;
    await walk();
    isLost = false;
    expect(takeComplaints()).toEqual([]);
  });
}

let isLost = false;
let closeApp: (() => void) | undefined;

// Whatever the app has started, it has to be able to end.
afterAll(async () => {
  closeApp?.();
  await pause(0);
  if (!isLost) expect(takeComplaints()).toEqual([]);
});

type Build = {
  /** What its `.env` holds. */
  settings?: Record<string, string>;
  /** Loads the libraries that the app asks for only when it needs them. */
  loadLibraries: () => void;
};

export function startApp({ settings, loadLibraries }: Build) {
  for (const name of Object.keys(process.env)) {
    if (/^(EXPO_PUBLIC|GOOGLE_SERVICES)_/.test(name)) delete process.env[name];
  }
  Object.assign(process.env, settings);
  console.error = console.warn = (...parts) => complaints.push(format(...parts));
  console.info = console.log = () => {};
  // The app runs in real time, so its updates can't be gathered in `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  const { UIWrapper } = require('@/root/UIWrapper');
  // Compiling these later would stop the thread until the database takes itself for offline.
  for (const part of lazyParts()) require(part);
  loadLibraries();
  closeApp = render(createElement(UIWrapper)).unmount;

  // Nothing is drawn until the system has told its insets.
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  findViews(({ onInsetsChange }) => onInsetsChange)[0]?.props.onInsetsChange({
    nativeEvent: { frame, insets },
  });
}

/** The screens and dialogs that the app loads only when it needs them. */
function lazyParts() {
  const source = join(__dirname, '..', 'src');
  return readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /^(root|screens|accounts)\b[^.]*\.tsx?$/.test(file))
    .flatMap((file) => {
      const imports = readFileSync(join(source, file), 'utf8').matchAll(
        /import\('((@|\.+)\/.+?)'\)/g,
      );
      return [...imports].map(([, path = '']) =>
        path.startsWith('@') ? path : join(source, file, '..', path),
      );
    });
}

const isView = (element: Element) => typeof element.type === 'string';

/** The system's own views with such props, whether or not they are in sight. */
export const findViews = (matches: (props: Element['props']) => unknown): Element[] =>
  screen.UNSAFE_root.findAll((element: Element) => isView(element) && !!matches(element.props));

const laidOut = new WeakSet<Element>();

/** Nothing is measured here: each view hears once that it is as wide as the phone. */
function layOut() {
  const layout = { x: 0, y: 0, width: 390, height: 300 };
  for (const view of findViews(({ onLayout }) => onLayout)) {
    if (laidOut.has(view)) continue;
    laidOut.add(view);
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
}

/**
 * A phone refuses a text that stands outside a Text; the test renderer takes it. And each weight is a
 * face of its own: asked for one as well, iOS takes the boldest of the family.
 */
function checkTexts(element: Element, isInText = false) {
  const isInside = isInText || (isView(element) && /Text|TSpan/.test(String(element.type)));
  const { fontFamily, fontWeight = 'normal' } = StyleSheet.flatten(element.props.style) ?? {};
  if (isView(element) && fontFamily && !['normal', '400'].includes(fontWeight)) {
    complaints.push(`A text in ${fontFamily} asks for the weight ${fontWeight}.`);
  }
  for (const child of element.children) {
    if (typeof child !== 'string') checkTexts(child, isInside);
    else if (!isInside) complaints.push(`"${child}" stands outside a Text.`);
  }
}

/**
 * What only a finger or a long text would show. Android gives the finger to the outermost list, unless
 * an inner one or a drag asks for it; an iPhone's field that was given a height never gets another.
 */
function checkLists(element: Element, isInList = false) {
  const { type, props, children } = element;
  const isList = String(type) === 'RCTScrollView';
  if (Platform.OS === 'android' && isInList && isView(element)) {
    // One without a height of its own shows everything, and has nothing to scroll.
    const isScrolled = isList && StyleSheet.flatten(props.style)?.maxHeight !== undefined;
    if (isScrolled && !props.horizontal && !props.nestedScrollEnabled) {
      complaints.push('A list in a list lacks nestedScrollEnabled.');
    }
    // To call it would begin a drag. What is only pressed hears of movements, too.
    const isKept = /return\b[^;]*\btrue\b/.test(String(props.onResponderGrant));
    if (props.onResponderMove && !props.onClick && !isKept) {
      complaints.push("A drag in a list doesn't begin with `true`.");
    }
  }
  if (Platform.OS === 'ios' && props.multiline && isView(element)) {
    const { height } = StyleSheet.flatten(props.style) ?? {};
    if (height !== undefined) complaints.push('A field of several lines has a fixed height.');
  }
  const isWindow = String(type) === 'ModalHostView';
  for (const child of children) {
    if (typeof child !== 'string') checkLists(child, !isWindow && (isInList || isList));
  }
}

const textsInSight = () =>
  screen
    .queryAllByText(/[\p{L}\d]/u)
    .flatMap(({ props }) => [props.children].flat().filter((text) => typeof text === 'string'))
    .join(' | ');

const buttonsInSight = () =>
  screen
    .queryAllByRole('button')
    .flatMap(({ props }) => props.accessibilityLabel ?? props['aria-label'] ?? [])
    .join(' | ');

export const pause = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Long, since only a failure waits it out. */
const PATIENCE = 60_000;

type Perhaps<Found> = Found | false | null | undefined;

/** Waits until `find` gives something. */
export async function until<Found>(
  what: string,
  find: () => Perhaps<Found> | Promise<Perhaps<Found>>,
) {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await pause(100)) {
    layOut();
    const found = await find();
    if (!found) continue;
    checkTexts(screen.UNSAFE_root);
    checkLists(screen.UNSAFE_root);
    return found;
  }
  const report = [
    `Waited in vain for ${what}.`,
    `Texts: ${textsInSight()}`,
    `Buttons: ${buttonsInSight()}`,
  ];
  throw new Error([...report, ...takeComplaints()].join('\n'));
}
