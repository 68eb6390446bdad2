/*
 * Draws the small map and rating pictures: store pins, a zoom gesture and stars. Both pins share
 * one outline and one placement of the brand's sign, while the stars share one path and are built
 * once on import. The brand key picks only the sign; the palette comes in separately, so the
 * caller must pass the two that belong together.
 */
import type { Colors } from './colors.ts';
import { petals, sprout } from './logos.ts';
import { at, type Drawing } from './svg.ts';

/**
 * Symmetrical about x 40, the middle of both 80 wide pins, with its tip at y 98. The round head is
 * centred on 40, 38, where the white circle and the signs are placed too, so move them together.
 */
const pin = 'M40 98C33 98 6 66 6 38A34 34 0 0 1 74 38C74 66 47 98 40 98Z';
/**
 * `whiteMarker` enlarges these by 1.17 and shifts them by -7, which takes the head's centre from
 * 40, 38 to about 39.8, 37.5, so the sign grows almost in place. There both colours are black,
 * since black in a mask cuts the shape out.
 */
const signs = {
  ru: (left: string, right: string) => at(23.5, 54.5, sprout(left, right), 0.38),
  ke: (left: string, right: string) => at(22.5, 54, petals(left, right, left), 0.37),
};

/** A store on the map: the marker's tip is the centre of its lower edge. */
export const marker = (brand: 'ru' | 'ke', c: Colors): Drawing => ({
  width: 80,
  height: 104,
  body: `
<defs><linearGradient id="pin" x1="0" y1="0" x2=".8" y2="1"><stop stop-color="${c.light}"/><stop offset=".7" stop-color="${c.main}"/><stop offset="1" stop-color="${c.dark}"/></linearGradient></defs>
<ellipse cx="40" cy="98" rx="11" ry="4.500" opacity=".2"/>
<path d="${pin}" fill="url(#pin)" stroke="#fff" stroke-width="3"/>
<circle cx="40" cy="38" r="24" fill="#fff"/>${signs[brand](c.main, brand === 'ru' ? c.light : c.sun)}`,
});

/** A white pin with the sign cut out, for coloured headers. */
export const whiteMarker = (brand: 'ru' | 'ke'): Drawing => ({
  width: 80,
  height: 100,
  body: `<mask id="sign"><rect width="80" height="100" fill="#fff"/>${at(-7, -7, signs[brand]('#000', '#000'), 1.17)}</mask>
<path d="${pin}" fill="#fff" mask="url(#sign)"/>`,
});

/** A hand that spreads finger and thumb. */
export function zoomGesture(c: Colors): Drawing {
  const hand =
    '<path d="M84 84L74 62L58 38M80 94L58 86L38 82"/><path d="M88 76L84 62M99 80L96 69"/><path d="M94 92L112 118" class="palm"/>';
  // Strokes the same lines at a chosen thickness, with the palm's own width overriding the
  // group's. The darker call comes first and is 6 wider, so 3 units show on each side as an
  // outline.
  const skin = (color: string, finger: number, palm: number) =>
    `<g fill="none" stroke="${color}" stroke-width="${finger}" stroke-linecap="round" stroke-linejoin="round">${hand.replace('class="palm"', `stroke-width="${palm}"`)}</g>`;
  return {
    width: 120,
    height: 120,
    body: `
<clipPath id="disc"><circle cx="60" cy="60" r="58"/></clipPath>
<circle cx="60" cy="60" r="58" fill="${c.backdrop}"/>
<g clip-path="url(#disc)">${skin('#B9683A', 20, 42)}${skin('#F6BE95', 14, 36)}</g>
<g fill="none" stroke="${c.main}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">
  <path d="M47 23C31 27 20 42 20 63M36 16L48 22.500L42 34.500M10 54L20 64.500L30 54"/></g>`,
  };
}

const star =
  'M60 14C63 14 65 16 66 18L76 40C77 42 78 43 81 43.500L104 46C110 47 112 53 108 57L91 73C89 75 88.500 76 89 79L94 102C95 108 90 111 85 108.500L64 97C61 95.500 59 95.500 56 97L35 108.500C30 111 25 108 26 102L31 79C31.500 76 31 75 29 73L12 57C8 53 10 47 16 46L39 43.500C42 43 43 42 44 40L54 18C55 16 57 14 60 14Z';
/**
 * The tag is left open so that each user can add its stroke colour and close it with "/>".
 */
const check =
  '<path d="M43 66L55 78L79 54" fill="none" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"';

function starOf(from: string, to: string, mark = ''): Drawing {
  const paint = `<linearGradient id="star" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
  // The mark comes last so that it is painted over the star.
  return { width: 120, height: 120, body: `<defs>${paint}</defs><path d="${star}" fill="url(#star)"/>${mark}` };
}

export const stars = {
  star: starOf('#FFDE59', '#FFAE12'),
  disabled: starOf('#E2E2E5', '#C3C3C8'),
  checked: {
    width: 120,
    height: 120,
    body: `<path d="${star}" fill="#FFF6D6" stroke="#FFB91F" stroke-width="7"/>${check} stroke="#F29D13"/>`,
  },
  checkedFilled: starOf('#FFDE59', '#FFAE12', `${check} stroke="#fff"/>`),
};
