import { Dimensions } from 'react-native';

import { createStyles, type Style } from '@/theme/createStyles';

/** Same as `sheet`, except that a window of exactly 370 points doesn't count as narrow. */
export const expressSheet = <const S extends Record<string, Style>>(
  styles: S,
  onNarrowPhones: Partial<Record<keyof NoInfer<S>, Style>>,
) => createStyles(styles, Dimensions.get('window').width < 370 ? onNarrowPhones : {});
