import type { Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** The margin that fields have for scrolling does it. */
export const useFieldInSight = (ref: Ref<ScrollViewInstance> | undefined) => ({ ref });
