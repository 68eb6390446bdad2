import type { Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Not needed: the fields' CSS `scroll-margin` does this. */
export const useScrollToFocusedField = (ref: Ref<ScrollViewInstance> | undefined) => ({ ref });
