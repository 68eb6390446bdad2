import { create } from 'qrcode';

/**
 * Returns a drawing of the QR code's dark modules, with a quiet zone of one module. Accepts numbers, since some back-ends
 * send codes of digits as such.
 */
export function qrCodePath(text: string | number) {
  const { modules } = create(String(text), { errorCorrectionLevel: 'H' });
  const side = modules.size + 2;
  let path = '';
  for (let row = 0; row < modules.size; row++) {
    for (let column = 0; column < modules.size; column++) {
      if (modules.get(row, column)) path += `M${column + 1} ${row + 1}h1v1h-1z`;
    }
  }
  return { markup: `<path shape-rendering="crispEdges" d="${path}"/>`, grid: [side, side] as const };
}
