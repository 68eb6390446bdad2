// The code of a screen may have to load first.
const TRIES = 20;
const PAUSE_MS = 50;

const isShown = (element: Element) => element.checkVisibility({ visibilityProperty: true });
// A screen without a title of its own may have one further down: from there a customer would miss all before it.
const isAtTop = (element: Element) => element.getBoundingClientRect().top < innerHeight / 2;
let timer: ReturnType<typeof setTimeout> | undefined;

export function focusNewScreen(triesLeft = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const { activeElement, body } = document;
    if (activeElement && activeElement !== body && isShown(activeElement)) return;
    const heading = [...document.querySelectorAll<HTMLElement>('h1, [role="heading"]')].find(isShown);
    if (heading && isAtTop(heading)) {
      heading.tabIndex = -1;
      // No focus ring: the element can't be pressed.
      heading.style.outline = 'none';
      heading.focus({ preventScroll: true });
    } else if (triesLeft > 0) focusNewScreen(triesLeft - 1);
  }, PAUSE_MS);
}
