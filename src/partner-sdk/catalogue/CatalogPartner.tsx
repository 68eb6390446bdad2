/*
 * Draws a pressable tile with a bordered frame, holding an icon or a picture, above a centred
 * label. The caller sets its size through side.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';

interface CatalogPartnerProps {
  readonly label: string;
  /**
   * Ignored when an icon is given.
   */
  readonly image?: string | undefined;
  /** Replaces the picture. */
  readonly icon?: IconName;
  /**
   * Used as the tile's width and the frame's height. The label comes below the frame, so the whole
   * tile is taller than this.
   */
  readonly side: number;
  readonly onPress: () => void;
  /**
   * Applied after the width, so a width given here overrides side, while the frame's height still
   * follows side.
   */
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
}

/** Tile of a partner with prizes in the catalogue. */
export const CatalogPartner = ({ label, image, icon, side, style, ...others }: CatalogPartnerProps) => (
  <Touchable {...others} accessibilityLabel={label} style={[{ width: side }, style]}>
    <View style={[styles.frame, { height: side }]}>
      {icon ? (
        <Icon source={icon} size={40} color={OrbyThemeDefault.colorsOrby.brands.primary} />
      ) : (
        <ImageCustom imagePartner source={{ uri: image }} resizeMode="contain" style={styles.logo} />
      )}
    </View>
    <Text align="center" type="body2" style={styles.name}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: OrbyThemeDefault.colorsOrby.greys.grey2,
    borderRadius: 8,
  },
  logo: { width: '70%', height: '60%', backgroundColor: 'transparent' },
  name: { marginTop: 8 },
});
