import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

/**
 * Scrolls the focused field above the keyboard, including its line and error. Spread the result into the scroll view.
 */
export function useScrollToFocusedField(
  ref: Ref<ScrollViewInstance> | undefined,
): Pick<ScrollViewProps, 'onFocus'> & { readonly ref: Ref<ScrollViewInstance> | undefined };
