import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import type { Font } from 'opentype.js';

const require = createRequire(import.meta.url);
// Its build for Node has no named exports that an import could find.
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

const EM = 1000;
/** Letter spacing, as a fraction of the font size. */
const SPACING = -0.015;

const outlines = new Map<string, string>();

function outlineOf(face: Face, letter: string) {
  const key = `${face} ${letter}`;
  let outline = outlines.get(key);
  if (outline === undefined) {
    outline = fontOf(face).charToGlyph(letter).getPath(0, 0, EM).toPathData(0);
    outlines.set(key, outline);
  }
  return outline;
}

/** Returns the start of each letter and the end of the last one, as fractions of the font size. */
function placesOf(text: string, face: Face) {
  const font = fontOf(face);
  const glyphs = Array.from(text, (letter) => font.charToGlyph(letter));
  const places = [0];
  for (const [at, glyph] of glyphs.entries()) {
    const next = glyphs[at + 1];
    const kerning = next ? font.getKerningValue(glyph, next) : 0;
    places.push(places[at]! + ((glyph.advanceWidth ?? 0) + kerning) / font.unitsPerEm + SPACING);
  }
  return places;
}

export const textWidth = (text: string, size: number, face: Face) => placesOf(text, face).at(-1)! * size;

/** Draws text as outlines, since a picture can't use the app's fonts. `x` is its left edge, or its centre. */
export function letters(
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  face: Face,
  isCentred = false,
) {
  const places = placesOf(text, face);
  const start = isCentred ? x - (places.at(-1)! * size) / 2 : x;
  const drawn = Array.from(text, (letter, at) => {
    const outline = outlineOf(face, letter);
    return outline && `<path transform="translate(${Math.round(places[at]! * EM)})" d="${outline}"/>`;
  });
  return `<g fill="${color}" transform="translate(${start.toFixed(1)} ${y.toFixed(1)}) scale(${(size / EM).toFixed(5)})">${drawn.join('')}</g>`;
}
