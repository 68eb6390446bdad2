import type { ScreenReader } from './screenReader';

// Screen readers announce changes to this element.
function liveRegion() {
  const id = 'announcements';
  const existing = document.getElementById(id);
  if (existing) return existing;
  const region = document.createElement('div');
  region.id = id;
  region.setAttribute('aria-live', 'polite');
  region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(region);
  return region;
}

export const screenReader: ScreenReader = {
  isEnabled: () => Promise.resolve(false),
  listen: () => () => {},
  announce(text) {
    const region = liveRegion();
    region.textContent = '';
    // Setting the same text again in one step would not be announced.
    setTimeout(() => {
      region.textContent = text;
    }, 50);
  },
  focus() {},
};
