import { prefersReducedMotion } from './Motion';

/** Exits are shorter than entries: the customer is already looking at what comes next. */
const SPEED = 1.25;
const EASING = 'cubic-bezier(0.4, 0, 0.9, 0.9)';

/** Finds the animations that end: a spinner doesn't, and isn't part of how the window appeared. */
const finiteAnimationsIn = (element: HTMLElement) =>
  element.getAnimations({ subtree: true }).filter(({ effect }) => effect!.getTiming().iterations !== Infinity);

/** Puts a picture of an element in its place, which can't be pressed, focused or read out. */
function insertCopy(element: HTMLElement) {
  const copy = element.cloneNode(true) as HTMLElement;
  copy.inert = true;
  copy.ariaHidden = 'true';
  const parts = copy.querySelectorAll('*');
  for (const part of parts) {
    // Would load and play again.
    if (part.matches('iframe, video')) part.remove();
    // Otherwise pictures would be missing from the first frames.
    else if (part instanceof HTMLImageElement) Object.assign(part, { loading: 'eager', decoding: 'sync' });
  }
  element.before(copy);
  element.querySelectorAll('*').forEach(({ scrollLeft, scrollTop }, at) => {
    if (scrollLeft || scrollTop) parts[at]!.scrollTo(scrollLeft, scrollTop);
  });
  return copy;
}

/**
 * Lets a closing window leave as it came. Animates a copy, since the window itself must be gone at once: it would hold
 * up presses and the next screen.
 */
export function animateExit(layer: HTMLElement) {
  if (prefersReducedMotion() || finiteAnimationsIn(layer).length === 0) return;
  const copy = insertCopy(layer);
  const animations = finiteAnimationsIn(copy);
  const entries = animations.map(({ effect }) => effect as KeyframeEffect);
  // Content that has animations of its own leaves with the window.
  const isOfWindow = ({ target }: KeyframeEffect) =>
    !entries.some((other) => other.target !== target && other.target!.contains(target));
  for (const animation of animations) animation.finish();
  const exits = entries.filter(isOfWindow).map((entry) => {
    const [start, end] = entry.getKeyframes().map(({ opacity, transform }) => ({ opacity, transform }) as Keyframe);
    const duration = Number(entry.getTiming().duration) / SPEED;
    return entry.target!.animate([end!, start!], { duration, easing: EASING, fill: 'forwards' }).finished;
  });
  void Promise.allSettled(exits).then(() => copy.remove());
}
