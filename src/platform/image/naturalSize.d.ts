import type { ImageRequireSource } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}
/** Resolves to the intrinsic size of a remote or packaged image. */
export declare function naturalSize(source: string | ImageRequireSource): Promise<ImageSize>;
