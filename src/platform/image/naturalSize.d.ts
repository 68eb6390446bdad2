import type { ImageRequireSource } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}
/** The size that a picture has by itself: that of an address, or of one that is packaged with the app. */
export declare function naturalSize(source: string | ImageRequireSource): Promise<ImageSize>;
