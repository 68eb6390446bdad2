import type { ScrollViewProps } from 'react-native';

/** For a scroll view: above the keyboard shows not only the field that is typed into, but also its line and error. */
export function useFieldInSight(): Pick<ScrollViewProps, 'onFocus' | 'scrollViewRef'>;
