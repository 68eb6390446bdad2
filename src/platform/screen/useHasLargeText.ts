import { useWindowDimensions } from 'react-native';

/** Whether the phone's text size leaves too little width for two buttons side by side. */
export function useHasLargeText() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < 300;
}
