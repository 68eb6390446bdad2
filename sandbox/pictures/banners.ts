import type { Brand } from '../data/brands.ts';
import { drawGood, type GoodName } from './goods.ts';
import { letters, textWidth } from './lettering.ts';
import { frame } from './shapes.ts';

interface Banner {
  /** Two short lines; a story has one word. */
  readonly title: readonly string[];
  readonly text?: string;
  readonly goods: readonly GoodName[];
  /** Background colour of the brand. */
  readonly ground?: Ground;
  readonly form?: keyof typeof forms;
}

const wines = {
  grape: ['#411D4F', '#6B3A80'],
  red: ['#5B1226', '#8E1B3A'],
  green: ['#4F5A1E', '#74842C'],
} as const;
const grounds = {
  ru: {
    ...wines,
    main: ['#2F8A37', '#4FA945'],
    second: ['#007F6C', '#00A78E'],
    dark: ['#00502A', '#00743C'],
    sun: ['#FFC609', '#FFDB5C'],
  },
  ke: {
    ...wines,
    main: ['#C4003C', '#E3245A'],
    second: ['#005C96', '#0084D1'],
    dark: ['#7C0027', '#A50037'],
    sun: ['#FFB92C', '#FFD270'],
  },
} as const;
type Ground = keyof (typeof grounds)['ru'];

const faces = {
  ru: { title: 'montserrat', text: 'montserratBold', radius: 12 },
  ke: { title: 'roboto', text: 'robotoBold', radius: 8 },
} as const;

/** All banners. A feature that needs another one adds it here. */
export const banners = {
  adega: {
    title: ['Adega em', 'festa'],
    text: 'Até 40% em vinhos',
    goods: ['vinho-branco', 'vinho-tinto'],
    ground: 'grape',
  },
  'anuncio-cafe': {
    title: ['Café da serra,', 'torra média'],
    text: 'Prove hoje',
    goods: ['cafe', 'chocolate'],
    ground: 'second',
    form: 'ad',
  },
  'anuncio-limpeza': {
    title: ['Lava e', 'perfuma'],
    text: 'Leve 2 e ganhe 1',
    goods: ['detergente', 'sabao'],
    form: 'ad',
  },
  'anuncio-vinho': {
    title: ['Malbec da', 'nova safra'],
    text: 'Conheça',
    goods: ['vinho-tinto', 'queijo'],
    ground: 'dark',
    form: 'ad',
  },
  'aviso-feira': {
    title: ['Feira fresca', 'todo dia'],
    text: 'Direto do produtor',
    goods: ['alface', 'tomate', 'laranja'],
    form: 'poster',
  },
  brinde: {
    title: ['Um brinde', 'à amizade'],
    text: 'Espumantes nacionais',
    goods: ['espumante', 'espumante-rose'],
    ground: 'red',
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
  'destaque-adega': {
    title: ['Adega em', 'festa'],
    text: 'Até 40% em vinhos',
    goods: ['vinho-branco', 'vinho-tinto', 'queijo'],
    ground: 'dark',
    form: 'square',
  },
  'destaque-cafe': {
    title: ['Bom dia com', 'desconto'],
    text: 'Café, pão e geleia',
    goods: ['geleia', 'cafe', 'pao'],
    ground: 'second',
    form: 'square',
  },
  'destaque-limpeza': {
    title: ['Casa limpa,', 'bolso cheio'],
    text: 'Até 30% de desconto',
    goods: ['sabao', 'detergente', 'papel-higienico'],
    ground: 'sun',
    form: 'square',
  },
  'destaque-semana': {
    title: ['Ofertas da', 'semana'],
    text: 'Só até quinta-feira',
    goods: ['leite', 'queijo', 'maca'],
    form: 'square',
  },
  'evento-churrasco': {
    title: ['Semana do', 'churrasco'],
    text: 'Carnes e bebidas',
    goods: ['carne', 'refrigerante', 'cerveja'],
    ground: 'dark',
    form: 'poster',
  },
  'faixa-blog': {
    title: ['Descubra', 'no blog'],
    text: 'Harmonize bem',
    goods: ['queijo', 'vinho-tinto', 'uva-roxa'],
    ground: 'grape',
    form: 'band',
  },
  'faixa-churrasco': {
    title: ['Semana do', 'churrasco'],
    text: 'Carnes e bebidas',
    goods: ['refrigerante', 'carne'],
    ground: 'dark',
    form: 'strip',
  },
  'faixa-despensa': {
    title: ['Despensa', 'cheia'],
    text: 'Leve 3, pague 2',
    goods: ['feijao', 'arroz', 'macarrao'],
    ground: 'second',
    form: 'strip',
  },
  'faixa-eletro': {
    title: ['Eletro', 'em oferta'],
    text: 'TVs, fones e mais',
    goods: ['tv', 'fritadeira'],
    ground: 'dark',
    form: 'band',
  },
  'faixa-gelada': {
    title: ['Petiscos', 'para a gelada'],
    text: 'Escolha o seu',
    goods: ['batata-chips', 'cerveja-long-neck'],
    ground: 'second',
    form: 'wide',
  },
  'faixa-limpeza': {
    title: ['Casa limpa,', 'bolso cheio'],
    text: 'Até 30% de desconto',
    goods: ['sabao', 'detergente'],
    ground: 'sun',
    form: 'strip',
  },
  'faixa-pet': {
    title: ['Mimos para', 'o seu pet'],
    text: 'Rações e petiscos',
    goods: ['cachorro', 'petisco', 'gato'],
    ground: 'second',
    form: 'band',
  },
  'faixa-rotisserie': {
    title: ['Sobremesa', 'também tem'],
    text: 'Bolos e tortas',
    goods: ['torta-de-limao', 'bolo-de-chocolate'],
    ground: 'second',
    form: 'wide',
  },
  feira: { title: ['Feira fresca', 'todo dia'], text: 'Direto do produtor', goods: ['alface', 'laranja', 'tomate'] },
  festa: {
    title: ['Sua festa', 'sem fogão'],
    text: 'Por encomenda',
    goods: ['coxinha', 'empada'],
    ground: 'dark',
    form: 'slide',
  },
  'folheto-adega': {
    title: ['Vinhos para', 'o ano novo'],
    text: 'Páginas 8 e 9',
    goods: ['queijo', 'espumante', 'vinho-rose'],
    ground: 'dark',
  },
  'folheto-feira': {
    title: ['Feira com', 'preço baixo'],
    text: 'Páginas 2 e 3',
    goods: ['banana', 'abacate', 'cenoura'],
    ground: 'sun',
  },
  'folheto-mercearia': {
    title: ['Compra', 'do mês'],
    text: 'Páginas 4 a 7',
    goods: ['arroz', 'oleo', 'feijao'],
    ground: 'second',
  },
  gelada: {
    title: ['Gelada e na', 'sua porta'],
    text: 'Peça agora',
    goods: ['cerveja', 'cerveja-long-neck', 'cerveja-lager'],
    form: 'slide',
  },
  limpeza: {
    title: ['Casa limpa,', 'bolso cheio'],
    text: 'Até 30% de desconto',
    goods: ['sabao', 'detergente'],
    ground: 'second',
  },
  'momento-banho': { title: ['Hora do', 'banho'], goods: ['shampoo'], ground: 'second', form: 'moment' },
  'momento-brinde': { title: ['Para', 'brindar'], goods: ['espumante'], ground: 'grape', form: 'moment' },
  'momento-carne': { title: ['Vai bem', 'com carne'], goods: ['vinho-tinto'], ground: 'red', form: 'moment' },
  'momento-churrasco': { title: ['Hoje tem', 'churrasco'], goods: ['carne'], ground: 'dark', form: 'moment' },
  'momento-pao': { title: ['Bom dia', 'com pão'], goods: ['pao'], form: 'moment' },
  'momento-peixe': { title: ['Vai bem', 'com peixe'], goods: ['vinho-branco'], ground: 'green', form: 'moment' },
  'novidade-adega': { title: ['Adega em', 'festa'], goods: ['vinho-tinto'], ground: 'dark', form: 'card' },
  'novidade-feira': { title: ['Feira', 'todo dia'], goods: ['tomate'], form: 'card' },
  'novidade-ovos': { title: ['Ovos de', 'granja'], goods: ['ovos'], ground: 'main', form: 'card' },
  'novidade-pao': { title: ['Pão quente', 'às 17h'], goods: ['pao'], ground: 'second', form: 'card' },
  'novidade-receitas': { title: ['Receitas', 'de verão'], goods: ['laranja'], ground: 'sun', form: 'card' },
  'ofertas-da-semana': {
    title: ['Ofertas da', 'semana'],
    text: 'Só até quinta-feira',
    goods: ['queijo', 'leite', 'maca'],
  },
  'queijos-e-vinhos': {
    title: ['Queijos', 'e vinhos'],
    text: 'Feitos um para o outro',
    goods: ['queijo', 'vinho-merlot'],
    ground: 'green',
  },
  refrescos: {
    title: ['Sem álcool,', 'com gelo'],
    text: 'Refrigerantes e sucos',
    goods: ['suco', 'refrigerante', 'guarana-lata'],
    ground: 'second',
    form: 'slide',
  },
  'roda-adega': { title: ['Adega'], goods: ['vinho-tinto'], form: 'story' },
  'roda-bebe': { title: ['Bebê'], goods: ['fralda'], form: 'story' },
  'roda-cafe': { title: ['Café'], goods: ['cafe'], form: 'story' },
  'roda-frutas': { title: ['Frutas'], goods: ['laranja'], form: 'story' },
  'roda-lanches': { title: ['Lanches'], goods: ['iogurte'], form: 'story' },
  'roda-ovos': { title: ['Ovos'], goods: ['ovos'], form: 'story' },
  'roda-padaria': { title: ['Padaria'], goods: ['croissant'], form: 'story' },
  'roda-pet': { title: ['Pet'], goods: ['cachorro'], form: 'story' },
  rotisserie: {
    title: ['Domingo', 'sem louça'],
    text: 'Assados e massas',
    goods: ['lasanha', 'frango-assado'],
    form: 'slide',
  },
} as const satisfies Record<string, Banner>;

export type BannerName = keyof typeof banners;

type Draw = (banner: Banner, brand: Brand) => string;

const inkOf = (ground: Ground) => (ground === 'sun' ? '#242030' : '#fff');
const groundOf = ({ ground = 'main' }: Banner, brand: Brand) =>
  [ground, ...grounds[brand][ground]] as readonly [Ground, string, string];

const rings = (x: number, y: number, outer: number, inner: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${outer}" fill="${color}"/><circle cx="${x}" cy="${y}" r="${inner}" fill="#fff" opacity=".16"/>`;

const good = (name: GoodName, x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 200 200">${drawGood(name)}</svg>`;

/** Small text in a pill. `x` is its left edge, or its centre. */
function chip(banner: Banner, brand: Brand, x: number, y: number, size: number, isCentred = false) {
  const { text } = banner;
  if (!text) return '';
  const [ground, dark] = groundOf(banner, brand);
  const face = faces[brand].text;
  const width = textWidth(text, size, face) + size * 2;
  const left = isCentred ? x - width / 2 : x;
  const [paper, ink] = ground === 'sun' ? ['#242030', '#fff'] : ['#fff', dark];
  return `<rect x="${left}" y="${y}" width="${width}" height="${size * 2}" rx="${size}" fill="${paper}"/>
    ${letters(text, left + width / 2, y + size * 1.36, size, ink, face, true)}`;
}

/** The top 100 points and the sides stay free for the app's header and buttons. */
const square: Draw = (banner, brand) => {
  const { title, goods } = banner;
  const [ground, dark, light] = groundOf(banner, brand);
  const face = faces[brand].title;
  const [size, step] = [154, 92];
  const left = 195 - (size + step * (goods.length - 1)) / 2;
  // The middle product is drawn last, in front of the others.
  const order = goods.map((_, i) => i).toSorted((a, b) => Math.abs(b - 1) - Math.abs(a - 1));
  return `<rect width="390" height="390" fill="${dark}"/>${rings(195, 352, 208, 150, light)}
    ${title.map((line, i) => letters(line, 195, 132 + 38 * i, 36, inkOf(ground), face, true)).join('')}
    ${chip(banner, brand, 195, 186, 13, true)}
    ${order.map((i) => good(goods[i]!, left + i * step, i === 1 ? 212 : 218, size)).join('')}`;
};

const lying =
  (width: number, height: number): Draw =>
  (banner, brand) => {
    const { title, goods } = banner;
    const [ground, dark, light] = groundOf(banner, brand);
    const isHigh = height > 120;
    const font = isHigh ? 22 : height * 0.2;
    // Three products are smaller to leave room for the text, unless they stand below it.
    const room = height > 200 ? 260 : 200;
    const size = isHigh ? Math.min(height * 0.74, room / (1 + 0.46 * (goods.length - 1))) : height * 0.94;
    const step = size * (isHigh ? 0.46 : 0.56);
    const group = size + step * (goods.length - 1);
    const left = width - group - (isHigh ? 4 : 10);
    const middle = left + group / 2;
    const top = isHigh ? 52 : height * 0.31;
    return `<rect width="${width}" height="${height}" fill="${dark}"/>
      ${rings(middle, height * 0.62, height * (isHigh ? 0.66 : 0.9), height * (isHigh ? 0.46 : 0.62), light)}
      ${goods.map((name, i) => good(name, left + i * step, height * 0.97 - size, size)).join('')}
      ${title.map((line, i) => letters(line, 16, top + font * 1.14 * i, font, inkOf(ground), faces[brand].title)).join('')}
      ${chip(banner, brand, 16, isHigh ? 96 : height * 0.64, isHigh ? 11.5 : height * 0.115)}`;
  };

/** A card on a transparent background, so that stacked banners look like separate cards. */
const strip: Draw = (banner, brand) =>
  `<clipPath id="card"><rect width="358" height="88" rx="${faces[brand].radius}"/></clipPath>
  <g transform="translate(16 6)" clip-path="url(#card)">${lying(358, 88)(banner, brand)}</g>`;

const card: Draw = (banner, brand) => {
  const [ground, dark, light] = groundOf(banner, brand);
  return `<rect width="120" height="200" fill="${dark}"/>${rings(60, 158, 74, 52, light)}
    ${banner.title.map((line, i) => letters(line, 12, 28 + i * 17, 14.5, inkOf(ground), faces[brand].title)).join('')}
    ${good(banner.goods[0]!, 10, 94, 100)}`;
};

const poster: Draw = (banner, brand) => {
  const [ground, dark, light] = groundOf(banner, brand);
  const [first, second, third] = banner.goods;
  return `<rect width="326" height="586" fill="${dark}"/>${rings(163, 430, 230, 164, light)}
    ${banner.title.map((line, i) => letters(line, 163, 118 + 42 * i, 40, inkOf(ground), faces[brand].title, true)).join('')}
    ${chip(banner, brand, 163, 184, 14, true)}
    ${good(first!, -4, 296, 170)}${third ? good(third, 160, 296, 170) : ''}${second ? good(second, 72, 330, 184) : ''}`;
};

/** A tall banner, shown three in a row. */
const moment: Draw = (banner, brand) => {
  const [ground, dark, light] = groundOf(banner, brand);
  return `<rect width="114" height="150" fill="${dark}"/>${rings(57, 112, 62, 44, light)}
    ${banner.title.map((line, i) => letters(line, 12, 26 + i * 17, 15, inkOf(ground), faces[brand].title)).join('')}
    ${good(banner.goods[0]!, 13, 56, 88)}`;
};

/** A round picture with its name below. */
const story: Draw = ({ title, goods }, brand) => {
  const [line, ground] = brand === 'ru' ? ['#409A3C', '#E9F6D8'] : ['#D20041', '#FFE9EC'];
  return `<circle cx="51" cy="46" r="44.500" fill="${ground}" stroke="${line}" stroke-width="2"/>${good(goods[0]!, 18, 12, 66)}
    ${letters(title[0]!, 51, 110, 13, '#242030', faces[brand].text, true)}`;
};

/** Sizes in points, as the app shows them. */
const forms = {
  carousel: { size: [360, 180], draw: lying(360, 180) },
  ad: { size: [320, 100], draw: lying(320, 100) },
  strip: { size: [390, 100], draw: strip },
  square: { size: [390, 390], draw: square },
  card: { size: [120, 200], draw: card },
  poster: { size: [326, 586], draw: poster },
  band: { size: [358, 100], draw: lying(358, 100) },
  moment: { size: [114, 150], draw: moment },
  story: { size: [102, 116], draw: story },
  // Carousel and large banner of the smaller shops.
  slide: { size: [360, 252], draw: lying(360, 252) },
  wide: { size: [390, 130], draw: lying(390, 130) },
} as const satisfies Record<string, { size: readonly [number, number]; draw: Draw }>;

export function drawBanner(name: BannerName, brand: Brand) {
  const banner: Banner = banners[name];
  const { size, draw } = forms[banner.form ?? 'carousel'];
  return frame(draw(banner, brand), ...size);
}
