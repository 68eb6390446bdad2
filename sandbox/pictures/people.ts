/*
 * Draws a portrait from four colours stored under a person's name. `drawPerson` looks up the
 * colours and fills them into one fixed face, so people differ only in colour. The result is a
 * fragment for a square of 200 by 200.
 */
import { round } from './draw.ts';

/** Colours of skin, hair, clothes and background. */
type Person = readonly [skin: string, hair: string, clothes: string, ground: string];

/** Specialists who recommend products. */
export const people = {
  'helena-prado': ['#D9A07A', '#3A2118', '#5B2A86', '#F3E6EE'],
} as const satisfies Record<string, Person>;

export type PersonName = keyof typeof people;

export function drawPerson(name: PersonName) {
  // All four colours are required by `Person`, so no defaults are needed here, unlike in
  // `drawGood`.
  const [skin, hair, clothes, ground] = people[name];
  // Hair is painted twice: once behind the shoulders and face, and again over the forehead as a
  // fringe. Clothes, neck and face come in between, and the features follow last.
  return `<path d="M0 0h200v200H0z" fill="${ground}"/><circle cx="152" cy="52" r="70" fill="#fff" opacity=".45"/>
    <path d="M52 96c-6-52 18-76 48-76s54 24 48 76c-2 22 8 34 4 52-6 22-98 22-104 0-4-18 6-30 4-52z" fill="${hair}"/>
    ${round('M20 200c2-34 30-48 56-52h48c26 4 54 18 56 52z', clothes)}
    <path d="M84 128h32v22c0 18-32 18-32 0z" fill="${skin}"/><path d="M84 136c8 8 24 8 32 0v8c-8 8-24 8-32 0z" fill="#000" opacity=".12"/>
    ${round('M64 84c0-30 14-44 36-44s36 14 36 44c0 34-18 56-36 56s-36-22-36-56z', skin)}
    <path d="M60 88c2-34 22-46 46-44 18 2 32 14 34 42-12-4-22-14-28-26-8 16-30 26-52 28z" fill="${hair}"/>
    <path d="M76 84c4-4 10-4 14 0M110 84c4-4 10-4 14 0" stroke="${hair}" stroke-width="3.500" stroke-linecap="round" fill="none"/><circle cx="83" cy="93" r="4" fill="#2B1A12"/><circle cx="117" cy="93" r="4" fill="#2B1A12"/>
    <path d="M100 96v10l-4 2" stroke="#000" stroke-width="2.500" stroke-linecap="round" fill="none" opacity=".25"/><path d="M86 116c8 10 20 10 28 0-8 3-20 3-28 0z" fill="#fff"/><path d="M86 116c8 10 20 10 28 0" stroke="#B5443A" stroke-width="3" stroke-linecap="round" fill="none"/>
    <circle cx="74" cy="108" r="7" fill="#E8788A" opacity=".3"/><circle cx="126" cy="108" r="7" fill="#E8788A" opacity=".3"/>
    <path d="M84 150l16 22 16-22" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" fill="none" opacity=".8"/>`;
}
