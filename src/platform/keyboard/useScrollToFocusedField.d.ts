import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

/**
 * Scrolls the focused field above the keyboard, together with its line and error. Pass the result to the scroll view.
 */
export function useScrollToFocusedField(
  ref: Ref<ScrollViewInstance> | undefined,
): Pick<ScrollViewProps, 'onFocus'> & { readonly ref: Ref<ScrollViewInstance> | undefined };
