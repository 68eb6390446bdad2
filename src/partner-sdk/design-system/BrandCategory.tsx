/*
 * Draws a pressable category: a drawing or a remote picture in a grey circle, with a caption of at
 * most two lines below.
 */
import { StyleSheet, View } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

import { ValuePx } from '../utils/ValuePx';
import { ImageCustom } from './ImageCustom';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

export interface IBrandCategory {
  /**
   * Address of the picture, used when there is no `SVG`.
   */
  image?: string | undefined;
  /** Takes precedence over `image`. */
  SVG?: Drawing | undefined;
  description?: string | undefined;
  onPress?: TouchableProps['onPress'];
}

/** Round picture with a caption. */
export function BrandCategory({ image, SVG, description, onPress }: IBrandCategory) {
  // Needs a caption and at least one of the two pictures; otherwise nothing is drawn, not even an
  // empty circle.
  if (!description || (!image && !SVG)) return null;
  return (
    <Touchable onPress={onPress} style={styles.category}>
      <View style={styles.circle}>
        {SVG ? (
          <SVG width={ValuePx(56)} height={ValuePx(56)} />
        ) : (
          <ImageCustom imagePartner source={{ uri: image }} resizeMode="contain" style={styles.picture} />
        )}
      </View>
      <Text bold type="cap1" align="center" numberOfLines={2}>
        {description}
      </Text>
    </Touchable>
  );
}

/**
 * A radius as large as the side rounds the square into a circle, and `overflow` clips the picture
 * to it. A picture of 56 in a circle of 74 leaves 9 on each side. The maximum width makes long
 * captions wrap.
 */
const styles = StyleSheet.create({
  category: { maxWidth: ValuePx(120), alignItems: 'center' },
  circle: {
    width: ValuePx(74),
    height: ValuePx(74),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: ValuePx(14),
    overflow: 'hidden',
    borderRadius: ValuePx(74),
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey1,
  },
  picture: { width: ValuePx(56), height: ValuePx(56) },
});
