/*
 * Shows a cached picture and falls back when there is none or it fails to load. A failure stores
 * the address in `failed`, and the next render then shows `sourceError` or, without one, a
 * placeholder icon.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage, type CachedImageProps, type RemoteImage } from '@/platform/image/CachedImage';

import { Icon } from './icons/Icon';
import { OrbyThemeDefault } from './theme';

const { greys } = OrbyThemeDefault.colorsOrby;

export interface ImageCustomProps extends Omit<CachedImageProps, 'source'> {
  source: CachedImageProps['source'];
  /** Fallback picture. Without it, a placeholder icon is shown. */
  sourceError?: CachedImageProps['source'];
  /** Each of the three sets the size of the placeholder icon. */
  explore?: boolean | undefined;
  /**
   * Ignored when `explore` is set; `imagePartner` counts only without both.
   */
  banner?: boolean | undefined;
  imagePartner?: boolean | undefined;
}

/**
 * Undefined for a missing source or one without a `uri`; ImageCustom then goes straight to the
 * fallback.
 */
const addressOf = (source: CachedImageProps['source']) => (source as RemoteImage | undefined)?.uri;

export function ImageCustom({
  source,
  sourceError,
  onError,
  onLoad,
  explore,
  banner,
  imagePartner,
  style,
  ...others
}: ImageCustomProps) {
  const address = addressOf(source);
  // Holds an address instead of a flag, so that no reset is needed: after a.png fails, b.png is
  // tried as soon as it is passed. Going back to a.png shows the fallback until another address
  // has failed.
  const [failed, setFailed] = useState<string>();
  const [loaded, setLoaded] = useState<string>();

  if (address && failed !== address) {
    const fail = () => {
      setFailed(address);
      onError?.();
    };
    return (
      <CachedImage
        {...others}
        source={source}
        onError={fail}
        onLoad={(event) => {
          // Removes the grey background, which would otherwise show through transparent pictures.
          setLoaded(address);
          onLoad?.(event);
        }}
        style={[loaded !== address && styles.loading, style]}
      />
    );
  }
  if (sourceError) return <CachedImage {...others} source={sourceError} style={style} />;
  // These props belong to CachedImage; the rest can go to a plain View.
  const { resizeMode: _, onLoadEnd: _onLoadEnd, loadsAhead: _loadsAhead, ...view } = others;
  return (
    <View {...view} style={[styles.placeholder, style]}>
      <Icon source="ban" size={explore ? 42 : banner ? 84 : imagePartner ? 40 : 56} color={greys.grey3} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { backgroundColor: greys.grey1 },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
});
