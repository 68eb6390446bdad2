import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useSyncExternalStore } from 'react';
import type { HostInstance } from 'react-native';

interface FootButton {
  readonly height: number;
  readonly isShown: () => boolean;
}

const buttons = new Set<FootButton>();

/** Registers the height of a button at the bottom of the screen, so that toasts appear above it. */
export function useFootButton(height: number) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!height) return;
    // Screens further down the stack stay mounted.
    const button = { height, isShown: () => navigation?.isFocused() ?? true };
    buttons.add(button);
    return () => void buttons.delete(button);
  }, [height, navigation]);
}

export const footButtonHeight = () =>
  Math.max(0, ...[...buttons].filter(({ isShown }) => isShown()).map(({ height }) => height));

interface MainButton {
  readonly box: () => { readonly top: number; readonly bottom: number } | undefined;
  readonly isShown: () => boolean;
}

let mainButtons: readonly MainButton[] = [];
const listeners = new Set<() => void>();

function setMainButtons(next: readonly MainButton[]) {
  mainButtons = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Returns a ref for a screen's main button, which toasts never cover. */
export function useMainButton(isMain: boolean) {
  const button = useRef<HostInstance>(null);
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!isMain) return;
    const main: MainButton = {
      box: () => button.current?.getBoundingClientRect(),
      isShown: () => navigation?.isFocused() ?? true,
    };
    setMainButtons([...mainButtons, main]);
    return () => setMainButtons(mainButtons.filter((other) => other !== main));
  }, [isMain, navigation]);
  return button;
}

/** Returns the main buttons; a new array when one mounts or unmounts. */
export const useMainButtons = () => useSyncExternalStore(subscribe, () => mainButtons);

/** Whether any of the buttons overlaps the area between two heights of the window. */
export const isAnyBetween = (buttons: readonly MainButton[], top: number, bottom: number) =>
  buttons.some(({ box, isShown }) => {
    const found = isShown() ? box() : undefined;
    return !!found && found.bottom > found.top && found.top < bottom && found.bottom > top;
  });
