// Pictures that fill a part of a screen: an empty cart, a product to scan, a document to hold.
import type { Art } from '../../src/platform/vector/drawing.tsx';
import type { Colors } from '../pictures/colors.ts';
import { sprout } from '../pictures/logos.ts';
import { at } from '../pictures/svg.ts';

/** The shopping bag waits in an empty cart. */
export const bagInCart = (c: Colors): Art => ({
  grid: [312, 312],
  markup:
    `<defs><linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient></defs>` +
    `<path d="M24 152C18 80 80 16 160 14C246 12 304 76 300 154C296 242 240 290 156 290C76 290 30 230 24 152Z" fill="${c.backdrop}"/>` +
    `<ellipse cx="166" cy="292" rx="104" ry="11" fill="${c.shade}"/>` +
    `<path d="M62 52v18M53 61h18M262 66v14M255 73h14" stroke="${c.sun}" stroke-width="6.5" stroke-linecap="round"/>` +
    '<g transform="translate(14 -44)">' +
    `<path d="M228 116L246 128L250 256L224 278Z" fill="${c.dark}"/>` +
    '<path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L232 278H82Z" fill="url(#bag)"/>' +
    `<path d="M90 122Q157 134 226 122" stroke="${c.dark}" stroke-width="4" stroke-linecap="round" fill="none" opacity=".25"/>` +
    '<g fill="#2A1B12"><ellipse cx="124" cy="176" rx="11" ry="12.5"/><ellipse cx="190" cy="176" rx="11" ry="12.5"/></g>' +
    '<g fill="#fff"><circle cx="127.5" cy="170.5" r="4.6"/><circle cx="193.5" cy="170.5" r="4.6"/></g>' +
    '<path d="M141 194Q157 214 173 194Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="6" stroke-linejoin="round"/>' +
    '<g fill="#fff" opacity=".32"><ellipse cx="103" cy="198" rx="12" ry="8"/><ellipse cx="211" cy="198" rx="12" ry="8"/></g></g>' +
    '<path d="M68 182H276L258 246H88Z" fill="#fff" opacity=".92"/>' +
    `<path d="M24 122H42Q50 122 52 130L68 182H276L260 240Q258 248 250 248H98Q90 248 88 240L68 182M92 248L100 266H250" fill="none" stroke="${c.second}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>` +
    `<path d="M112 200l5 32M146 200l2 32M180 200v32M212 200l-3 32M244 200l-6 32" stroke="${c.second}" stroke-width="6" stroke-linecap="round" opacity=".45"/>` +
    `<g fill="${c.secondDark}"><circle cx="118" cy="282" r="14"/><circle cx="232" cy="282" r="14"/></g><g fill="#fff"><circle cx="118" cy="282" r="5"/><circle cx="232" cy="282" r="5"/></g>` +
    `<g fill="${c.light}" stroke="${c.main}" stroke-width="4"><ellipse cx="106" cy="180" rx="15" ry="12"/><ellipse cx="240" cy="180" rx="15" ry="12"/></g>`,
});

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

/**
 * Attributes to insert into an opening tag, shared by the phone and the documents. The stroke
 * width is left out, because the pictures use different ones: 3.5 for the phone on its grid of
 * 150, 2.5 for a document on its grid of 80. Shapes inside a group with these attributes inherit
 * an empty fill, so a part that has to hide what lies behind it must set its own, as the carton
 * does with white. This and the two pieces below must stay above the pictures that use them: those
 * strings are built while the module loads, and reading a constant before its declaration throws.
 */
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

/**
 * Two equal rectangles, since the tint alone would let the background show through. The white one
 * covers what is behind the document, and the second lays 12% of the icon's colour over it: with
 * black, each channel becomes 255 × 0.88, about 224. Only the fill is made transparent, so the
 * border inherited from the group keeps its full strength. The document spans x 10 to 70 and y 14
 * to 54, and the texts, photo and finger print drawn on it have to stay inside that. The picture
 * with the face has a smaller document of its own, so changes here affect the front and the back
 * only.
 */
const card =
  '<rect x="10" y="14" width="60" height="40" rx="5" fill="#fff"/><rect x="10" y="14" width="60" height="40" rx="5" fill="currentColor" fill-opacity=".12"/>';
/**
 * Must be the last item of its group: the white fill hides the document's lower edge at y 54,
 * where the finger lies over it, and anything painted later would cross the hand. The path is left
 * open on purpose of its shape: a fill closes by itself, but a stroke doesn't, so no line is drawn
 * across the wrist at y 78. With the stroke of 2.5 the ends reach y 79.25, just inside the grid of
 * 80. The finger begins near x 38, so the lowest text lines, which end at x 34 and x 30, stay
 * clear of it.
 */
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
