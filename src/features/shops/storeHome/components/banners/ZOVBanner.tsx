/*
 * Draws one banner picture in a box of the size that its group worked out, and makes it pressable.
 * A press hands the banner and the group's context to the handler from `useBannerPressCMS`, which
 * picks the target by press type and shop.
 */
import type { ImageStyle, StyleProp } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage, type ZOVImageProps } from '@/components/media/ZOVImage';
import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import type { CmsBannerEntry } from '../../cms/CmsPage';
import { type BannersGroupData, fadeDuration } from './BannersGroupData';
import { useBannerPressCMS } from './useBannerPressCMS';

/**
 * Without a `resizeMode` the picture is stretched, so one whose ratio differs from the box is
 * distorted.
 */
interface Props extends Pick<ZOVImageProps, 'onLoad' | 'resizeMode'> {
  readonly banner: CmsBannerEntry;
  /**
   * Taken from the group's first picture; the banner doesn't measure its own.
   */
  readonly height: number;
  readonly width: number;
  readonly bannersGroupData?: BannersGroupData | undefined;
  readonly rounded?: boolean | undefined;
  readonly styleProps?: StyleProp<ImageStyle>;
}

/** Banner of a content page. */
export function ZOVBanner({
  banner,
  height,
  width,
  onLoad,
  resizeMode = 'stretch',
  bannersGroupData,
  rounded = false,
  styleProps,
}: Props) {
  const press = useBannerPressCMS();
  return (
    <ZOVTouchable
      avoidOpacityOnScroll
      onPress={() => press(banner, bannersGroupData)}
      accessibilityLabel={banner.accessibilityText || banner.name}
      style={{ width, height }}
    >
      <Motion play="fadeIn" durationMs={fadeDuration}>
        <ZOVImage
          source={{ uri: banner.image?.buyOnline?.url }}
          resizeMode={resizeMode}
          onLoad={onLoad}
          style={[{ width, height }, rounded && styles.rounded, styleProps]}
        />
      </Motion>
    </ZOVTouchable>
  );
}

const styles = createStyles({ rounded: { borderRadius: '$defaultBorderRadiusSmall' } });
