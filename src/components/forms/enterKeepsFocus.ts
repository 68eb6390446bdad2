import { Platform } from 'react-native';

/** In browsers Enter leaves the focus in the field, but not where a touch keyboard would then cover the results. */
export const enterKeepsFocus =
  Platform.OS === 'web' && !globalThis.matchMedia?.('(pointer: coarse)').matches ? { blurOnSubmit: false } : {};
