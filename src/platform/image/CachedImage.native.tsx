/*
 * Draws and prefetches images with expo-image, translating the shared props into its own.
 */
import { Image, type ImageContentFit, type ImageProps } from 'expo-image';

import type { CachedImageProps } from './CachedImage';

const FADE_MS = 150;
/**
 * `scale-down` keeps a small image at its size and shrinks one that is larger than its box.
 */
const fits: Record<NonNullable<CachedImageProps['resizeMode']>, ImageContentFit> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
};

export async function prefetchImage(uri: string) {
  await Image.prefetch(uri);
}

export function CachedImage({ source, resizeMode = 'cover', onLoad, ...props }: CachedImageProps) {
  // Only browsers use `loadsAhead`, so it is taken out before the rest is passed on.
  const { loadsAhead: _, ...others } = props;
  // A bundled image is a number, which has no priority, cache setting or address.
  const remote = typeof source === 'object' ? source : undefined;
  return (
    <Image
      {...(others as ImageProps)}
      source={source as ImageProps['source']}
      priority={remote?.priority}
      cachePolicy={remote?.cache === 'web' ? 'memory' : 'memory-disk'}
      // Prevents a recycled row from showing its previous image while the new one loads.
      recyclingKey={remote?.uri}
      transition={FADE_MS}
      contentFit={fits[resizeMode]}
      onLoad={onLoad && (({ source: { width, height } }) => onLoad({ nativeEvent: { width, height } }))}
    />
  );
}
