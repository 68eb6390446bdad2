import { round, type Shape, small } from './draw.ts';

/** Adds food in front of the cup for a combo. */
const served = (cup: string, inside?: string) =>
  inside ? `<g transform="translate(-14 2) scale(.86)">${cup}</g>${small(inside, 142, 136, 112)}` : cup;

/** Drinks of the coffee counter, and its paper bag. */
export const cups = {
  /** A cup on a saucer. Colours: cup, coffee. */
  cup: (color, _text, second, inside = '') =>
    served(
      `<path d="M72 44c-10-12 8-18 0-30M100 40c-10-12 8-18 0-30M128 44c-10-12 8-18 0-30" stroke="#B9A48F" stroke-width="6" stroke-linecap="round" fill="none" opacity=".5"/>
    <ellipse cx="98" cy="174" rx="82" ry="12" fill="#DDE2E8"/><ellipse cx="98" cy="171" rx="82" ry="11" fill="#F4F6FA"/>
    <path d="M156 92c34-8 40 42-14 46" stroke="${color}" stroke-width="13" fill="none" stroke-linecap="round"/><path d="M157 98c26-4 28 32-10 34" stroke="#000" stroke-width="4" fill="none" stroke-linecap="round" opacity=".12"/>
    ${round('M34 76h128c0 56-24 94-52 96H86c-28-2-52-40-52-96z', color)}<ellipse cx="98" cy="76" rx="64" ry="17" fill="#F4F6FA"/><ellipse cx="98" cy="77" rx="56" ry="13" fill="#6B3E26"/>
    <ellipse cx="98" cy="77" rx="47" ry="10" fill="${second}"/><path d="M98 84c-22-6-16-13-8-13 5 0 8 3 8 3s3-3 8-3c8 0 14 7-8 13z" fill="#fff" opacity=".85"/>`,
      inside,
    ),
  /** A paper cup. Colours: paper, sleeve. */
  tumbler: (color, _text, second, inside = '') =>
    served(
      `${round('M50 50h100l-13 128c-1 6-5 8-10 8H73c-5 0-9-2-10-8z', color)}${round('M55 92h90l-5 50H60z', second)}
    <path d="M100 102c12 0 16 12 8 20-8 10-22 6-22-4 0-8 6-16 14-16zM104 104c-8 6 0 12-12 20" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round" opacity=".85"/>
    ${round('M44 38h112a5 5 0 0 1 5 5v7a5 5 0 0 1-5 5H44a5 5 0 0 1-5-5v-7a5 5 0 0 1 5-5z', '#F4F6FA')}${round('M58 22h84l6 16H52z', '#F4F6FA')}`,
      inside,
    ),
  /** A plastic carrier bag from the till. */
  carrier: (color, _text, second) => `
    ${round('M50 14c0-6 20-6 20 0v32c0 30 60 30 60 0V14c0-6 20-6 20 0v40c0 22 14 30 14 62v58a10 10 0 0 1-10 10H46a10 10 0 0 1-10-10v-58c0-32 14-40 14-62z', color)}
    <path d="M60 20v30c0 20-8 26-10 46M140 20v30c0 20 8 26 10 46" stroke="#000" stroke-width="3" fill="none" stroke-linecap="round" opacity=".12"/>
    <path d="M100 156c-34-16-24-44-10-44 7 0 10 6 10 6s3-6 10-6c14 0 24 28-10 44z" fill="${second}"/>`,
} as const satisfies Record<string, Shape>;
