/*
 * Creates barcode detectors that use the bundled reader file. The override is registered when the
 * module loads, before `codeDetector` can be called.
 */
import { BarcodeDetector, type BarcodeFormat, prepareZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

import type { CodeType } from './camera';

// By default the reader downloads its WebAssembly file from a third-party host.
prepareZXingModule({ overrides: { locateFile: () => reader } });

/**
 * Some code types share a format.
 */
const formats: Record<CodeType, BarcodeFormat> = {
  aztec: 'aztec',
  code128: 'code_128',
  code39: 'code_39',
  code39mod43: 'code_39',
  code93: 'code_93',
  datamatrix: 'data_matrix',
  ean13: 'ean_13',
  ean8: 'ean_8',
  interleaved2of5: 'itf',
  itf14: 'itf',
  pdf417: 'pdf417',
  qr: 'qr_code',
  upce: 'upc_e',
};

/**
 * The set removes such repeats: `itf14` and `interleaved2of5` together request `itf` once.
 */
export const codeDetector = (types: readonly CodeType[]) =>
  new BarcodeDetector({ formats: [...new Set(types.map((type) => formats[type]))] });
