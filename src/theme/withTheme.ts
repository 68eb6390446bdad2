/*
 * Merges common styles with those of the brands and passes the result, along with the changes for
 * narrow phones, to `createStyles`.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { mergeObjectsByBrand } from '@/utils/mergeObjects';

import { createStyles, type Style } from './createStyles';

type Styles = Readonly<Record<string, Style>>;

/** Creates a style sheet whose properties can be overridden by the build's brand. */
export function withTheme<S extends Styles, Ru extends Styles, Ke extends Styles>(
  common: S,
  byBrand: { readonly ru: Ru; readonly ke: Ke },
  onNarrowPhones?: Partial<Record<keyof NoInfer<S> | keyof NoInfer<Ru> | keyof NoInfer<Ke>, Style>>,
) {
  const styles: Styles = mergeObjectsByBrand<Styles, Styles>(common, byBrand);
  // The merged value is typed as a plain record, so the cast restores the style names. It lists
  // the names of both brands, whichever one is built.
  return createStyles(styles, onNarrowPhones) as {
    readonly [K in keyof S | keyof Ru | keyof Ke]: ViewStyle & TextStyle & ImageStyle;
  };
}
