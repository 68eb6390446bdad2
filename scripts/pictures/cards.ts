import { body, defs, food, happy, legs } from './bag.ts';
import { cardWords } from './cardWords.ts';
import { type Colors, colors } from './colors.ts';
import { kelmar, petals, ruvena, sprout } from './logos.ts';
import { at, type Drawing } from './svg.ts';

type Brand = 'ru' | 'ke';
type Variant = 'Internacional' | 'Gold' | 'Platinum';

interface Look {
  /** Gradient stops from the lower left to the upper right. */
  plastic: readonly [string, string, string];
  ink: string;
  sign: string;
}

const greens: Look = { plastic: ['#00401F', '#00713A', '#4FAE45'], ink: '#fff', sign: '#ABE063' };
const reds: Look = { plastic: ['#6E0022', '#B80039', '#EE3B6B'], ink: '#fff', sign: '#FFB92C' };
const gold: Look = { plastic: ['#B07C1E', '#E3B650', '#F9E7AE'], ink: '#3A2703', sign: '#7A5310' };
const platinum: Look = { plastic: ['#20262E', '#4C5763', '#A9B4C0'], ink: '#fff', sign: '#DCE5EC' };

const chip = `<rect width="42" height="32" rx="6" fill="#F3D68A"/><path d="M0 11H14V21H0M42 11H28V21H42M14 11Q14 4 21 4T28 11V21Q28 28 21 28T14 21ZM21 0V4M21 28V32" fill="none" stroke="#B98A2E" stroke-width="1.6"/>`;
const waves = (ink: string) =>
  `<path d="M0 5q5 6 0 12M6 1q8 10 0 20M12-3q11 14 0 28" fill="none" stroke="${ink}" stroke-width="2.6" stroke-linecap="round" opacity=".75"/>`;
const word = (name: keyof typeof cardWords, x: number, y: number, size: number, ink: string) =>
  at(x, y, `<path d="${cardWords[name].d}" fill="${ink}"/>`, size / 100);
const endingAt = (name: keyof typeof cardWords, x: number, y: number, size: number, ink: string) =>
  word(name, x - (cardWords[name].width * size) / 100, y, size, ink);

/** A card without its network's logo, which the customer chooses beside it. Platinum looks the same in both brands. */
function face(brand: Brand | undefined, variant: Variant | undefined, id: string) {
  const look = variant === 'Gold' ? gold : variant === 'Platinum' ? platinum : brand === 'ke' ? reds : greens;
  const { ink, sign } = look;
  const logo =
    brand === 'ru' ? ruvena({ letters: ink, leaf: sign, dot: sign }) : kelmar({ letters: ink, sun: sign, sea: ink });
  const mark =
    brand === 'ru'
      ? at(176, 214, sprout('#fff', '#fff'), 2.5)
      : brand === 'ke'
        ? at(170, 222, petals('#fff', '#fff', '#fff'), 2.5)
        : '<circle cx="292" cy="186" r="150" fill="#fff"/><circle cx="292" cy="186" r="96" fill="#fff"/>';
  return `<defs><linearGradient id="${id}" x1="0" y1="1" x2="1" y2="0"><stop stop-color="${look.plastic[0]}"/><stop offset=".5" stop-color="${look.plastic[1]}"/><stop offset="1" stop-color="${look.plastic[2]}"/></linearGradient>
    <clipPath id="${id}Edge"><rect width="320" height="202" rx="15"/></clipPath></defs>
  <g clip-path="url(#${id}Edge)"><rect width="320" height="202" fill="url(#${id})"/><g opacity=".13">${mark}</g></g>
  <rect x=".75" y=".75" width="318.500" height="200.500" rx="14.250" fill="none" stroke="#fff" stroke-width="1.500" opacity=".28"/>
  ${brand ? at(24, 24, logo.body, 25 / logo.height) : word('Vezi', 24, 46, 27, ink)}
  ${brand ? endingAt('Vezi', 296, 46, 25, ink) : ''}
  ${at(24, 84, chip)}${at(80, 89, waves(ink))}
  ${variant ? word(variant, 24, 176, 17, ink) : ''}`;
}

const softly =
  '<defs><radialGradient id="soft"><stop stop-opacity=".3"/><stop offset=".6" stop-opacity=".16"/><stop offset="1" stop-opacity="0"/></radialGradient></defs>';
const shadow = `${softly}<ellipse cx="160" cy="207" rx="156" ry="12" fill="url(#soft)"/>`;

/** NUR_CARD_INTERNATIONAL, NUR_CARD_GOLD, NUR_CARD_PLATINUM, and NUR_CARD_NO_VARIANT without a variant. */
export const card = (brand?: Brand, variant?: Variant): Drawing => ({
  width: 320,
  height: 220,
  body: shadow + face(brand, variant, 'plastic'),
});

/** NUR_CARD_LOGIN: two cards of the brand, one behind the other. */
export const cardFan = (brand: Brand): Drawing => ({
  width: 340,
  height: 220,
  body: `${softly}<ellipse cx="186" cy="206" rx="146" ry="13" fill="url(#soft)"/>
    <g transform="translate(30 34) rotate(-9 118 74) scale(.74)">${face(brand, 'Gold', 'back')}</g>
    <g transform="translate(66 40) rotate(4 124 78) scale(.78)"><rect x="-4" y="3" width="328" height="206" rx="18" opacity=".14"/>${face(brand, 'Internacional', 'front')}</g>`,
});

/**
 * OPEN_BANKING_PRE_LOGIN_BANNER: the bag shows its card at the bank's door. The background reaches all edges except the
 * upper one.
 */
export function bankDoor(brand: Brand): Drawing {
  const c: Colors = colors[brand];
  return {
    width: 320,
    height: 270,
    body: `${defs(c)}<defs><linearGradient id="wall" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#E6ECF2"/></linearGradient></defs>
<path d="M0 118C34 60 104 26 176 28C244 30 292 62 320 108V270H0Z" fill="${c.backdrop}"/>
<path d="M0 240Q160 218 320 240V270H0Z" fill="${c.shade}"/>
<path d="M40 66v14M33 73h14M284 42v12M278 48h12" stroke="${c.sun}" stroke-width="5" stroke-linecap="round"/><circle cx="72" cy="42" r="4" fill="${c.second}"/><circle cx="132" cy="14" r="3.500" fill="${c.light}"/>
<g transform="translate(164 62)">
  <path d="M0 40L66 2Q70 0 74 2L140 40V50H0Z" fill="${c.second}"/><circle cx="70" cy="30" r="9" fill="#fff"/>
  <rect x="4" y="50" width="132" height="10" fill="${c.secondDark}"/>
  <rect x="10" y="60" width="120" height="112" fill="url(#wall)"/>
  <g fill="#fff" stroke="#CBD6E0" stroke-width="1.500"><rect x="16" y="60" width="15" height="112"/><rect x="109" y="60" width="15" height="112"/></g>
  <path d="M44 172V98Q44 74 70 74T96 98V172Z" fill="${c.secondDark}"/><path d="M50 172V99Q50 80 70 80T90 99V172Z" fill="${c.second}"/>
  <path d="M70 100L85 105V117C85 128 78 135 70 138C62 135 55 128 55 117V105Z" fill="#fff"/><path d="M63 118l5 5 9-10" fill="none" stroke="${c.secondDark}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M-4 172H144V180H-4Z" fill="#CBD6E0"/><path d="M-12 180H152V189H-12Z" fill="#B4C2CF"/>
</g>
<ellipse cx="82" cy="252" rx="62" ry="7" fill="${c.dark}" opacity=".18"/>
<g transform="translate(-14 74) scale(.6)">
  ${food}${legs(c)}
  <path d="M236 200C262 196 276 180 280 160" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  ${body(c)}
  <path d="M90 204C62 204 48 222 50 246" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/><circle cx="50" cy="250" r="13" fill="${c.light}"/>
  ${happy}
  <g transform="translate(236 84) rotate(10) scale(.34)">${face(brand, 'Gold', 'held')}</g>
  <circle cx="281" cy="152" r="14" fill="${c.light}"/>
</g>`,
  };
}
