import { logoGreens } from './colors.ts';
import { petals, sprout } from './logos.ts';
import { at, type Drawing } from './svg.ts';

const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const signs = {
  ru: { body: at(-43.5, 41, sprout('#fff', '#CDF59A')), ground: '#2F8638', tiers: ['#3A9239', '#47A13F', '#55AE47'] },
  ke: {
    body: at(-47, 42, petals('#fff', '#FFD23F', '#fff')),
    ground: '#C0003B',
    tiers: ['#D20041', '#DE1550', '#E82B62'],
  },
};

/** The brand's sign for a background in its colour, with a margin that phones may crop. */
export const signOnly = (brand: 'ru' | 'ke'): Drawing => ({
  width: 1024,
  height: 1024,
  body: at(512, 512, signs[brand].body, 5.2),
});

/** Launcher icon. Phones round its corners themselves; it has no gradients, since they make PNGs large. */
export function appIcon(brand: 'ru' | 'ke'): Drawing {
  const { body, ground, tiers } = signs[brand];
  const disc = (fill: string, index: number) => `<circle cx="150" cy="90" r="${1010 - index * 280}" fill="${fill}"/>`;
  return {
    width: 1024,
    height: 1024,
    body: `<rect width="1024" height="1024" fill="${ground}"/>${tiers.map(disc).join('')}${at(512, 512, body, 7)}`,
  };
}

const discs = { ru: gradient('disc', '#5DB54A', '#00652E'), ke: gradient('disc', '#E82B62', '#A80033') };

/** The brand's sign on a disc in its colour. In "ru" it is also the group's icon. */
export const badge = (brand: 'ru' | 'ke'): Drawing => ({
  width: 96,
  height: 96,
  body:
    `<defs>${discs[brand]}</defs><circle cx="48" cy="48" r="48" fill="url(#disc)"/>` +
    at(48, 48, signs[brand].body, 0.64),
});

/** The sign with a plain margin, for the centre of a QR code. */
export const qrCodeSign = (): Drawing => ({
  width: 96,
  height: 96,
  body:
    '<rect width="96" height="96" rx="22" fill="#fff"/>' +
    at(48 - 0.72 * 43.5, 48 + 0.72 * 41, sprout(logoGreens.letters, logoGreens.leaf), 0.72),
});
