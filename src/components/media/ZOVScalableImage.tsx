/*
 * Measures a picture, computes the size at which it fits the given limits, and then draws it at
 * that size. Until the measurement arrives, or if it fails, the picture is drawn with whatever
 * size is already known or set by `style`.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import type { ImageRequireSource } from 'react-native';

import { type ImageSize, naturalSize } from '@/platform/image/naturalSize';

import { ZOVImage, type ZOVImageProps } from './ZOVImage';

export interface ZOVScalableImageProps extends Omit<ZOVImageProps, 'source'> {
  width?: number | undefined;
  height?: number | undefined;
  onSize?: ((size: ImageSize) => void) | undefined;
  imageUrl?: string | undefined;
  imageSource?: ImageRequireSource | undefined;
}

/** Picture in its own proportions, scaled to fit the given width, height or both. */
export const ZOVScalableImage = memo(function ZOVScalableImage({
  width,
  height,
  onSize,
  imageUrl,
  imageSource,
  style,
  ...others
}: ZOVScalableImageProps) {
  const [size, setSize] = useState<ImageSize>();

  // An effect event sees the latest `onSize` without making it a dependency, so a new callback
  // doesn't cause another measurement.
  const fit = useEffectEvent((natural: ImageSize) => {
    // The smaller scale wins, so neither limit is exceeded: 600 × 400 with width 300 and height
    // 100 gives 0.5 and 0.25, hence 150 × 100. A missing or zero limit is dropped, and with none
    // the natural size stays.
    const scales = [width && width / natural.width, height && height / natural.height].filter(Boolean) as number[];
    const scale = scales.length > 0 ? Math.min(...scales) : 1;
    const drawn = { width: natural.width * scale, height: natural.height * scale };
    setSize(drawn);
    onSize?.(drawn);
  });

  useEffect(() => {
    const picture = imageUrl || imageSource;
    if (!picture) return;
    let isCurrent = true;
    naturalSize(picture).then(
      (natural) => isCurrent && fit(natural),
      () => {},
    );
    // Keeps a slow measurement of an earlier picture from overwriting the size of the current one.
    return () => {
      isCurrent = false;
    };
  }, [imageUrl, imageSource, width, height]);

  return <ZOVImage {...others} source={imageSource ?? { uri: imageUrl }} style={[style, size]} />;
});
