/*
 * Draws a tappable tile with a label above an optional icon, and renders nothing until the parent
 * passes `visible`. It holds no state: colours, badge and background follow from the props on each
 * render, and a press goes through `Touchable` to `onPress`. The label text is prepared twice,
 * once as a single line for screen readers and once with its line breaks for display.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconSource } from './icons/Icon';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface ServiceCardProps {
  /** May contain line breaks. */
  text?: string | undefined;
  icon?: IconSource | undefined;
  /**
   * Applies while the card is enabled. A disabled card draws icon and label in `grey3`, whatever
   * colours were passed.
   */
  iconColor?: string | undefined;
  textColor?: string | undefined;
  onPress?: (() => void) | undefined;
  disabled?: boolean | undefined;
  /** The card is only shown when true. */
  visible?: boolean | undefined;
  isNew?: boolean | undefined;
  removeBackground?: boolean | undefined;
  hint?: string | undefined;
  testID?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Card that opens one of the programme's services. */
export function ServiceCard({
  text = '',
  icon,
  iconColor = greys.grey5,
  textColor = greys.grey8,
  onPress,
  disabled = false,
  visible = false,
  isNew = false,
  removeBackground = false,
  hint,
  testID,
  style,
}: ServiceCardProps) {
  if (!visible) return null;
  // For the text `Recarga \n celular`, screen readers get `Recarga celular`, followed by `, novo`
  // on a new card, because the badge is a separate text. The visible label keeps the break but
  // loses the spaces around it, which would otherwise push the centred lines off centre.
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={text.replace(/\s+/g, ' ') + (isNew ? ', novo' : '')}
      accessibilityHint={hint}
      testID={testID}
      style={[styles.tile, removeBackground && styles.bare, style]}
    >
      {isNew && (
        <View style={styles.badge}>
          <Text bold type="cap2" colorName="white" allowFontScaling={false} style={styles.badgeText}>
            Novo
          </Text>
        </View>
      )}
      <Text
        bold
        type="body2"
        align="center"
        numberOfLines={3}
        maxFontSizeMultiplier={maxFontScale.label}
        style={{ color: disabled ? greys.grey3 : textColor }}
      >
        {text.replace(/ *\n */g, '\n')}
      </Text>
      {icon && <Icon source={icon} size={ValuePx(32)} color={disabled ? greys.grey3 : iconColor} />}
    </Touchable>
  );
}

/**
 * The badge has a fixed height of 13, which is why its text doesn't scale with the system font
 * size. Its negative `top` lets it stick out above the tile, so clipping the tile's overflow would
 * cut it off.
 */
const styles = StyleSheet.create({
  tile: {
    zIndex: 95,
    width: ValuePx(88),
    height: ValuePx(125),
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: ValuePx(8),
    // Leaves just enough room for three lines and the icon.
    paddingTop: ValuePx(12),
    paddingBottom: ValuePx(16),
    paddingHorizontal: ValuePx(4),
    borderRadius: 8,
    backgroundColor: greys.grey1,
  },
  bare: { backgroundColor: 'transparent' },
  badge: {
    position: 'absolute',
    top: ValuePx(-4),
    right: 0,
    width: ValuePx(38),
    height: ValuePx(13),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ValuePx(100),
    backgroundColor: brands.purpleShadowDark,
  },
  badgeText: { lineHeight: ValuePx(13) },
});
