import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CachedImageProps, RemoteImage } from './CachedImage';

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  // Fades in when it has loaded.
  opacity: 0,
  transition: 'opacity 150ms',
};
const fits: Record<NonNullable<CachedImageProps['resizeMode']>, CSSProperties> = {
  contain: { ...fill, objectFit: 'contain' },
  cover: { ...fill, objectFit: 'cover' },
  stretch: { ...fill, objectFit: 'fill' },
  center: { ...fill, objectFit: 'scale-down' },
};
/** Addresses of pictures that the page still holds, such as those of a list when one of its products opens. */
const held = new Set<string>();

export async function prefetchImage(uri: string) {
  const image = new Image();
  image.src = uri;
  await image.decode();
  held.add(uri);
}

const priorities = { low: 'low', normal: 'auto', high: 'high' } as const;

export function CachedImage({
  source,
  style,
  resizeMode = 'cover',
  loadsAhead = false,
  onLoad,
  onError,
  onLoadEnd,
  ...others
}: CachedImageProps) {
  // The bundler resolves packaged images to a URL, or an object with one.
  const remote: RemoteImage = typeof source === 'object' ? source : { uri: source ? String(source) : undefined };
  const isHeld = !!remote.uri && held.has(remote.uri);
  return (
    <View {...others} style={[styles.box, style]}>
      {remote.uri ? (
        <img
          // Prevents a recycled row from showing its previous image while the new one loads.
          key={remote.uri}
          alt=""
          src={remote.uri}
          style={isHeld ? { ...fits[resizeMode], opacity: 1 } : fits[resizeMode]}
          loading={loadsAhead || isHeld ? 'eager' : 'lazy'}
          decoding={isHeld ? 'sync' : 'async'}
          fetchPriority={priorities[remote.priority ?? 'normal']}
          draggable={false}
          onLoad={({ currentTarget }) => {
            currentTarget.style.opacity = '1';
            if (remote.uri) held.add(remote.uri);
            const { naturalWidth: width, naturalHeight: height } = currentTarget;
            onLoad?.({ nativeEvent: { width, height } });
            onLoadEnd?.();
          }}
          onError={() => {
            onError?.();
            onLoadEnd?.();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
