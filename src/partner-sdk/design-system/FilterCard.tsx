/*
 * Renders a pressable card with an optional picture above a bold label. The address in `image`
 * decides the layout: with one, the card gets the taller minimum height and an ImageCustom;
 * without one, a small spacer takes the picture's place. The caller's `style` comes last in the
 * list, so it overrides the size and colours set here.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { ImageCustom } from './ImageCustom';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

export interface FilterCardProps {
  text?: string | undefined;
  /**
   * An empty string counts as no picture, since only truthiness is tested.
   */
  image?: string | undefined;
  onPress?: TouchableProps['onPress'];
  removeBackground?: boolean | undefined;
  /** Uses a smaller placeholder icon when the picture can't be loaded. */
  imageNotFound?: boolean | undefined;
  /** Screen and list that contain the card; part of its test ID. */
  origin?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

export function FilterCard({
  text = '',
  image,
  onPress,
  removeBackground = false,
  imageNotFound = false,
  origin = '',
  style,
}: FilterCardProps) {
  // At a font scale of 1.3 the card is 1.3 times its base width; at 0.85, `Math.max` keeps the
  // factor at 1, so that small text doesn't make the card narrower.
  const { fontScale } = useWindowDimensions();
  return (
    <Touchable
      onPress={onPress}
      testID={`${origin} ${text}`}
      style={[
        styles.card,
        // Grows with large text, so that no word is cut.
        { width: ValuePx(158) * Math.max(1, fontScale) },
        image ? styles.tall : undefined,
        removeBackground && styles.bare,
        style,
      ]}
    >
      {image ? (
        <ImageCustom source={{ uri: image }} explore={imageNotFound} resizeMode="contain" style={styles.picture} />
      ) : (
        <View style={styles.space} />
      )}
      <View style={styles.label}>
        <Text bold>{text}</Text>
      </View>
    </Touchable>
  );
}

/**
 * Heights are minimums, so a label that wraps makes the card taller.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: ValuePx(88),
    justifyContent: 'space-evenly',
    padding: 12,
    borderRadius: 6,
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey1,
  },
  tall: { minHeight: ValuePx(117) },
  bare: { backgroundColor: 'transparent' },
  picture: { width: ValuePx(40), height: ValuePx(40), overflow: 'visible' },
  space: { width: ValuePx(15), height: ValuePx(15) },
  label: { alignItems: 'flex-start', justifyContent: 'center' },
});
