import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import type { Font } from 'opentype.js';

const require = createRequire(import.meta.url);
// Its build for Node names no exports that an import would find.
const { parse } = require('opentype.js') as typeof import('opentype.js');

const files = {
  montserrat: '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf',
  montserratBold: '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf',
  roboto: '@expo-google-fonts/roboto/900Black/Roboto_900Black.ttf',
  robotoBold: '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf',
} as const;
export type Face = keyof typeof files;

const loaded = new Map<Face, Font>();

function fontOf(face: Face) {
  let font = loaded.get(face);
  if (!font) {
    const { buffer, byteOffset, byteLength } = readFileSync(require.resolve(files[face]));
    font = parse(buffer.slice(byteOffset, byteOffset + byteLength));
    loaded.set(face, font);
  }
  return font;
}

const spacing = { letterSpacing: -0.015 };

export const textWidth = (text: string, size: number, face: Face) => fontOf(face).getAdvanceWidth(text, size, spacing);

/** Letters as outlines: a picture doesn't know the app's fonts. `x` is their start, or their middle. */
export function letters(
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  face: Face,
  isCentred = false,
) {
  const start = isCentred ? x - textWidth(text, size, face) / 2 : x;
  return `<path fill="${color}" d="${fontOf(face).getPath(text, start, y, size, spacing).toPathData(1)}"/>`;
}
