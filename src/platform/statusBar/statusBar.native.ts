/*
 * Applies the settings through React Native, and the root view's background through
 * expo-system-ui.
 */
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Platform, StatusBar } from 'react-native';

import type { StatusBar as PhoneStatusBar } from './statusBar';

export const statusBar: PhoneStatusBar = {
  setHidden: (hidden) => StatusBar.setHidden(hidden),
  setStyle: (style) => StatusBar.setBarStyle(style, true),
  setBackgroundColor(color) {
    // Nobody awaits the colour change, so a failure is dropped here instead of becoming an
    // unhandled rejection.
    if (Platform.OS === 'android') void setBackgroundColorAsync(color).catch(() => {});
  },
};
