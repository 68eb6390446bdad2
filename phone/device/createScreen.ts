import { readFileSync } from 'node:fs';

import type { Platform } from './nativeModules';

/** A view as React Native's renderer passes it to the phone. */
export interface PhoneView {
  readonly tag: number;
  readonly name: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly children: PhoneView[];
  /** React's internal handle of the view, used as the target of events. */
  readonly owner: unknown;
}
type Props = PhoneView['props'] | null;
type Dispatch = (owner: unknown, event: string, details: object) => void;
type OnMeasured = (...places: number[]) => void;

const size = { width: 390, height: 844 };
const frame = [0, 0, size.width, size.height] as const;
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const isHidden = ({ name, props }: PhoneView) =>
  name === 'RCTRawText' ||
  props.display === 'none' ||
  props.activityState === 0 ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true;

/** Returns the view and its visible descendants; of a stack of screens only the top one. */
const visibleIn = (view: PhoneView): PhoneView[] =>
  isHidden(view)
    ? []
    : [view, ...(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children).flatMap(visibleIn)];

const isIn = (view: PhoneView, other: PhoneView): boolean =>
  view.children.some((child) => child.tag === other.tag || isIn(child, other));

/** Returns the valid values of props whose type accepts any string. */
function knownValues(platform: Platform): Readonly<Record<string, readonly string[]>> {
  const outlineStyle = ['solid', 'dotted', 'dashed'];
  if (platform === 'ios') return { outlineStyle };
  const android = 'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react';
  const source = readFileSync(`${android}/views/textinput/ReactTextInputManager.kt`, 'utf8');
  const hints = [...source.matchAll(/"([\w-]+)" to\s+HintConstants/g)].map(([, hint]) => hint!);
  return { outlineStyle, autoComplete: ['off', ...hints] };
}

/**
 * Replaces the phone's renderer: keeps the tree of views instead of drawing it. Every view has the size of the screen.
 */
export function createScreen(platform: Platform, onFault: (fault: string) => void) {
  const surfaces = new Map<number, readonly PhoneView[]>();
  const placed = new Set<number>();
  const commands: (readonly [view: string, command: string, ...details: unknown[]])[] = [];
  const known = Object.entries(knownValues(platform));
  let dispatch: Dispatch = () => {};
  const send = (view: PhoneView, event: string, details: object = {}) =>
    dispatch(view.owner, event, { target: view.tag, ...details });

  function copy(view: PhoneView, props: Props, children: PhoneView[]): PhoneView {
    for (const [name, values] of known) {
      const value = props?.[name];
      if (typeof value === 'string' && !values.includes(value)) onFault(`${view.name} knows no ${name} "${value}"`);
    }
    return { ...view, props: { ...view.props, ...props }, children };
  }
  /** Sends layout events to new views, as a phone does. */
  function place(view: PhoneView) {
    if (!placed.has(view.tag)) {
      placed.add(view.tag);
      const layout = { x: 0, y: 0, ...size };
      if (view.props.onLayout) send(view, 'topLayout', { layout });
      if (view.name === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets, frame: layout });
    }
    view.children.forEach(place);
  }
  function parentOf(child: PhoneView, among = [...surfaces.values()].flat()): PhoneView | undefined {
    for (const view of among) {
      const found = view.children.some(({ tag }) => tag === child.tag) ? view : parentOf(child, view.children);
      if (found) return found;
    }
    return undefined;
  }

  return {
    size,
    send,
    commands,
    visibleViews: () => [...surfaces.values()].flat().flatMap(visibleIn),
    nativeFabricUIManager: {
      createNode: (tag: number, name: string, _: number, props: Props, owner: unknown): PhoneView =>
        copy({ tag, name, props: {}, children: [], owner }, props, []),
      cloneNodeWithNewChildren: (view: PhoneView) => copy(view, null, []),
      cloneNodeWithNewProps: (view: PhoneView, props: Props) => copy(view, props, view.children),
      cloneNodeWithNewChildrenAndProps: (view: PhoneView, props: Props) => copy(view, props, []),
      appendChild: (parent: PhoneView, child: PhoneView) => void parent.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: PhoneView[], child: PhoneView) => void set.push(child),
      completeRoot(surface: number, set: readonly PhoneView[]) {
        surfaces.set(surface, set);
        setTimeout(() => set.forEach(place));
      },
      registerEventHandler: (handler: Dispatch) => void (dispatch = handler),
      dispatchCommand: (view: PhoneView, command: string, details: readonly unknown[]) =>
        void commands.push([view.name, command, ...details]),
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
      configureNextLayoutAnimation() {},
    },
    NativeDOMCxx: {
      getParentNode: (view: PhoneView) => parentOf(view)?.owner,
      getBoundingClientRect: () => frame,
      getScrollPosition: () => [0, 0],
      /** Returns the bit for "contains" or "disconnected", as DOM nodes do. */
      compareDocumentPosition: (view: PhoneView, other: PhoneView) => (isIn(view, other) ? 16 : 1),
      measure: (_: PhoneView, onMeasured: OnMeasured) => onMeasured(...frame, 0, 0),
      measureInWindow: (_: PhoneView, onMeasured: OnMeasured) => onMeasured(...frame),
      measureLayout: (_: PhoneView, _in: PhoneView, _onFail: unknown, onMeasured: OnMeasured) => onMeasured(...frame),
    },
  };
}

const textOf = ({ name, props, children }: PhoneView): string =>
  name === 'RCTRawText' ? (props.text as string) : children.map(textOf).join('');

/** Returns what a screen reader reads out; empty for a view that only groups others. */
export const nameOf = (view: PhoneView) =>
  (view.props.accessibilityLabel as string | undefined) ||
  (view.props.accessible || view.name === 'RCTText' ? textOf(view) : '');
