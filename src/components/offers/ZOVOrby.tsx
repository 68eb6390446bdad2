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
  /** Takes the place of the star, except of the outlined one. */
  icon?: IconName | null;
  accessible?: boolean;
  /** The star of the type "ICON_STAR" is text: it has a colour and a font size. */
  style?: StyleProp<TextStyle>;
  size?: number;
  testID?: string;
}

/** The star that stands for the points currency. */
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
