import type { ReactElement } from 'react';
import type { ImageRequireSource, ImageStyle, StyleProp, ViewProps } from 'react-native';

export interface RemoteImage {
  uri?: string | undefined;
  priority?: 'low' | 'normal' | 'high' | undefined;
  /** "immutable" is cached permanently, "web" until the app restarts; "cacheOnly" is never downloaded. */
  cache?: 'immutable' | 'web' | 'cacheOnly' | undefined;
  headers?: Record<string, string> | undefined;
}

export interface CachedImageProps extends Omit<ViewProps, 'children' | 'style'> {
  source: RemoteImage | ImageRequireSource | undefined;
  style?: StyleProp<ImageStyle> | undefined;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center' | undefined;
  /** Loads the image before it scrolls into view. Phones always do, browsers only if this is set. */
  loadsAhead?: boolean | undefined;
  onLoad?: ((event: { nativeEvent: { width: number; height: number } }) => void) | undefined;
  onError?: (() => void) | undefined;
  onLoadEnd?: (() => void) | undefined;
}

/** An image with a cache. Its box stays empty while it loads and if it fails. */
export function CachedImage(props: CachedImageProps): ReactElement;

/** Loads an image that a screen will show soon, where it then appears at once. */
export function prefetchImage(uri: string): Promise<void>;
