/*
 * Draws a prize as a pressable card with picture, name, price and an optional strip, and composes
 * one spoken label from the same data. `availability` steers most of this: when false, the picture
 * fades, the old price disappears and a notice replaces the price, both on screen and in the
 * label. The size results from styles laid over each other, for big cards and for large system
 * text, with the caller's style last.
 */
import { Platform, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';
import { ImageCustom } from './ImageCustom';
import { letters } from './letters';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

/**
 * Shown through `formatToThousand`, but put into the spoken label as passed.
 */
type Points = number | string | null | undefined;

export interface ProductCardProps {
  name?: string | undefined;
  price?: Points;
  oldPrice?: Points;
  imageUrl?: string | undefined;
  imageStyle?: StyleProp<ImageStyle>;
  /** Unavailable only when false. */
  availability?: boolean | undefined;
  /** Shows a strip at the bottom of the card. */
  promotional?: boolean | undefined;
  /**
   * Drawn on one line and read out, in both cases only while `promotional` is true.
   */
  promotionalText?: string | undefined;
  promotionalContainerColor?: string | undefined;
  promotionalTextColor?: string | undefined;
  /**
   * Adds 16 to the width, to the minimum height and to the height of the picture.
   */
  big?: boolean | undefined;
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  /** Page and list that contain the card; with `index`, part of its test ID. */
  origin?: string | undefined;
  index?: number | undefined;
  /** Position in the list, appended to the accessibility label. */
  accessibilityPagination?: string | undefined;
  /** Unused. */
  styleTag?: unknown;
}

/**
 * Evaluated once when the module loads, as the platform can't change at run time.
 * `MoreProductsCard` uses it too.
 */
export const cardHint = Platform.OS === 'ios' ? 'Botão. Toque duas vezes para ativar' : 'Botão';

/** Card of a prize. Grows with its texts and keeps the price at the bottom. */
export function ProductCard({
  name = '',
  price,
  oldPrice,
  imageUrl,
  imageStyle,
  availability = true,
  promotional = false,
  promotionalText = '',
  promotionalContainerColor,
  promotionalTextColor,
  big = false,
  onPress,
  style,
  origin = '',
  index = 0,
  accessibilityPagination = '',
}: ProductCardProps) {
  // An old price of 0, null or undefined counts as none, so no crossed-out line appears. The
  // string "0" is truthy and would be shown.
  const hasOldPrice = availability && !!oldPrice;
  // With a price of 900 and an old price of 1200, this reads "De 1200 orby por 900 orby". It's
  // false for an unavailable prize, so that the filter below drops it.
  const spokenPrice = availability && `${hasOldPrice ? `De ${oldPrice} orby por ` : ''}${price} orby`;
  // The order is the order of reading. False and empty entries are filtered out before the rest is
  // joined with line breaks, so missing details leave no blank lines.
  const spoken = [
    `Prêmio ${availability ? 'disponível' : 'indisponível'}`,
    promotional && promotionalText,
    name,
    spokenPrice,
    accessibilityPagination,
  ];
  // Later styles win: with large text, `wideCard` replaces the width of a big card but leaves its
  // minimum height. `useHasLargeText()` has to stay the first operand of its `&&`, since a hook
  // must run on each render.
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={spoken.filter(Boolean).join('\n')}
      accessibilityHint={cardHint}
      testID={`${origin} ${index} ${name}`}
      style={[styles.card, big && styles.bigCard, useHasLargeText() && styles.wideCard, style]}
    >
      <ImageCustom
        source={{ uri: imageUrl }}
        resizeMode="contain"
        style={[styles.picture, big && styles.bigPicture, !availability && styles.faded, imageStyle]}
      />
      <View style={styles.name}>
        <Text align="center" numberOfLines={3}>
          {name}
        </Text>
      </View>
      {hasOldPrice && (
        <Text align="center" colorName="grey5" style={styles.oldPrice}>
          {`De ${formatToThousand(oldPrice)} orby por`}
        </Text>
      )}
      <Text
        bold
        align="center"
        colorName={availability ? 'grey8' : 'grey5'}
        style={promotional ? styles.priceOverStrip : styles.price}
      >
        {availability ? `${formatToThousand(price)} orby` : 'Indisponível'}
      </Text>
      {promotional && (
        <View style={[styles.strip, { backgroundColor: promotionalContainerColor }]}>
          <Text bold type="promo" numberOfLines={1} style={[styles.stripText, { color: promotionalTextColor }]}>
            {promotionalText}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * `overflow` cuts the strip at the rounded corners of the card. The price has a smaller bottom
 * margin when the strip follows it.
 */
const styles = StyleSheet.create({
  card: {
    width: ValuePx(156),
    minHeight: ValuePx(248),
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: ValuePx(8),
    backgroundColor: backgrounds.lightDefault,
  },
  bigCard: { width: ValuePx(156) + 16, minHeight: ValuePx(248) + 16 },
  wideCard: { width: ValuePx(240) },
  picture: { width: '100%', height: ValuePx(96), marginTop: 8 },
  bigPicture: { height: ValuePx(96) + 16 },
  faded: { opacity: 0.45 },
  // The view grows instead of the text, which would show a fourth line below the ellipsis.
  name: { flexGrow: 1, marginTop: ValuePx(12), marginBottom: 4, marginHorizontal: ValuePx(8) },
  oldPrice: { ...letters('cap2'), textDecorationLine: 'line-through' },
  price: { marginBottom: ValuePx(16) },
  priceOverStrip: { marginBottom: 2 },
  strip: {
    width: '100%',
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  stripText: { textTransform: 'uppercase' },
});
