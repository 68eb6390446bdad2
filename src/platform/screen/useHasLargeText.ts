import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

function isTextLarge() {
  const { width, fontScale } = Dimensions.get('window');
  return width / fontScale < 300;
}

function onResize(handle: () => void) {
  const subscription = Dimensions.addEventListener('change', handle);
  return () => subscription.remove();
}

/**
 * Whether the phone's text size leaves too little width for two buttons side by side. Renders only when that changes:
 * each row of a product list asks, and keyboards change the height of a browser's window.
 */
export const useHasLargeText = () => useSyncExternalStore(onResize, isTextLarge);
