/*
 * Draws a pressable card with a partner's logo above the points earned per real. The whole card is
 * the button, so `onPress` and the accessibility label go to the outer `Touchable`.
 */
import { StyleSheet, View } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { ImageCustom } from './ImageCustom';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

export interface IBrandCard {
  imageUrl?: string | undefined;
  /** Points per real spent at the partner. */
  orbyConversionValue?: number | string | undefined;
  onPress?: TouchableProps['onPress'];
  accessibilityLabel?: string | undefined;
}

/** Partner's logo with the points that purchases there earn. */
export function BrandCard({ imageUrl, orbyConversionValue, ...others }: IBrandCard) {
  // A card without a logo or a value is left out entirely; 0 and an empty text count as no value.
  if (!imageUrl || !orbyConversionValue) return null;
  // The value is printed as received: "2,5" gives "2,5 orby", while the number 2.5 gives "2.5
  // orby". The ending of the address picks the logo's style, so "logo.svg" takes 76% of the width
  // and "logo.png" 85%.
  return (
    <Touchable {...others} style={styles.card}>
      <View style={styles.logoArea}>
        <ImageCustom
          imagePartner
          source={{ uri: imageUrl }}
          resizeMode="contain"
          style={imageUrl.endsWith('.svg') ? styles.vector : styles.bitmap}
        />
      </View>
      <View style={styles.texts}>
        <Text bold type="headline">{`${orbyConversionValue} orby`}</Text>
        <Text bold type="cap1" style={styles.perReal}>
          por real
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Of the minimum height of 210, the logo area takes 141 and leaves 69 for the texts; larger text
 * makes the card grow. The bottom padding lifts the logo above the middle, and the negative margin
 * draws "por real" closer to the value.
 */
const styles = StyleSheet.create({
  card: {
    width: ValuePx(156),
    minHeight: ValuePx(210),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: greys.grey2,
    borderRadius: ValuePx(5),
    backgroundColor: backgrounds.lightDefault,
  },
  logoArea: {
    width: '100%',
    height: ValuePx(141),
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: ValuePx(20),
    borderBottomWidth: 1,
    borderColor: greys.grey2,
  },
  // Unlike the bitmaps, vector logos have no padding of their own.
  vector: { width: '76%', height: '100%', backgroundColor: 'transparent' },
  bitmap: { width: '85%', height: '100%', backgroundColor: 'transparent' },
  texts: { paddingTop: ValuePx(16), paddingLeft: ValuePx(16), paddingBottom: ValuePx(8) },
  perReal: { marginTop: -4 },
});
