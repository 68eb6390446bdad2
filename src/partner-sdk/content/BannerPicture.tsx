import { Platform, StyleSheet, View } from 'react-native';

import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { Percentage, ValuePx } from '../utils/ValuePx';

/** In narrow windows the picture keeps its sides, which the arrows leave free of text. */
export const BANNER_HEIGHT = Math.min(ValuePx(225), Percentage((100 * 225) / 390));

interface BannerPictureProps {
  readonly address: string;
  /** What the picture shows. */
  readonly label: string | undefined;
  /** Where it stands among others: "Página 1 de 3". */
  readonly place?: string;
  /** Invites to read on. */
  readonly hasStrip?: boolean;
  readonly onPress?: (() => void) | undefined;
}

/** One banner, across the window. */
export function BannerPicture({ address, label, place = '', hasStrip = false, onPress }: BannerPictureProps) {
  const content = (
    <>
      <ImageCustom banner source={{ uri: address }} resizeMode="cover" style={styles.picture} />
      {hasStrip && (
        <View style={styles.strip}>
          <Text bold type="body2" colorName="secondary">
            Saiba zure
          </Text>
          <Icon source="chevron-right" size={14} color={OrbyThemeDefault.colorsOrby.brands.secondary} />
        </View>
      )}
    </>
  );
  if (!onPress) {
    return (
      <View accessible role="img" aria-label={label}>
        {content}
      </View>
    );
  }
  const hint = Platform.OS === 'ios' ? `Banner. Toque duas vezes para ativar. ${place}` : `Banner\n${place}\n`;
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} accessibilityHint={hint.trimEnd()}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: BANNER_HEIGHT },
  strip: {
    height: ValuePx(57),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.sky,
  },
});
