/*
 * Gives the camera's sides and code types as constants whose literal types match the platform's
 * own.
 */
import type { CameraSide, CodeType } from '@/platform/camera/camera';

export const CAMERA_TYPE = { front: 'front', back: 'back' } as const satisfies Record<string, CameraSide>;

/**
 * `satisfies` demands a key for each `CodeType`, so a type added there doesn't compile until it is
 * listed here.
 */
export const BAR_CODE_TYPE = {
  aztec: 'aztec',
  code128: 'code128',
  code39: 'code39',
  code39mod43: 'code39mod43',
  code93: 'code93',
  ean13: 'ean13',
  ean8: 'ean8',
  pdf417: 'pdf417',
  qr: 'qr',
  upce: 'upce',
  interleaved2of5: 'interleaved2of5',
  itf14: 'itf14',
  datamatrix: 'datamatrix',
} as const satisfies Record<CodeType, CodeType>;
