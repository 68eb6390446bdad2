/*
 * Draws the star of the points currency as an outlined icon, a font glyph or an image, or draws a
 * given icon in its place. The checks run in order: the outlined type wins over `icon`, `icon`
 * wins over the other types, and whatever is left is looked up by type among the images. The
 * remaining props, such as `style` and `testID`, go to the outermost element drawn.
 */
import { type ImageStyle, type StyleProp, type TextStyle, View } from 'react-native';

import { images } from '#images';
import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { getText } from '@/core/getText';
import { ZOVFidelityIcon } from '@/theme/icons/font/ZOVFidelityIcon';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVImage } from '../media/ZOVImage';
import { ZOVIcon } from '../text/ZOVIcon';

export interface ZOVOrbyProps {
  type: ZOVStarTypeEnum;
  /** Replaces the star, except for the outlined type. */
  icon?: IconName | null;
  accessible?: boolean;
  /** Text style, since the star of the type "ICON_STAR" is a font icon. */
  style?: StyleProp<TextStyle>;
  /**
   * Read only for the outlined type. ZOVStarsRange sizes the font star through `fontSize` in
   * `style`.
   */
  size?: number;
  testID?: string;
}

/** Star, the symbol of the points currency. */
export function ZOVOrby({ type, icon, accessible = true, size, ...others }: ZOVOrbyProps) {
  if (type === ZOVStarTypeEnum.SVG) return <ZOVIcon name="star_with_border" size={size} {...others} />;
  if (icon) {
    return (
      <View {...others}>
        <ZOVIcon name={icon} size={25} />
      </View>
    );
  }
  if (type === ZOVStarTypeEnum.ICON) {
    return (
      <ZOVFidelityIcon
        name="star"
        role={accessible ? 'img' : undefined}
        accessibilityLabel={accessible ? getText('accessibility:star') : undefined}
        {...others}
      />
    );
  }
  return (
    <ZOVImage
      source={images.STAR_IMAGES[type]}
      accessibilityLabel={accessible ? 'accessibility:star' : undefined}
      {...others}
      style={others.style as StyleProp<ImageStyle>}
    />
  );
}
