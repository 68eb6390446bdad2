import { Platform } from 'react-native';

import { getText } from '@/core/getText';

import type { ZOVTouchableProps } from '../buttons/ZOVTouchable';

/** Returns the accessibility props of a radio button. Browsers support the role; phones get it as text. */
export function spokenRadio(
  text: string | undefined,
  checked: boolean,
): Pick<ZOVTouchableProps, 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityState'> {
  const [name, kind] = [getText(text), getText('accessibility:radio-button')];
  if (Platform.OS === 'web') {
    return { accessibilityLabel: name || kind, accessibilityRole: 'radio', accessibilityState: { checked } };
  }
  const state = checked ? getText('accessibility:selected') : '';
  return { accessibilityLabel: `${kind} ${name} ${state}`, accessibilityRole: 'none' };
}
