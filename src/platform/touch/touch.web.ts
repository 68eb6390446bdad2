import { type KeyboardEvent, useCallback } from 'react';
import type { HostInstance } from 'react-native';

import type { TouchHelp } from './touch';

const pressable = ':is(a, button, [tabindex="0"]):not(input, textarea, select, [role="presentation"])';

// The hit area lies behind the content, so that pressable children still receive their presses.
const rules = (color: string) => `
${pressable}::before {
  content: ""; position: absolute; z-index: -1; left: 50%; top: 50%; transform: translate(-50%, -50%);
  width: 100%; height: 100%; min-width: 44px; min-height: 44px;
}
${pressable}:focus { outline: none; }
:root[data-keys] ${pressable}:focus-visible { outline: 3px solid ${color}; outline-offset: 2px; box-shadow: 0 0 0 2px white; }
[tabindex="-1"]:focus { outline: none; }`;

// React Native Web leaves these keys to the browser, which only supports them on native links and checkboxes.
const keys: Readonly<Record<string, string>> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' };
const isOwnKeyPress = ({ key, target, currentTarget }: KeyboardEvent<HTMLElement>) =>
  target === currentTarget && key === keys[currentTarget.getAttribute('role') ?? ''];

const keyboard = {
  // Prevents the space bar from scrolling the page.
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => isOwnKeyPress(event) && event.preventDefault(),
  onKeyUp: (event: KeyboardEvent<HTMLElement>) => isOwnKeyPress(event) && event.currentTarget.click(),
};

function passRef(element: HostInstance | null, ref: TouchHelp['ref']) {
  if (typeof ref === 'function') ref(element);
  else if (ref) ref.current = element;
}

export function useTouchProps({ accessibilityRole, ref, onLayout }: TouchHelp) {
  const isButton = accessibilityRole === 'button';
  // React Native Web would render a <button>, which must not contain other buttons, as cards do.
  const setButton = useCallback(
    (element: HostInstance | null) => {
      (element as unknown as Element | null)?.setAttribute('role', 'button');
      passRef(element, ref);
    },
    [ref],
  );
  return { ...keyboard, onLayout, ...(isButton ? { ref: setButton } : { ref, accessibilityRole }) };
}

/**
 * Only these keys move the focus: typing in a search field or closing a dialog with Escape must not show the focus
 * ring.
 */
const moving = /^(Tab|Arrow)/;

function trackKeyboardUse() {
  const { dataset } = document.documentElement;
  const follow = ({ key, target }: Event & { readonly key: string }) => {
    const isTyping = key !== 'Tab' && target instanceof Element && target.matches('input, textarea');
    if (moving.test(key) && !isTyping) dataset.keys = '';
  };
  document.addEventListener('keydown', follow, true);
  document.addEventListener('pointerdown', () => delete dataset.keys, true);
}

export function drawFocusRing(color: string) {
  const id = 'touch';
  let element = document.getElementById(id);
  if (!element) {
    element = document.createElement('style');
    element.id = id;
    document.head.append(element);
    trackKeyboardUse();
  }
  element.textContent = rules(color);
}
