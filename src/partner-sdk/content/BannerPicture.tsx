import { Platform, StyleSheet, View } from 'react-native';

import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { Percentage, ValuePx } from '../utils/ValuePx';

/** Keeps the aspect ratio in narrow windows, so that the arrows never cover the picture's text. */
export const BANNER_HEIGHT = Math.min(ValuePx(225), Percentage((100 * 225) / 390));

interface BannerPictureProps {
  readonly address: string;
  /** Alternative text of the picture. */
  readonly label: string | undefined;
  /** Position in the carousel, such as "Página 1 de 3". */
  readonly place?: string;
  /** Whether the "Saiba zure" strip is shown below the picture. */
  readonly hasStrip?: boolean;
  readonly onPress?: (() => void) | undefined;
}

/** Full-width banner. */
export function BannerPicture({ address, label, place = '', hasStrip = false, onPress }: BannerPictureProps) {
  const content = (
    <>
      <ImageCustom banner loadsAhead source={{ uri: address }} resizeMode="cover" style={styles.picture} />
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
