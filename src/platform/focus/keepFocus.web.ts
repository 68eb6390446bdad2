import type { HostInstance } from 'react-native';

/** How often to look for a title on a screen that already has something to press. */
const TRIES = 20;
const PAUSE_MS = 50;
const WAIT_MS = 30_000;

/** Excludes text fields, since focusing one opens a phone's keyboard. */
const PRESSABLE = '[tabindex="0"]:not([role="none"], input, textarea, select)';
const TITLE = 'h1, [role="heading"]';
const PAGE_TITLE = 'h1';

interface Place {
  readonly element: HTMLElement;
  /** From the innermost outwards, recorded while the element was in the document. */
  readonly ancestors: readonly Element[];
  readonly before: ReadonlySet<Element>;
  /** Where the focus was before the dialog around this place opened. */
  readonly opener: Place | undefined;
}

let timer: ReturnType<typeof setTimeout> | undefined;
/** Whether a new screen is about to set the focus. */
let isArriving = false;
let isKeyboard = false;
let latest: Place | undefined;
/** The last focused elements of screens that are covered but still mounted. */
let leftElements: HTMLElement[] = [];

const isLost = () => !document.activeElement || document.activeElement === document.body;
const isShown = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert]');
const canBeFocused = (element: HTMLElement) => element.tabIndex >= 0 && !element.matches(':disabled');
const getPressables = (element: ParentNode) => [...element.querySelectorAll<HTMLElement>(PRESSABLE)].filter(isShown);
const dialogOf = ({ ancestors }: Place) => ancestors.find((element) => element.matches('[aria-modal="true"]'));

function placeOf(element: HTMLElement): Place {
  const ancestors: Element[] = [];
  for (let parent = element.parentElement; parent; parent = parent.parentElement) ancestors.push(parent);
  const all = getPressables(document);
  const before = new Set(all.slice(0, Math.max(0, all.indexOf(element))));
  const place = { element, ancestors, before, opener: undefined };
  const dialog = dialogOf(place);
  const isSameDialog = latest && dialogOf(latest) === dialog;
  return { ...place, opener: dialog && (isSameDialog ? latest?.opener : latest) };
}

/** Returns the nearest pressable element: the next one, or else the previous one. */
function findNeighbour(place: Place): HTMLElement | undefined {
  const dialog = dialogOf(place);
  if (dialog && !dialog.isConnected) {
    const { opener } = place;
    return opener && (opener.element.isConnected ? opener.element : findNeighbour(opener));
  }
  // The screen re-rendered while its title had the focus: it is read from the top again.
  if (place.element.matches(TITLE)) return undefined;
  for (const ancestor of place.ancestors) {
    const all = ancestor.isConnected ? getPressables(ancestor) : [];
    const next = all.find((element) => !place.before.has(element));
    if (next) return next;
    // The removed element covered the whole page, as a tour does.
    if (all.length > 0 && [...ancestor.querySelectorAll(PAGE_TITLE)].some(isShown)) return undefined;
    if (all.length > 0) return all.at(-1);
  }
  return undefined;
}

function resume(place: Place, until: number) {
  const { element } = place;
  if (!isLost()) return;
  const neighbour = element.isConnected ? undefined : findNeighbour(place);
  if (neighbour) neighbour.focus({ preventScroll: !isKeyboard });
  else if (!element.isConnected || !isShown(element)) focusNewScreen();
  else if (canBeFocused(element)) element.focus({ preventScroll: true });
  else if (Date.now() < until) timer = setTimeout(() => resume(place, until), PAUSE_MS);
}

function handleFocusOut(event: Event) {
  const { target, relatedTarget } = event as FocusEvent;
  if (!(target instanceof HTMLElement) || !document.hasFocus()) return;
  const place = placeOf(target);
  latest = place;
  if (relatedTarget || isArriving) return;
  clearTimeout(timer);
  timer = setTimeout(() => {
    // If the element is still there, the customer pressed beside it: the focus stays away.
    if (!target.isConnected || !isShown(target) || !canBeFocused(target)) resume(place, Date.now() + WAIT_MS);
  }, PAUSE_MS);
}

export const isUsingKeyboard = () => isKeyboard;
const trackInput = (event: Event) => {
  isKeyboard = event instanceof KeyboardEvent;
  if (event instanceof KeyboardEvent) moveOptionFocus(event);
};

const steps: Readonly<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Moves the focus between the options of a radio group with the arrow keys; the space bar selects. */
function moveOptionFocus(event: KeyboardEvent) {
  const step = steps[event.key];
  const option = event.target instanceof HTMLElement && event.target.closest<HTMLElement>('[role="radio"]');
  const group = option && option.closest('[role="radiogroup"]');
  if (!step || !group) return;
  const options = [...group.querySelectorAll<HTMLElement>('[role="radio"]')].filter(
    (element) => isShown(element) && canBeFocused(element),
  );
  const at = options.indexOf(option);
  event.preventDefault();
  options[(at + step + options.length) % options.length]?.focus();
}

const listeners = { focusout: handleFocusOut, keydown: trackInput, pointerdown: trackInput };

export function keepFocus() {
  clearTimeout(timer);
  isArriving = false;
  latest = undefined;
  leftElements = [];
  for (const [type, listener] of Object.entries(listeners)) document.addEventListener(type, listener, true);
  return () => {
    clearTimeout(timer);
    for (const [type, listener] of Object.entries(listeners)) document.removeEventListener(type, listener, true);
  };
}

// Ignores headings further down: a screen reader would skip everything above them.
const isAtTop = (element: Element) => element.getBoundingClientRect().top < innerHeight / 2;

function makeFocusable(text: HTMLElement) {
  text.tabIndex = -1;
  // Hides the focus ring, since the element can't be pressed.
  text.style.outline = 'none';
  return text;
}

function findTitle() {
  const heading = [...document.querySelectorAll<HTMLElement>(TITLE)].find(isShown);
  return heading && isAtTop(heading) ? makeFocusable(heading) : undefined;
}

function focusScreenTop(triesLeft: number, until: number) {
  const first = getPressables(document)[0];
  const top = findTitle() ?? (triesLeft > 0 ? undefined : first);
  if (isLost() && !top && Date.now() < until) {
    // An empty screen is still loading and doesn't use up a try.
    timer = setTimeout(() => focusScreenTop(first ? triesLeft - 1 : triesLeft, until), PAUSE_MS);
    return;
  }
  isArriving = false;
  if (isLost()) top?.focus({ preventScroll: true });
}

/** Records where the customer leaves a screen, and returns the recorded element if its screen is shown again. */
function restoreFocus() {
  const canReceiveFocus = (element: HTMLElement) => isShown(element) && canBeFocused(element);
  const place = leftElements.findLast(canReceiveFocus);
  leftElements = leftElements.filter((element) => element.isConnected && !canReceiveFocus(element));
  const last = latest?.element;
  if (last?.isConnected && !isShown(last) && !leftElements.includes(last)) leftElements.push(last);
  return place;
}

export function focusNewScreen() {
  clearTimeout(timer);
  isArriving = true;
  timer = setTimeout(() => {
    const place = restoreFocus();
    if (isLost() || !isShown(document.activeElement!)) {
      place?.focus({ preventScroll: !isKeyboard });
      focusScreenTop(TRIES, Date.now() + WAIT_MS);
    } else isArriving = false;
  }, PAUSE_MS);
}

export function focusTop() {
  focusNewScreen();
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

export const focusText = (view: HostInstance | null) => {
  if (view) makeFocusable(view as unknown as HTMLElement).focus();
};
