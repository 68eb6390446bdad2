import type { Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** The fields' CSS `scroll-margin` does it. */
export const useScrollToFocusedField = (ref: Ref<ScrollViewInstance> | undefined) => ({ ref });
