/*
 * Types the style overrides a shop can hand to the product page, element by element. Each key is
 * optional, and `StyleProp` accepts a single style, an array or a falsy value.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconStyle } from '@/components/text/ZOVIcon';

/** Style overrides of a shop, by element. */
export interface ProductDetailStyles {
  readonly closeIcon?: StyleProp<IconStyle>;
  readonly attributeCardContainer?: StyleProp<ViewStyle>;
  readonly attributeText?: StyleProp<TextStyle>;
  readonly offerContainer?: StyleProp<ViewStyle>;
  readonly offerText?: StyleProp<TextStyle>;
  /** Unit price in the offer's label. */
  readonly sellPrice?: StyleProp<TextStyle>;
  readonly actionsCard?: StyleProp<ViewStyle>;
  readonly actionsContainer?: StyleProp<ViewStyle>;
  readonly productQuantityWrapper?: StyleProp<ViewStyle>;
  readonly actionIcon?: StyleProp<IconStyle>;
  readonly actionIconWrapper?: StyleProp<ViewStyle>;
  readonly plusIconWrapperStyle?: StyleProp<ViewStyle>;
  readonly minusIconWrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * One shared object keeps its reference between renders, which an inline `{}` wouldn't.
 */
export const noStyles: ProductDetailStyles = {};
