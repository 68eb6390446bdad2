import { letters, textWidth } from './lettering.ts';

/** Helpers for drawings of products. Each drawing fills a square of 200 by 200. */

export const light = '#FFF9EC';
export const ink = '#3A2B20';

/** Draws a word as large as its place allows. */
export const word = (text: string, x: number, y: number, width: number, color: string, largest = 22) => {
  const size = Math.min(largest, width / textWidth(text, 1, 'montserrat'));
  return letters(text, x, y + size * 0.35, size, color, 'montserrat', true);
};

/** Draws a shape with a soft light from the left, so that it looks round. */
export const round = (d: string, color: string) =>
  `<path d="${d}" fill="${color}"/><path d="${d}" fill="url(#round)"/>`;

export const ball = (x: number, y: number, r: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/><circle cx="${x}" cy="${y}" r="${r}" fill="url(#round)"/>
  <circle cx="${x - r * 0.35}" cy="${y - r * 0.4}" r="${r * 0.2}" fill="#fff" opacity=".5"/>`;

export const leaf = (x: number, y: number, turn: number, color = '#4C9A3A', size = 1) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 0c6-22 26-26 40-20C36 0 18 8 0 0z" fill="${color}"/>`;

/** Draws another drawing smaller, as a picture on a package. */
export const small = (drawing: string, x: number, y: number, side: number) =>
  drawing &&
  `<svg x="${x - side / 2}" y="${y - side / 2}" width="${side}" height="${side}" viewBox="0 0 200 200">${drawing}</svg>`;

/** `inside` is the drawing on a package, if any. */
export type Shape = (color: string, text: string, second: string, inside?: string) => string;
