import { Platform } from 'react-native';

/** Keeps the focus in the field after Enter, except on touch devices, where the keyboard would cover the results. */
export const enterKeepsFocus =
  Platform.OS === 'web' && !globalThis.matchMedia?.('(pointer: coarse)').matches ? { blurOnSubmit: false } : {};
