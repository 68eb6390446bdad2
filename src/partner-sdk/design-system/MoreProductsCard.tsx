/*
 * Draws a pressable tile with an optional icon above a centred text. `textButton` is both drawn
 * and used as the start of the accessibility label, where `accessibilityPagination` follows it.
 * The hint is the `cardHint` of the product cards, so both kinds of card are announced alike.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconSource } from './icons/Icon';
import { cardHint } from './ProductCard';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

export interface MoreProductsCardProps {
  icon?: IconSource | undefined;
  textButton?: string | undefined;
  onPress?: (() => void) | undefined;
  accessibilityPagination?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Last card of a list of prizes; opens the whole list. */
export const MoreProductsCard = ({
  icon,
  textButton = '',
  onPress,
  accessibilityPagination = '',
  style,
}: MoreProductsCardProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={`${textButton}. ${accessibilityPagination}`}
    accessibilityHint={cardHint}
    style={[styles.card, style]}
  >
    {icon && <Icon source={icon} size={56} color={brands.primary} />}
    <Text bold type="body2" align="center" colorName="secondary" style={styles.text}>
      {textButton}
    </Text>
  </Touchable>
);

/**
 * Width and minimum height repeat those of the normal card in `ProductCard`, so change them
 * together to keep both kinds the same size in a list.
 */
const styles = StyleSheet.create({
  card: {
    width: ValuePx(156),
    minHeight: ValuePx(248),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ValuePx(8),
    backgroundColor: backgrounds.lightDefault,
  },
  text: { marginTop: ValuePx(6) },
});
