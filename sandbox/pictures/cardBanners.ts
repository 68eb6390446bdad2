import type { Brand } from '../data/brands.ts';
import { letters, textWidth } from './lettering.ts';
import { frame } from './shapes.ts';

const looks = {
  ru: {
    name: 'ruvena',
    ground: ['#00502A', '#00743C'],
    sun: '#FFC609',
    plastic: ['#00401F', '#4FAE45'],
    sign: '<path d="M38-1.500C13-6.500 0-25.500 2-53.500C26-51.500 40-32.500 38-1.500ZM43-1.500C38-41.500 51-71.500 85-81.500C90-39.500 74-9.500 43-1.500Z"/>',
    title: 'montserrat',
    text: 'montserratBold',
    largest: 21,
    discount: '+20% OFF em vinhos',
  },
  ke: {
    name: 'kelmar',
    ground: ['#7C0027', '#A50037'],
    sun: '#FFB92C',
    plastic: ['#6E0022', '#EE3B6B'],
    sign: '<g transform="skewX(-10)"><rect y="-84" width="22" height="84" rx="8"/><path d="M30.500-44C31.500-70 50-82.500 78-82.500C79-56 59.500-41 30.500-44ZM30.500-37C61.500-40 83-27 84-1.500C53-1.500 32-12 30.500-37Z"/></g>',
    title: 'roboto',
    text: 'robotoBold',
    largest: 24,
    discount: '+10% OFF em Lumbra',
  },
} as const;

const chip =
  '<rect width="42" height="32" rx="6" fill="#F3D68A"/><path d="M0 11H14V21H0M42 11H28V21H42M14 11Q14 4 21 4T28 11V21Q28 28 21 28T14 21Z" fill="none" stroke="#B98A2E" stroke-width="1.600"/>';

function card(brand: Brand, plastic: readonly [string, string], ink: string, id: string) {
  const { name, sign, title } = looks[brand];
  return `<defs><linearGradient id="${id}" x1="0" y1="1" x2="1" y2="0"><stop stop-color="${plastic[0]}"/><stop offset="1" stop-color="${plastic[1]}"/></linearGradient>
    <clipPath id="${id}Edge"><rect width="320" height="202" rx="15"/></clipPath></defs>
  <g clip-path="url(#${id}Edge)"><rect width="320" height="202" fill="url(#${id})"/><g fill="#fff" opacity=".13" transform="translate(176 214) scale(2.500)">${sign}</g></g>
  <g fill="${ink}" transform="translate(24 50) scale(.3)">${sign}</g>${letters(name, 56, 49, 30, ink, title)}<g transform="translate(24 84)">${chip}</g>`;
}

const titles = {
  'pre-approved': () => ['Seu cartão', 'pré-aprovado'],
  'first-purchase': (brand: Brand) => ['Estreie seu', `Cartão ${brand === 'ru' ? 'Ruvena' : 'Kelmar'}`],
} as const;

/**
 * Draws the card campaign's banner for the home (2:1), or for cart and checkout (5:2). Only the home's can be pressed.
 */
export function drawCardBanner(journey: keyof typeof titles, isHome: boolean, brand: Brand) {
  const { ground, sun, plastic, title, text, largest, discount } = looks[brand];
  const [width, height] = [358, isHome ? 179 : 143];
  const size = isHome ? largest : 19;
  const top = isHome ? 44 : 34;
  const below = top + size * 2.32;
  const offer = journey === 'pre-approved' && isHome ? 'Peça o seu' : discount;
  const pill = textWidth(offer, 12, text) + 24;
  const scale = isHome ? 0.52 : 0.47;
  return frame(
    `<rect width="${width}" height="${height}" fill="${ground[0]}"/>
    <g transform="translate(266 ${height * 0.62})"><circle r="${height * 0.86}" fill="${ground[1]}"/><circle r="${height * 0.58}" fill="#fff" opacity=".14"/></g>
    ${titles[journey](brand)
      .map((line, i) => letters(line, 16, top + size * 1.16 * i, size, '#fff', title))
      .join('')}
    <rect x="16" y="${below - 10}" width="${pill}" height="26" rx="13" fill="${sun}"/>${letters(offer, 16 + pill / 2, below + 7.3, 12, '#242030', text, true)}
    ${letters(journey === 'pre-approved' ? 'Sujeito a aprovação' : 'Na primeira compra', 16, height - 16, 10.5, '#fff', text)}
    <g transform="translate(${356 - 340 * scale} ${height - 220 * scale - (isHome ? 30 : 18)}) scale(${scale})">
      <ellipse cx="186" cy="206" rx="130" ry="9" opacity=".18"/>
      <g transform="translate(30 34) rotate(-9 118 74) scale(.74)">${card(brand, ['#B07C1E', '#F9E7AE'], '#3A2703', 'gold')}</g>
      <g transform="translate(66 40) rotate(4 124 78) scale(.78)"><rect x="-4" y="3" width="328" height="206" rx="18" opacity=".14"/>${card(brand, plastic, '#fff', 'plastic')}</g>
    </g>`,
    width,
    height,
  );
}
