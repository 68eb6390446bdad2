import { Image, type ImageRequireSource } from 'react-native';

export async function naturalSize(source: string | ImageRequireSource) {
  if (typeof source === 'string') return Image.getSize(source);
  const asset = Image.resolveAssetSource(source);
  if (!asset) throw new Error('No such picture in the app');
  return { width: asset.width, height: asset.height };
}
