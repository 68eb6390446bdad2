import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

interface FootButton {
  readonly height: number;
  readonly isShown: () => boolean;
}

const buttons = new Set<FootButton>();

/** Reserves the height of a button at the foot of this screen: toasts appear above it. */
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
