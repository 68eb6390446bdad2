/*
 * Draws a partner's logo in a square frame with the name below, sized so that two tiles fit side
 * by side. The partner's key selects the logo and its proportions, and the presence of onPress
 * decides between the pressable look and the larger, static one.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { type ColorName, Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { type partnerLogo, partnerLogos } from './partners';

interface PartnerTileProps {
  readonly entry: (typeof partnerLogo)[number];
  /** Without it the tile can't be pressed, and its name is larger. */
  readonly onPress?: () => void;
  readonly nameColor?: ColorName;
}

const MAX_SIDE = 220;

/** A partner's logo with its name. */
export function PartnerTile({ entry: { partner, text }, onPress, nameColor }: PartnerTileProps) {
  // The 48 is what two tiles leave free in a row: a window 360 wide gives (360 - 48) / 2 = 156.
  // From a width of 488 on, the side stays at 220.
  const side = Math.min((useWindowDimensions().width - 48) / 2, MAX_SIDE);
  const Logo = partnerLogos[partner];
  // A side of 156 gives a height of 80, or about 40 for FV. ITAU also uses this height as its
  // width and so becomes a square.
  const height = side * (partner === 'FV' ? 121 / 472 : 80 / 156);
  return (
    <Touchable accessibilityLabel={text} onPress={onPress} style={{ width: side }}>
      <View style={[styles.frame, { height: side }, !onPress && styles.thickFrame]}>
        <Logo width={partner === 'ITAU' ? height : side * 0.76} height={height} />
      </View>
      <Text
        bold
        type={onPress ? 'body2' : 'h3'}
        align="center"
        colorName={nameColor}
        // In larger letters, names would break on narrow screens.
        maxFontSizeMultiplier={maxFontScale.word}
        style={onPress ? styles.name : styles.largeName}
      >
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: OrbyThemeDefault.colorsOrby.greys.grey2,
    borderRadius: 8,
  },
  thickFrame: { borderWidth: 2 },
  name: { marginTop: 8 },
  largeName: { marginTop: 32 },
});
