import type { Alphabet } from './letters.ts';

/** Vector art whose upper left corner is at 0, 0. */
export interface Drawing {
  width: number;
  height: number;
  body: string;
}

export const svg = ({ width, height, body }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;

const short = (value: number) => Number(value.toFixed(3));

/** Moves and scales a piece of art. */
export const at = (x: number, y: number, body: string, scale = 1) =>
  `<g transform="translate(${short(x)} ${short(y)})${scale === 1 ? '' : ` scale(${short(scale)})`}">${body}</g>`;

/** Returns a word on a baseline at 0, and its width. */
export function word(alphabet: Alphabet, text: string, fill: string, tracking = 0) {
  let width = 0;
  let body = '';
  for (const character of text) {
    const letter = alphabet[character];
    if (!letter) throw new Error(`the alphabet of "${text}" lacks "${character}"`);
    body += at(width, 0, `<path d="${letter.d}"/>`);
    width += letter.width + tracking;
  }
  return { width: width - tracking, body: `<g fill="${fill}">${body}</g>` };
}

/** Scales a drawing to a larger space and centres it. */
export function centred({ width, height, body }: Drawing, spaceWidth: number, spaceHeight: number): Drawing {
  const scale = Math.min(spaceWidth / width, spaceHeight / height);
  const left = (spaceWidth - width * scale) / 2;
  const top = (spaceHeight - height * scale) / 2;
  return { width: spaceWidth, height: spaceHeight, body: at(left, top, body, scale) };
}
