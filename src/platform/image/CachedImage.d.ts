import type { ReactElement } from 'react';
import type { ImageRequireSource, ImageStyle, StyleProp, ViewProps } from 'react-native';

export interface RemoteImage {
  uri?: string | undefined;
  priority?: 'low' | 'normal' | 'high' | undefined;
  /** "immutable" is kept for good, "web" for this run of the app; "cacheOnly" is never fetched. */
  cache?: 'immutable' | 'web' | 'cacheOnly' | undefined;
  headers?: Record<string, string> | undefined;
}

export interface CachedImageProps extends Omit<ViewProps, 'children' | 'style'> {
  source: RemoteImage | ImageRequireSource | undefined;
  style?: StyleProp<ImageStyle> | undefined;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center' | undefined;
  onLoad?: ((event: { nativeEvent: { width: number; height: number } }) => void) | undefined;
  onError?: (() => void) | undefined;
  onLoadEnd?: (() => void) | undefined;
}

/** A picture that is fetched once. Its box stays empty until it is there, and when it can't be loaded. */
export function CachedImage(props: CachedImageProps): ReactElement;
