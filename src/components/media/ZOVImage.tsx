import { memo } from 'react';
import { Image } from 'react-native';

import { getText, type TextParams } from '@/core/getText';
import { CachedImage, type CachedImageProps } from '@/platform/image/CachedImage';

export interface ZOVImageProps extends Omit<CachedImageProps, 'accessibilityLabel'> {
  /** Text key or text. Without it screen readers skip the picture. */
  accessibilityLabel?: string | undefined;
  accessibilityLabelParams?: TextParams | undefined;
  /** Whether the source's `uri` contains the picture itself, in base64. */
  isBase64?: boolean | undefined;
}

function Picture({ accessibilityLabel, accessibilityLabelParams, isBase64, ...others }: ZOVImageProps) {
  const spoken = accessibilityLabel
    ? ({
        accessible: true,
        accessibilityLabel: getText(accessibilityLabel, accessibilityLabelParams),
        accessibilityRole: 'image',
      } as const)
    : undefined;
  const { source, onLoad: _onLoad, ...plain } = others;
  if (isBase64 && typeof source === 'object') {
    // The MIME type doesn't matter: the decoder detects the format.
    return <Image {...plain} {...spoken} source={{ uri: `data:image/gif;base64,${source.uri}` }} />;
  }
  return <CachedImage {...others} {...spoken} />;
}

export const ZOVImage = Object.assign(memo(Picture), {
  priority: { low: 'low', normal: 'normal', high: 'high' },
  cache: { immutable: 'immutable', web: 'web', cacheOnly: 'cacheOnly' },
  resizeMode: { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' },
} as const);
