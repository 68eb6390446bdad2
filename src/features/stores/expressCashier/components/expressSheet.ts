import { Dimensions } from 'react-native';

import { sheet, type Style } from '@/theme/sheet';

/** Same as `sheet`, except that a window of exactly 370 points doesn't count as narrow. */
export const expressSheet = <const S extends Record<string, Style>>(
  styles: S,
  onNarrowPhones: Partial<Record<keyof NoInfer<S>, Style>>,
) => sheet(styles, Dimensions.get('window').width < 370 ? onNarrowPhones : {});
