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
  /** In points; 360 by 160 when absent. */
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
  const { title, text, goods, ground = 'main', size: [width, height] = [360, 160] }: Banner = banners[name];
  const [dark, light] = grounds[brand][ground];
  // The goods share the right side, the text keeps the left.
  const side = Math.min(height * 0.8, (width * 0.57) / (1 + 0.5 * (goods.length - 1)));
  const step = side * 0.5 + (goods.length === 2 ? side * 0.08 : 0);
  const left = width - side - step * (goods.length - 1) - height * 0.02;
  const line = (content: string, y: number, size: number, weight: number) =>
    `<text x="20" y="${y}" font-size="${size}" font-weight="${weight}" fill="#fff" font-family="Montserrat, Roboto, Arial, sans-serif">${content}</text>`;
  return frame(
    `<rect width="${width}" height="${height}" fill="${dark}"/>
    <circle cx="${width - height * 0.55}" cy="${height * 0.6}" r="${height * 0.78}" fill="${light}"/>
    <circle cx="${width - height * 0.55}" cy="${height * 0.6}" r="${height * 0.56}" fill="#fff" opacity=".16"/>
    ${goods
      .map(
        (good, i) =>
          `<svg x="${left + i * step}" y="${height * 0.92 - side}" width="${side}" height="${side}" viewBox="0 0 200 200">${drawGood(good)}</svg>`,
      )
      .join('')}
    ${line(title[0], height * 0.36, 22, 800)}${line(title[1], height * 0.36 + 25, 22, 800)}
    <rect x="18" y="${height * 0.68}" width="${Math.min(text.length * 6.6 + 18, width * 0.44)}" height="24" rx="12" fill="#fff"/>
    ${word(text, 18 + Math.min(text.length * 6.6 + 18, width * 0.44) / 2, height * 0.68 + 12, Math.min(text.length * 6.6, width * 0.44 - 18), dark, 11)}`,
    width,
    height,
  );
}
