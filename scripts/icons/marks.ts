// Signs of programmes, partners and payments, and the small pictures that keep colours of their own.
import type { Art } from '../../src/platform/vector/drawing.tsx';
import { logoGreens } from '../pictures/colors.ts';
import { orby as orbyLogo, petals, ruvix as ruvixLogo, sprout } from '../pictures/logos.ts';
import { at, type Drawing } from '../pictures/svg.ts';
import { eighteen } from './words.ts';

/**
 * Turns a logo shared with the larger pictures into an icon. The grid takes the logo's own width
 * and height, so its coordinates stay valid without scaling.
 */
const art = ({ width, height, body }: Drawing): Art => ({ grid: [width, height], markup: body });
/**
 * SVG resolves this to the colour set around the drawing, so parts painted with it follow the
 * icon's colour, while parts with a hex value keep theirs.
 */
const own = 'currentColor';

/** The partners' programme: a planet with a coin for a moon. */
const planet = (ring: string, moon: string): Art => ({
  grid: [24, 24],
  markup:
    `<circle cx="10.5" cy="13.5" r="6.25" fill="none" stroke="${ring}" stroke-width="4.5"/>` +
    `<circle cx="19.5" cy="4.5" r="3" fill="${moon}"/>`,
});
export const orby = planet(own, own);
/**
 * Only the moon is fixed; the ring still follows the icon's colour.
 */
export const orbyWithColor = planet(own, '#FFC609');
/**
 * Both greys are fixed, so a colour given to the icon doesn't change this one.
 */
export const orbyDisabled = planet('#C3C3C8', '#E2E2E5');
/**
 * A thinner ring and a smaller moon leave more air between them. The centres are about 12.7 apart,
 * so the gap is 12.7 - 8.1 - 2.5 = 2.1 here, against 12.7 - 8.5 - 3 = 1.2 in the full sign. The
 * moon names no fill and takes the one it inherits.
 */
export const orbySimplified: Art = {
  grid: [24, 24],
  markup:
    `<circle cx="10.5" cy="13.5" r="7.25" fill="none" stroke="${own}" stroke-width="1.75"/>` +
    '<circle cx="19.5" cy="4.5" r="2.5"/>',
};
export const orbyWithText = art(orbyLogo());

export const ruvix = art(ruvixLogo(logoGreens));

/** The chain's help with everyday tasks: its leaves and a spark on a speech bubble. */
export const ruvenaSimplifica: Art = {
  grid: [24, 24],
  markup:
    '<path d="M12 1.5a10.5 10.5 0 1 1-4.6 19.94L2.6 22.45a.8.8 0 0 1-.95-.98L2.9 17.3A10.5 10.5 0 0 1 12 1.5Z" fill="#00652E"/>' +
    at(6.3, 17.3, sprout('#8DC63F', '#fff'), 0.13),
};

/** The wine club: a "V" that is a glass. */
export const vinorra: Art = {
  grid: [24, 24],
  markup:
    '<path d="M5.6 7.5q3.2-1.7 6.4 0t6.4 0C17.5 11.3 15.3 13.8 12 14.9C8.7 13.8 6.5 11.3 5.6 7.5Z"/>' +
    `<path d="M4.5 3C5 9.5 7.5 13.5 12 15C16.5 13.5 19 9.5 19.5 3M12 15V21M8 21h8" fill="none" stroke="${own}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"/>`,
};

/** The courier app's own sign: a "t" at speed. */
export const telvo: Art = {
  grid: [24, 24],
  markup:
    '<path fill-rule="evenodd" d="M7 1.5h10A5.5 5.5 0 0 1 22.5 7v10a5.5 5.5 0 0 1-5.5 5.5H7A5.5 5.5 0 0 1 1.5 17V7A5.5 5.5 0 0 1 7 1.5M12.6 5.5a1.3 1.3 0 0 0-1.27 1.01L10.8 8.8H9.5a1.3 1.3 0 0 0 0 2.6h.7l-.73 3.2a3.2 3.2 0 0 0 3.13 3.9h2.1a1.3 1.3 0 0 0 0-2.6h-2.1a.6.6 0 0 1-.59-.73l.86-3.77h3.33a1.3 1.3 0 0 0 0-2.6h-2.74l.4-1.71a1.3 1.3 0 0 0-1.26-1.59M5.2 13.4a1 1 0 0 0 0 2h1.9a1 1 0 0 0 0-2Z"/>',
};

/** Instant payment: a lozenge struck by a bolt. */
const lozenge =
  'M9.95 2.85a2.9 2.9 0 0 1 4.1 0l7.1 7.1a2.9 2.9 0 0 1 0 4.1l-7.1 7.1a2.9 2.9 0 0 1-4.1 0l-7.1-7.1a2.9 2.9 0 0 1 0-4.1Z';
/**
 * Starts with an absolute move and closes itself, so it works alone and also when appended to the
 * lozenge's path.
 */
const bolt = 'M13.2 6.5l-5.1 6.3h3.3l-.6 4.7l5.1-6.3h-3.3Z';
/**
 * The lozenge is only an outline here, so the bolt can be solid inside it. Its thin stroke in the
 * same colour rounds the corners and makes it slightly heavier.
 */
export const pix: Art = {
  grid: [24, 24],
  markup:
    `<path d="${lozenge}" fill="none" stroke="${own}" stroke-width="1.75"/>` +
    `<path d="${bolt}" stroke="${own}" stroke-width=".8" stroke-linejoin="round"/>`,
};
/**
 * One path holds both shapes. Under the even-odd rule a point inside the bolt lies within two
 * outlines and stays empty, so the bolt is a hole in a solid lozenge. With the default rule that
 * would depend on the directions of the two outlines.
 */
export const pixMini: Art = { grid: [24, 24], markup: `<path fill-rule="evenodd" d="${lozenge}${bolt}"/>` };

/**
 * Four arcs of radius 8.1 around the middle of the grid, each starting where the previous one
 * ends; the last one turns inwards to form the bar. With a stroke of 3.8 the ring covers radii
 * from 6.2 to 10. Moving a joint means changing the end of one arc and the start of the next.
 */
export const colourfulG: Art = {
  grid: [24, 24],
  markup:
    '<g fill="none" stroke-width="3.8"><path d="M18.4 6.95A8.1 8.1 0 0 0 4.9 8.15" stroke="#EA4335"/>' +
    '<path d="M4.9 8.15a8.1 8.1 0 0 0 0 7.7" stroke="#FBBC05"/><path d="M4.9 15.85a8.1 8.1 0 0 0 12.3 2.35" stroke="#34A853"/>' +
    '<path d="M17.2 18.2A8.1 8.1 0 0 0 20.1 12H12" stroke="#4285F4"/></g>',
};

export const redHeart: Art = {
  grid: [24, 24],
  markup:
    '<path d="M12 21.3a1.5 1.5 0 0 1-1.06-.44L3.5 13.45A6.05 6.05 0 0 1 12 4.85a6.05 6.05 0 0 1 8.5 8.6l-7.44 7.41A1.5 1.5 0 0 1 12 21.3Z" fill="#F0283C"/>' +
    '<path d="M5.1 9a3.2 3.2 0 0 1 3-3.2" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" opacity=".75"/>',
};

/** A roast chicken on its dish, white for coloured headers. */
export const rotisserie: Art = {
  grid: [22, 21],
  fill: 'none',
  markup:
    '<path d="M1.8 13.5C1.8 8.4 5.4 4.5 9.9 4.5c1.9 0 3.6.6 4.9 1.7l1.7-1.7a1.85 1.85 0 1 1 3-1.3a1.85 1.85 0 1 1-1.4 3L16.5 8.1c.9 1.6 1.3 3.4 1.3 5.4c0 .8-.6 1.3-1.3 1.3H3.1c-.7 0-1.3-.5-1.3-1.3Z" fill="#fff"/>' +
    '<path d="M1.3 16.5h19.4a.9.9 0 0 1 .9 1.1A3.2 3.2 0 0 1 18.5 20h-15A3.2 3.2 0 0 1 .4 17.6a.9.9 0 0 1 .9-1.1Z" fill="#fff"/>',
};

/** A voucher whose stub tears off. */
export const greenVoucher: Art = {
  grid: [42, 29],
  fill: 'none',
  markup:
    '<path fill-rule="evenodd" d="M4 0H27V29H4a4 4 0 0 1-4-4V19a4.5 4.5 0 0 0 0-9V4A4 4 0 0 1 4 0ZM20.1 7.2a1.3 1.3 0 0 1 1.9 1.8L11.4 21.8a1.3 1.3 0 0 1-1.9-1.8ZM11 7a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4M20.5 15.6a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4" fill="#8DC63F"/>' +
    '<path d="M29 0H38a4 4 0 0 1 4 4V10a4.5 4.5 0 0 0 0 9V25a4 4 0 0 1-4 4H29Z" fill="#00652E"/>',
};
/**
 * The notches are half circles of radius 4.5, from y 9.5 to 18.5, which centres them on the height
 * of 28. In the percent sign, even-odd filling turns the inner circles of radius 1.3 into holes
 * that show the yellow below.
 */
export const yellowVoucher: Art = {
  grid: [46, 28],
  fill: 'none',
  markup:
    '<path d="M3 0H43a3 3 0 0 1 3 3V9.5a4.5 4.5 0 0 0 0 9V25a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V18.5a4.5 4.5 0 0 0 0-9V3A3 3 0 0 1 3 0Z" fill="#FABB00"/>' +
    '<path fill-rule="evenodd" d="M28.3 6.3a1.5 1.5 0 0 1 2.2 2.1L18.2 21.7a1.5 1.5 0 0 1-2.2-2.1ZM17.5 6a4 4 0 1 1 0 8a4 4 0 0 1 0-8m0 2.7a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 0 0 0-2.6M29 14a4 4 0 1 1 0 8a4 4 0 0 1 0-8m0 2.7a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 0 0 0-2.6" fill="#BE001B"/>',
};

/** The number 18, for goods that aren't sold to minors. */
const number = (color: string, scale: number) =>
  at(12 - (eighteen.width * scale) / 2, 12 + 35 * scale, `<path d="${eighteen.d}" fill="${color}"/>`, scale);
/**
 * At this scale the digits are placed at y 12 + 35 × 0.125 = 16.375, which centres a shape 70
 * units tall. The ring is a disc of radius 11 with a hole of radius 8.8, so the ground behind the
 * number stays transparent.
 */
export const minorsRound: Art = {
  grid: [24, 24],
  fill: 'none',
  markup:
    number('#4E5256', 0.125) +
    '<path d="M12 1a11 11 0 1 1 0 22a11 11 0 0 1 0-22Zm0 2.2a8.8 8.8 0 1 0 0 17.6a8.8 8.8 0 0 0 0-17.6Z" fill-rule="evenodd" fill="#F0283C"/>',
};
/**
 * The frame is 2.2 thick: its outer edge lies at 1.5 and its inner one at 3.7. The inner corner
 * radius is smaller by the same amount, 4.5 - 2.2 = 2.3, which keeps the thickness even around the
 * corners.
 */
export const minorsSquare: Art = {
  grid: [24, 24],
  fill: 'none',
  markup:
    '<path fill-rule="evenodd" d="M6 1.5H18A4.5 4.5 0 0 1 22.5 6V18a4.5 4.5 0 0 1-4.5 4.5H6A4.5 4.5 0 0 1 1.5 18V6A4.5 4.5 0 0 1 6 1.5ZM6 3.7A2.3 2.3 0 0 0 3.7 6V18A2.3 2.3 0 0 0 6 20.3H18A2.3 2.3 0 0 0 20.3 18V6A2.3 2.3 0 0 0 18 3.7Z" fill="#D20041"/>' +
    number('#4E4F56', 0.125),
};

/** The chain's own credit card. */
const bankCard = (ground: string, shade: string, sign: string): Art => ({
  grid: [55, 35],
  markup:
    `<rect width="55" height="35" rx="5" fill="${ground}"/><path d="M55 9V30a5 5 0 0 1-5 5H18C32 32 47 23 55 9Z" fill="${shade}"/>` +
    '<rect x="6" y="12" width="8.5" height="6.5" rx="1.5" fill="#FFD659"/><path d="M6 15.25h3M11.5 15.25h3M10.25 12v6.5" stroke="#DA9412" stroke-width=".7"/>' +
    `<path d="M6 27h4M12.5 27h4M19 27h4" stroke="#fff" stroke-width="1.8" stroke-linecap="round" opacity=".8"/>${sign}`,
});
/**
 * The sign arrives already placed in the card's 55 × 35 units, and is painted last, over the
 * ground and its shade.
 */
export const greenCard = bankCard('#00652E', '#409A3C', at(38.5, 15.5, sprout('#8DC63F', '#fff'), 0.13));
export const redCard = bankCard('#D20041', '#9E0031', at(36, 16.5, petals('#fff', '#FFB92C', '#fff'), 0.14));
