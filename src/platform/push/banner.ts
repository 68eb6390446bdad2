import type { PushPayload } from './push';

const SHOWN_MS = 8000;

const look = `position: fixed; z-index: 2147483647; top: 8px; left: 8px; right: 8px; max-width: 480px; margin: auto;
  padding: 12px 16px; border: 0; border-radius: 16px; background: #fff; color: #222; text-align: left;
  font: 14px/20px system-ui; box-shadow: 0 4px 24px rgba(0, 0, 0, 0.3); white-space: pre-line`;

/** Shows a push message over the app, as a phone's system would. */
export function showBanner({ title, body }: PushPayload, onPress: () => void) {
  const banner = document.createElement('button');
  banner.style.cssText = look;
  const heading = document.createElement('b');
  heading.textContent = title ?? '';
  banner.append(heading, `\n${body ?? ''}`);
  const timer = setTimeout(() => banner.remove(), SHOWN_MS);
  banner.addEventListener('click', () => {
    clearTimeout(timer);
    banner.remove();
    onPress();
  });
  document.body.append(banner);
}
