export type CameraSide = 'front' | 'back';

export type CodeType =
  | 'aztec'
  | 'code128'
  | 'code39'
  | 'code39mod43'
  | 'code93'
  | 'datamatrix'
  | 'ean13'
  | 'ean8'
  | 'interleaved2of5'
  | 'itf14'
  | 'pdf417'
  | 'qr'
  | 'upce';

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A detected code. Its bounds are in points from the preview's top left corner. */
export interface DetectedCode {
  data: string;
  bounds: { origin: { x: number; y: number }; size: { width: number; height: number } };
}

/** Why there is no picture: permission refused, or the camera doesn't start. */
export type CameraProblem = 'refused' | 'broken';

/** Takes still pictures of what the preview shows. */
export interface CameraShutter {
  /** Resolves to the photo as base64, upright and in full size. The preview stays frozen on it until `resume`. */
  take(quality: number): Promise<string>;
  resume(): void;
}
