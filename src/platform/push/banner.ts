/*
 * Builds the banner from plain DOM elements on the body, so it needs no React tree. It goes after
 * `SHOWN_MS` or at a click, whichever comes first, and only the click calls `onPress`. Each call
 * adds a banner of its own at the same place, so a later one covers an earlier one.
 */
import settings from '#settings';

import type { PushPayload } from './push';

const SHOWN_MS = 8000;
const FONT = settings.BRAND === 'ru' ? 'Montserrat' : 'Roboto';

const bannerStyle = `position: fixed; z-index: 2147483647; top: 8px; left: 8px; right: 8px; max-width: 480px; margin: auto;
  display: flex; align-items: center; gap: 12px; padding: 12px 16px; border: 0; border-radius: 16px; background: #fff;
  color: #222; text-align: left; font: 14px/20px ${FONT}-Regular, sans-serif; white-space: pre-line;
  box-shadow: 0 4px 24px rgba(0, 0, 0, 0.3)`;

/** Shows a push message over the app, as a phone's system would. */
export function showBanner({ title, body }: PushPayload, onPress: () => void) {
  const banner = document.createElement('button');
  banner.style.cssText = bannerStyle;
  const logo = document.createElement('img');
  logo.src = '/favicon.ico';
  logo.alt = '';
  logo.style.cssText = 'flex: none; width: 36px; height: 36px; border-radius: 8px';
  const heading = document.createElement('span');
  heading.style.fontFamily = `${FONT}-Bold, sans-serif`;
  heading.textContent = title ?? '';
  const text = document.createElement('span');
  // The texts are added as text nodes, so markup in a message shows literally. `pre-line` in the
  // style turns the `\n` into a line break.
  text.append(heading, `\n${body ?? ''}`);
  banner.append(logo, text);
  const timer = setTimeout(() => banner.remove(), SHOWN_MS);
  banner.addEventListener('click', () => {
    clearTimeout(timer);
    banner.remove();
    onPress();
  });
  document.body.append(banner);
}
