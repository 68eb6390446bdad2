/*
 * Draws barcodes with zxing-wasm, whose WebAssembly file is read from the installed package.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { prepareZXingModule, writeBarcode, type WriterOptions } from 'zxing-wasm/writer';

const writer = createRequire(import.meta.url).resolve('zxing-wasm/writer/zxing_writer.wasm');
let isPrepared = false;

/** Draws a scannable code as SVG. */
export async function drawCode(text: string, format: NonNullable<WriterOptions['format']>) {
  // Must run before the first writeBarcode, so that the library uses these bytes instead of
  // loading the file itself.
  if (!isPrepared) prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(writer)).buffer } });
  isPrepared = true;
  const { symbol, svg, error } = await writeBarcode(text, { format });
  if (error) throw new Error(error);
  return { symbol, svg };
}
