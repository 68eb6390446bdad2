import { Image, type ImageRequireSource } from 'react-native';

import type { ImageSize } from './naturalSize';

export async function naturalSize(source: string | ImageRequireSource) {
  // The bundler resolves packaged images to a URL, or an object with the URL and the size.
  const asset = source as unknown as string | (ImageSize & { uri: string });
  if (typeof asset === 'object') return { width: asset.width, height: asset.height };
  return new Promise<ImageSize>((resolve, reject) => {
    Image.getSize(asset, (width, height) => resolve({ width, height }), reject);
  });
}
