// Pictures that fill a part of a screen: an empty cart, a product to scan, a document to hold.
import type { Art } from '../../src/platform/vector/drawing.tsx';
import { sprout } from '../pictures/logos.ts';
import { at } from '../pictures/svg.ts';

interface CartColors {
  backdrop: string;
  shade: string;
  basket: string;
  rim: string;
  frame: string;
  missing: string;
  spark: string;
}

/** An empty cart with groceries in a thought bubble. */
const dreamingCart = (c: CartColors, groceries: string): Art => ({
  grid: [120, 120],
  markup:
    `<path d="M8 62C4 32 28 7 60 6C94 5 117 30 115 62C113 92 91 108 59 108C29 108 11 90 8 62Z" fill="${c.backdrop}"/>` +
    `<ellipse cx="63" cy="107" rx="40" ry="4.5" fill="${c.shade}"/>` +
    `<g fill="#fff" fill-opacity=".7" stroke="${c.missing}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="2.6 3.2">${groceries}</g>` +
    `<path d="M33 50H101a4 4 0 0 1 3.9 5L100 74.5A6 6 0 0 1 94.2 79H39.5Z" fill="${c.basket}"/>` +
    '<path d="M50 61l1.8 10M62.5 61V71M75 61V71M87.5 61L85.7 71" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".55"/>' +
    `<rect x="29.5" y="46.5" width="78" height="8" rx="4" fill="${c.rim}"/>` +
    `<path d="M14 34h7.6a5 5 0 0 1 4.9 3.9L36.6 84a6 6 0 0 0 5.9 4.7H94" fill="none" stroke="${c.frame}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>` +
    `<g fill="${c.frame}"><circle cx="48" cy="99" r="7"/><circle cx="86" cy="99" r="7"/></g><g fill="#fff"><circle cx="48" cy="99" r="2.7"/><circle cx="86" cy="99" r="2.7"/></g>` +
    `<path d="M104 22v8M100 26h8M20 16.5v6M17 19.5h6" stroke="${c.spark}" stroke-width="2.6" stroke-linecap="round"/>`,
});

const apple =
  'M52 23.5c-3.7-3.1-11-2.6-13.1 3.5C36.8 33.3 41 46 46.5 46H57.5C63 46 67.2 33.3 65.1 27C63 20.9 55.7 20.4 52 23.5C52 19.5 53.8 16.5 57 15.5';
const milk = 'M72 46V23.5l5-8H89L94 23.5V46M72 23.5H94M77 15.5V10H89V15.5';
const bottle = 'M74 46V27c0-5 4-6 4-11V9H85v7c0 5 4 6 4 11V46M74 32.5H89';
const glass = 'M42.5 14H61.5l1.5 9.5a11 11 0 0 1-22 0ZM52 34.5V46';

const groceries = `<path d="${apple}"/><path d="${milk}"/>`;
export const emptyGreenCart = dreamingCart(
  {
    backdrop: '#E9F6D8',
    shade: '#C9E5AC',
    basket: '#409A3C',
    rim: '#8DC63F',
    frame: '#00652E',
    missing: '#7DB93A',
    spark: '#FFC609',
  },
  groceries,
);
export const emptyRedCart = dreamingCart(
  {
    backdrop: '#E3F1FA',
    shade: '#B9DBF0',
    basket: '#D20041',
    rim: '#E9355F',
    frame: '#00598F',
    missing: '#4FA6DA',
    spark: '#FFB92C',
  },
  groceries,
);
export const emptyPurpleCart = dreamingCart(
  {
    backdrop: '#EFE9FA',
    shade: '#CAC1EA',
    basket: '#633FC6',
    rim: '#924FAC',
    frame: '#411D4F',
    missing: '#9C84DC',
    spark: '#FFC72C',
  },
  `<path d="${glass}"/><path d="${bottle}"/>`,
);

/** A bag with a question mark, for searches without results. It has one colour, for coloured backgrounds. */
export const emptyBag: Art = {
  grid: [75, 75],
  markup:
    '<g fill="none" stroke="currentColor" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round">' +
    '<path d="M18 24H57a4 4 0 0 1 4 3.7L63.7 62a6 6 0 0 1-6 6.5H17.3a6 6 0 0 1-6-6.5L14 27.7A4 4 0 0 1 18 24Z"/>' +
    '<path d="M26.5 32V18a11 11 0 0 1 22 0V32M37.5 39.5V50.5M37.5 58.5V58.6"/></g>',
};

/** A carrier bag with the chain's leaves. */
export const carrierBag: Art = {
  grid: [133, 153],
  markup:
    '<circle cx="66.5" cy="86.5" r="66.5" fill="#8DC63F" fill-opacity=".3"/>' +
    '<path d="M34 10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4V24c0 9 7 15 16.5 15S83 33 83 24V10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4V34c0 8 3 13 5.5 20c3 8.5 4.5 17 4.5 27V135a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8V81c0-10 1.5-18.5 4.5-27C31 47 34 42 34 34Z" fill="#fff" stroke="#00652E" stroke-width="4" stroke-linejoin="round"/>' +
    '<path d="M42 16V37c0 10-5.5 15-7 27M91 16V37c0 10 5.5 15 7 27M36 133.5H97" fill="none" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" opacity=".35"/>' +
    at(40, 120, sprout('#12592E', '#00652E'), 0.62),
};

const outline = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';

/** A phone reads the bar code of a carton of milk. */
export const scanProduct: Art = {
  grid: [150, 150],
  markup:
    '<circle cx="75" cy="75" r="70" opacity=".07"/>' +
    `<g ${outline} stroke-width="3.5"><path d="M36 52L46 32H80L90 52V120a5 5 0 0 1-5 5H41a5 5 0 0 1-5-5Z" fill="#fff"/>` +
    '<path d="M36 52H90M46 32V24a2 2 0 0 1 2-2H78a2 2 0 0 1 2 2V32M80 32L73 52V125"/></g>' +
    `<g ${outline} stroke-width="3.5"><rect x="60" y="48" width="62" height="82" rx="9" fill="#fff"/><path d="M86 121.5h10"/></g>` +
    `<path d="M75 68V100M82 68V100M87 68V100M95 68V100M100 68V100M107 68V100" ${outline} stroke-width="3" stroke-linecap="butt"/>` +
    `<path d="M68 64V60a3 3 0 0 1 3-3H75M107 57H111a3 3 0 0 1 3 3V64M68 104v4a3 3 0 0 0 3 3H75M107 111H111a3 3 0 0 0 3-3V104" ${outline} stroke-width="2.5"/>` +
    '<path d="M53 84H129" stroke="#F0283C" stroke-width="3.5" stroke-linecap="round"/>',
};

const card =
  '<rect x="10" y="14" width="60" height="40" rx="5" fill="#fff"/><rect x="10" y="14" width="60" height="40" rx="5" fill="currentColor" fill-opacity=".12"/>';
const hand =
  '<path d="M47 78V71.5C47 66 41 57 38.5 50.5C36.8 46 43.3 43 46 47L53.5 57H64a7 7 0 0 1 7 7V66.5C71 71.5 68.5 73.5 68.5 78" fill="#fff"/>';

/** A hand holds up the document: its front, with the photo. */
export const documentFront: Art = {
  grid: [80, 80],
  markup:
    `<g ${outline} stroke-width="2.5">${card}<rect x="17" y="21" width="17" height="21" rx="2.5" fill="#fff"/>` +
    '<circle cx="25.5" cy="28.5" r="3.3"/><path d="M19.5 41.5c0-4 2.5-6.3 6-6.3s6 2.3 6 6.3M41 23H63M41 30H45"/>' +
    `<path d="M17 48H34"/>${hand}</g>`,
};

/** The document's back, with its texts and finger print. */
export const documentBack: Art = {
  grid: [80, 80],
  markup:
    `<g ${outline} stroke-width="2.5">${card}<path d="M17 22H41M17 29H37M17 36H41M17 46H30"/>` +
    `<path d="M50 37V30.5a7 7 0 0 1 14 0V37M54.7 38V31a2.3 2.3 0 0 1 4.6 0V40"/>${hand}</g>`,
};

/** A person holds the document beside the face. */
export const documentSelfie: Art = {
  grid: [80, 80],
  markup:
    `<g ${outline} stroke-width="2.5"><circle cx="31" cy="24" r="13.5" fill="currentColor" fill-opacity=".12"/>` +
    '<path d="M6 74V66C6 54 14 47 25 47H37c6 0 10.5 2 14 5.5" fill="none"/><path d="M26 27.5a6 6 0 0 0 10 0M26.5 21.5v.1M35.5 21.5v.1"/>' +
    '<rect x="41" y="45" width="33" height="23" rx="3.5" fill="#fff"/><rect x="46" y="50.5" width="8.5" height="10.5" rx="1.5" fill="currentColor" fill-opacity=".25"/>' +
    '<path d="M60 52H68.5M60 58H66"/><path d="M46 76V66.5a3.75 3.75 0 0 1 7.5 0V69H61a4 4 0 0 1 4 4V76" fill="#fff"/></g>',
};
