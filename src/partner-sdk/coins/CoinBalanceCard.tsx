/*
 * Draws the card with the coin balance and its equivalent in reais. One flag, toggled by the eye
 * button, switches both amounts between text and a row of dots; it lives in the component, so a
 * newly mounted card starts hidden. The window width decides separately whether the pile of coins
 * is drawn.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { formatNumber } from '../components/formatNumber';
import { IconButton } from '../design-system/IconButton';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';
import { NOT_OBTAINED } from './conversion';
import { useZovoZive } from './ZovoZiveProvider';

/** Narrower windows have no room for the drawing. */
const NARROW = 360;
const { brands, greys } = OrbyThemeDefault.colorsOrby;

/** The member's coins and their value in reais, hidden until the member reveals them. */
export function CoinBalanceCard() {
  // The value in reais goes through `Number` before formatting; when `formatNumber` yields null or
  // undefined, the card shows `NOT_OBTAINED` instead.
  const { zovoZiveAmount, zovoZiveCurrencyValue } = useZovoZive();
  const { width } = useWindowDimensions();
  const [isVisible, setVisible] = useState(false);
  // The limit is inclusive: a width of 360 shows the pile, 359 doesn't. The same flag adds the
  // label's margin, so text and drawing stay in step.
  const hasPile = width >= NARROW;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text colorName="white">Saldo em Zovozive</Text>
        <View style={styles.eye}>
          <IconButton
            iconSource={isVisible ? 'eye-slash' : 'eye'}
            iconStyle={styles.white}
            buttonBackgroundColor="transparent"
            accessibilityLabel={isVisible ? 'Esconder saldo' : 'Mostrar saldo'}
            accessibilityHint="Visivel"
            testID="Visivel"
            onPress={() => setVisible(!isVisible)}
          />
        </View>
      </View>
      {isVisible ? (
        <Text bold type="largeText" colorName="white">
          {formatToThousand(zovoZiveAmount)}
        </Text>
      ) : (
        <Hidden size={12} height={40} />
      )}
      <View style={styles.line} />
      <Text colorName="white" style={hasPile && styles.besidePile}>
        Saldo equivalente em reais
      </Text>
      {isVisible ? (
        <Text bold colorName="white">
          {formatNumber(Number(zovoZiveCurrencyValue)) ?? NOT_OBTAINED}
        </Text>
      ) : (
        <Hidden size={8} height={24} />
      )}
      {/* Drawn last, over the line. */}
      {hasPile && (
        <View style={styles.pile}>
          <Images.coinsPile width={ValuePx(98)} height={ValuePx(84)} />
        </View>
      )}
    </View>
  );
}

interface HiddenProps {
  /** Diameter of a dot. */
  readonly size: number;
  /** Height of the hidden value, so that revealing it moves nothing. */
  readonly height: number;
}

/**
 * The number of dots is fixed at six, so it gives no hint of the amount's length. `accessible`
 * joins them into one element with a single label. Dots of 12 with gaps of 8 take 6 × 12 + 5 × 8 =
 * 112 in width.
 */
const Hidden = ({ size, height }: HiddenProps) => (
  <View accessible role="img" aria-label="Escondido" style={[styles.dots, { height: ValuePx(height) }]}>
    {[1, 2, 3, 4, 5, 6].map((dot) => (
      <View key={dot} style={{ width: size, height: size, borderRadius: size, backgroundColor: greys.white }} />
    ))}
  </View>
);

/**
 * `pile` is positioned absolutely and takes no room in the layout, so `besidePile` reserves it:
 * its margin of 98 must match the width given to the drawing. The pile's right offset of 16 equals
 * the card's padding, which lines it up with the content's edge.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 16, backgroundColor: brands.twilight },
  pile: { position: 'absolute', right: 16, bottom: 16 },
  besidePile: { marginRight: ValuePx(98) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  eye: { width: ValuePx(32) },
  white: { color: greys.white },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { height: 1, marginVertical: 12, backgroundColor: brands.purpleDarker },
});
