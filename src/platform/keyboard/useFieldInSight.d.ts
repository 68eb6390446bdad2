import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

/**
 * For a scroll view, which `ref` gets: above the keyboard shows not only the field that is typed into, but also its line
 * and error.
 */
export function useFieldInSight(
  ref: Ref<ScrollViewInstance> | undefined,
): Pick<ScrollViewProps, 'onFocus'> & { readonly ref: Ref<ScrollViewInstance> | undefined };
