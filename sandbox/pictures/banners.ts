import type { Brand } from '../data/brands.ts';
import { drawGood, type GoodName } from './goods.ts';
import { frame, word } from './shapes.ts';

interface Banner {
  /** Two short lines. */
  readonly title: readonly [string, string];
  readonly text: string;
  readonly goods: readonly GoodName[];
  /** Which of the brand's grounds it stands on. */
  readonly ground?: 'main' | 'second' | 'dark';
  /** In points; 360 by 180 when absent, as the carousels show them. */
  readonly size?: readonly [width: number, height: number];
}

const grounds = {
  ru: { main: ['#409A3C', '#5DB548'], second: ['#008A74', '#00BEA0'], dark: ['#00502A', '#00703A'] },
  ke: { main: ['#D20041', '#EC2C62'], second: ['#00598F', '#0079C2'], dark: ['#7C0027', '#A10035'] },
} as const;

/** What the brand advertises. A feature that needs another banner adds an entry. */
export const banners = {
  adega: {
    title: ['Adega em', 'festa'],
    text: 'Até 40% em vinhos',
    goods: ['vinho-branco', 'vinho-tinto'],
    ground: 'dark',
  },
  'anuncio-cafe': {
    title: ['Café da serra,', 'torra média'],
    text: 'Prove hoje',
    goods: ['cafe', 'chocolate'],
    ground: 'second',
    size: [320, 100],
  },
  'anuncio-limpeza': {
    title: ['Lava e', 'perfuma'],
    text: 'Leve 2 e ganhe 1',
    goods: ['detergente', 'sabao'],
    size: [320, 100],
  },
  'anuncio-vinho': {
    title: ['Malbec da', 'nova safra'],
    text: 'Conheça',
    goods: ['vinho-tinto', 'queijo'],
    ground: 'dark',
    size: [320, 100],
  },
  'aviso-feira': {
    title: ['Feira fresca', 'todo dia'],
    text: 'Direto do produtor',
    goods: ['alface', 'laranja', 'tomate'],
    size: [326, 586],
  },
  'cafe-da-manha': { title: ['Bom dia com', 'desconto'], text: 'Café, pão e geleia', goods: ['pao', 'geleia', 'cafe'] },
  churrasco: {
    title: ['Hoje tem', 'churrasco'],
    text: 'Carnes e bebidas',
    goods: ['carne', 'refrigerante', 'cerveja'],
    ground: 'dark',
  },
  despensa: {
    title: ['Despensa', 'cheia'],
    text: 'Leve 3, pague 2',
    goods: ['feijao', 'macarrao', 'arroz'],
    ground: 'second',
  },
  'evento-churrasco': {
    title: ['Semana do', 'churrasco'],
    text: 'Carnes e bebidas',
    goods: ['carne', 'refrigerante', 'cerveja'],
    ground: 'dark',
    size: [350, 625],
  },
  feira: { title: ['Feira fresca', 'todo dia'], text: 'Direto do produtor', goods: ['alface', 'laranja', 'tomate'] },
  limpeza: {
    title: ['Casa limpa,', 'bolso cheio'],
    text: 'Até 30% de desconto',
    goods: ['sabao', 'detergente'],
    ground: 'second',
  },
  'ofertas-da-semana': {
    title: ['Ofertas da', 'semana'],
    text: 'Só até quinta-feira',
    goods: ['queijo', 'leite', 'maca'],
  },
} as const satisfies Record<string, Banner>;

export type BannerName = keyof typeof banners;

export function drawBanner(name: BannerName, brand: Brand) {
  const { title, text, goods, ground = 'main', size: [width, height] = [360, 180] }: Banner = banners[name];
  const [dark, light] = grounds[brand][ground];
  const isTall = height > width;
  // The goods share the right side, the text keeps the left; on a tall banner they stand below it.
  const side = isTall
    ? (width * 0.9) / (1 + 0.5 * (goods.length - 1))
    : Math.min(height * 0.8, (width * 0.57) / (1 + 0.5 * (goods.length - 1)));
  const step = side * 0.5 + (goods.length === 2 && !isTall ? side * 0.08 : 0);
  const left = isTall ? width * 0.05 : width - side - step * (goods.length - 1) - height * 0.02;
  const floor = height * (isTall ? 0.78 : 0.92);
  const [x, y] = isTall ? [width / 2, floor - side * 0.45] : [width - height * 0.55, height * 0.6];
  const [outer, inner] = isTall ? [width * 0.62, width * 0.46] : [height * 0.78, height * 0.56];

  const titleSize = isTall ? width * 0.115 : 22;
  const titleTop = height * (isTall ? 0.16 : 0.36);
  const line = (content: string, lineTop: number) =>
    `<text x="20" y="${lineTop}" font-size="${titleSize}" font-weight="800" fill="#fff" font-family="Montserrat, Roboto, Arial, sans-serif">${content}</text>`;
  const chipWidth = Math.min(text.length * 6.6 + 18, width * (isTall ? 0.8 : 0.44));
  const chipTop = isTall ? titleTop + titleSize * 1.6 : height * 0.68;

  return frame(
    `<rect width="${width}" height="${height}" fill="${dark}"/>
    <circle cx="${x}" cy="${y}" r="${outer}" fill="${light}"/>
    <circle cx="${x}" cy="${y}" r="${inner}" fill="#fff" opacity=".16"/>
    ${goods
      .map(
        (good, i) =>
          `<svg x="${left + i * step}" y="${floor - side}" width="${side}" height="${side}" viewBox="0 0 200 200">${drawGood(good)}</svg>`,
      )
      .join('')}
    ${line(title[0], titleTop)}${line(title[1], titleTop + titleSize * 1.14)}
    <rect x="18" y="${chipTop}" width="${chipWidth}" height="24" rx="12" fill="#fff"/>
    ${word(text, 18 + chipWidth / 2, chipTop + 12, chipWidth - 18, dark, 11)}`,
    width,
    height,
  );
}
