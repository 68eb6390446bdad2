/*
 * Holds the catalogue as compact rows and expands them into prizes with offers. `prizesFor` walks
 * through the shelves and hands each row to `newPrize`, which makes one offer per partner and
 * combination of options. Details that affect the price or stock end up in the offers, the rest in
 * the prize. IDs and SKUs are derived from positions, so the order of the data matters. `sellerOf`
 * and `stampOf` then work on finished prizes and offers, including gift cards.
 */
import type { GoodName } from '../../pictures/goods.ts';

/** Partners that hand out prizes. */
export const partners = { RU: 'Ruvena', KE: 'Kelmar', FV: 'Farmavia', SL: 'Saludra' } as const;
export type Partner = keyof typeof partners;

/**
 * One variant of a prize at one partner, with its own SKU and price.
 */
export interface Offer {
  readonly sku: string;
  readonly partner: Partner;
  /**
   * Final price, with the surcharges of the chosen options already included.
   */
  readonly points: number;
  /** Regular price during a promotion. */
  readonly pointsBefore?: number;
  /** Value of each option by the option's name, such as a colour or size. */
  readonly choice: Readonly<Record<string, string>>;
  readonly isSoldOut?: boolean;
  /** Value of a gift card. */
  readonly reais?: number;
}

/**
 * What a row may state beyond its basic columns. Four of these fields are consumed while building
 * the offers; the others are copied to the prize unchanged.
 */
interface Particular {
  /** Subcategory. */
  readonly section?: string;
  /** Points by partner. By default, only the host offers the prize. */
  readonly at?: Partial<Record<Partner, number>>;
  /**
   * Regular price in points. It is copied to each offer as it is, whatever the partner or
   * surcharge, so it should be higher than the highest resulting price.
   */
  readonly before?: number;
  /** Available options, and the surcharge in points by option value. */
  readonly choices?: Readonly<Record<string, readonly string[]>>;
  /**
   * Keyed by the value alone, not by its option. If two options shared a value, the surcharge
   * would count for both.
   */
  readonly extra?: Readonly<Record<string, number>>;
  /** Delivered to a phone, so the exchange needs its number. */
  readonly needsPhone?: boolean;
  /** Collected in a store of the partner. */
  readonly isCollected?: boolean;
  /** Can only be exchanged individually, not with the bag. */
  readonly isWithoutBag?: boolean;
  /**
   * Applies to all offers of the prize; a single variant can't be marked here.
   */
  readonly isSoldOut?: boolean;
  readonly morePictures?: readonly GoodName[];
  /** In centimetres and kilograms. */
  readonly size?: readonly [height: number, width: number, length: number, weight: number];
  /**
   * What the exchange runs into: a code sent to the phone, a fraud hold, the daily limit, a bag that refuses the prize,
   * or a bag in which it is sold out.
   */
  readonly obstacle?: 'code' | 'fraud' | 'dailyLimit' | 'bagRefusal' | 'soldOutInBag';
}

/**
 * Leaves out the fields that `newPrize` turns into offers. `choices` remains, so a prize lists its
 * options while each offer's `choice` holds one value for each of them.
 */
export interface Prize extends Omit<Particular, 'at' | 'before' | 'extra' | 'isSoldOut'> {
  readonly id: string;
  readonly name: string;
  readonly brand: string;
  readonly category: string;
  readonly about: string;
  readonly picture: GoodName;
  readonly offers: readonly Offer[];
  /** Shop of a gift card. Gift cards belong to no partner and aren't part of the catalogue. */
  readonly shop?: string;
}

/**
 * The shop comes first because a gift card's offers still carry the host as partner, which would
 * otherwise be shown as the seller.
 */
export const sellerOf = ({ shop }: Prize, { partner }: Offer) => shop ?? partners[partner];

const DAY_MS = 86_400_000;
/**
 * Negative days give a past date. The clock is read at each call, so results move along with the
 * current time.
 */
const daysFromNow = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

/** Returns the fields of a promotional label for reduced offers. It names a percentage only if all have the same one. */
export function stampOf(offers: readonly Offer[]) {
  // An offer without a regular price counts as 0%, so a mix of reduced and regular offers has at
  // least two entries and no percentage is named. The air fryer drops from 11,500 to 8900 and
  // gives 23%. The coffee machine gives 23% for RU but 19% for KE, and so gets the general text.
  const discounts = new Set(
    offers.map(({ points, pointsBefore }) => (pointsBefore ? Math.round(100 - (100 * points) / pointsBefore) : 0)),
  );
  // Only meaningful if the set has a single entry, which is checked before it is used.
  const [discount] = discounts;
  // Returns false if nothing is reduced or the list is empty, so callers can spread the result
  // without a check. The period runs from five days ago to five days ahead, which keeps a
  // promotion current whenever it is requested.
  return (
    offers.some(({ pointsBefore }) => pointsBefore) && {
      orby_initialDatePromotional: daysFromNow(-5),
      orby_effectiveDatePromotional: daysFromNow(5),
      orby_promotionalStampText: discounts.size === 1 ? `${discount}% menos orby` : 'Menos orby',
      orby_hexadecimalBackgroundColorPromotionalStamp: '#E20092',
      orby_hexadecimalTextColorPromotionalStamp: '#FFFFFF',
    }
  );
}

/**
 * The points are the host's price, used only if the row has no `at`. With `at`, the prices listed
 * there replace them.
 */
type Row = readonly [name: string, brand: string, picture: GoodName, points: number, about: string, more?: Particular];

/**
 * Keys are the category names. A prize's ID comes from its shelf and its place on it: the third
 * prize of the second shelf is 203. Add new rows at the end of a shelf and new shelves after the
 * last, or existing IDs and SKUs change. The block lists in pages.ts also select by this order. A
 * shelf has room for 99 prizes before its IDs run into the next hundred.
 */
const shelves: Readonly<Record<string, readonly Row[]>> = {
  Eletrônicos: [
    [
      'Fone de ouvido sem fio',
      'Sonara',
      'fone',
      3990,
      'Até 30 horas de música com o estojo, e chamadas sem ruído.',
      { at: { RU: 3990, KE: 4090, SL: 3890 } },
    ],
    [
      'Celular 128 GB',
      'Lumo',
      'celular',
      32_900,
      'Tela de 6,5 polegadas, câmera de 50 megapixels e bateria para o dia todo.',
      { choices: { Cor: ['Azul', 'Preto'], Memória: ['128 GB', '256 GB'] }, extra: { '256 GB': 5000 } },
    ],
    [
      'Caixa de som bluetooth',
      'Sonara',
      'caixa-de-som',
      5490,
      'Resiste à água e toca por 12 horas.',
      { isSoldOut: true },
    ],
    [
      'Relógio inteligente com monitor cardíaco',
      'Lumo',
      'relogio',
      7490,
      'Mede passos, sono e batimentos, e mostra suas mensagens.',
      { choices: { Cor: ['Grafite', 'Rosa', 'Verde'] } },
    ],
    [
      'Notebook 14 polegadas',
      'Lumo',
      'notebook',
      58_900,
      'Leve, com 8 GB de memória e 256 GB de espaço.',
      { obstacle: 'fraud' },
    ],
    ['Smart TV 43 polegadas', 'Vistara', 'tv', 41_900, 'Imagem em 4K e seus aplicativos de filmes.'],
    ['Lâmpada inteligente', 'Claris', 'lampada', 1290, 'Muda de cor e acende pela sua voz.'],
  ],
  Eletroportáteis: [
    [
      'Cafeteira expressa 15 bar',
      'Aromat',
      'cafeteira',
      9990,
      'Café cremoso em um minuto, com vaporizador para o leite.',
      {
        section: 'Cozinha',
        before: 12_900,
        at: { RU: 9990, KE: 10_490 },
        choices: { Voltagem: ['110 V', '220 V'] },
        morePictures: ['cafe-expresso', 'cafe-em-capsulas'],
        size: [31, 18, 34, 4.2],
      },
    ],
    [
      'Fritadeira sem óleo 4 litros',
      'Dorata',
      'fritadeira',
      8900,
      'Crocante por fora, com até 80% menos gordura.',
      { section: 'Cozinha', before: 11_500 },
    ],
    [
      'Liquidificador 12 velocidades',
      'Dorata',
      'liquidificador',
      4250,
      'Copo de 2 litros e lâminas que trituram gelo.',
      { section: 'Cozinha' },
    ],
    [
      'Batedeira planetária',
      'Dorata',
      'batedeira',
      8390,
      'Três batedores e tigela de 4 litros.',
      { section: 'Cozinha', choices: { Voltagem: ['110 V', '220 V'] } },
    ],
    [
      'Sanduicheira antiaderente',
      'Dorata',
      'sanduicheira',
      2490,
      'Dois sanduíches de cada vez, fácil de limpar.',
      { section: 'Cozinha' },
    ],
    [
      'Micro-ondas 20 litros',
      'Dorata',
      'microondas',
      12_490,
      'Receitas prontas ao toque de um botão.',
      { section: 'Cozinha', isCollected: true },
    ],
    ['Ferro a vapor', 'Claris', 'ferro', 3190, 'Base de cerâmica que desliza em qualquer tecido.', { section: 'Casa' }],
    ['Ventilador de mesa', 'Claris', 'ventilador', 3690, 'Silencioso, com três velocidades.', { section: 'Casa' }],
    ['Aspirador vertical', 'Claris', 'aspirador', 6790, 'Dois em um: vira aspirador de mão.', { section: 'Casa' }],
    [
      'Secador de cabelo',
      'Belara',
      'secador',
      3390,
      'Íons que deixam os fios sem frizz.',
      { section: 'Cuidados pessoais' },
    ],
    ['Barbeador elétrico', 'Belara', 'barbeador', 4190, 'Pode ser usado no banho.', { section: 'Cuidados pessoais' }],
  ],
  Mercado: [
    [
      'Café em cápsulas, 50 unidades',
      'Aromat',
      'cafe-em-capsulas',
      1990,
      'Cinco sabores, do suave ao intenso.',
      { at: { RU: 1990, KE: 1990 } },
    ],
    [
      'Azeite extravirgem 500 ml',
      'Olivaia',
      'azeite',
      990,
      'Primeira prensagem, acidez de até 0,3%.',
      { isCollected: true },
    ],
    ['Caixa de bombons', 'Cacauê', 'bombom', 490, 'Sortidos, para dividir ou não.'],
    ['Panetone de chocolate', 'Cacauê', 'panetone', 690, 'Massa macia com gotas de chocolate.'],
    [
      'Kit churrasco: picanha 1 kg',
      'Boi Nobre',
      'carne',
      2290,
      'Maturada, embalada a vácuo.',
      { isCollected: true, at: { RU: 2290, KE: 2290, SL: 2490 } },
    ],
    [
      'Pão de queijo congelado 1 kg',
      'Mineirim',
      'pao-de-queijo-congelado',
      590,
      'Do congelador ao forno.',
      { isCollected: true },
    ],
    ['Granola com uvas 1 kg', 'Campo Bom', 'granola', 450, 'Sem açúcar adicionado.'],
    // Its voucher is shown as a QR code.
    [
      'Combo Burgara com batata',
      'Burgara',
      'hamburguer',
      1490,
      'Hambúrguer, batata frita e refrigerante.',
      { isCollected: true },
    ],
  ],
  Adega: [
    ['Vinho tinto Malbec', 'Altos do Sul', 'vinho-tinto', 1890, 'Encorpado, com notas de ameixa.'],
    ['Espumante brut', 'Altos do Sul', 'espumante', 1690, 'Para brindar, gelado a 6 graus.'],
    ['Uísque 8 anos', 'Glen Orla', 'uisque', 4990, 'Envelhecido em barris de carvalho.', { obstacle: 'code' }],
    ['Cerveja IPA, 12 latas', 'Lupulina', 'cerveja-ipa', 1590, 'Amarga na medida.'],
  ],
  'Beleza e saúde': [
    [
      'Protetor solar FPS 50',
      'Solara',
      'protetor-solar',
      1190,
      'Toque seco, para o rosto e o corpo.',
      { at: { FV: 1190, SL: 1250 } },
    ],
    [
      'Shampoo de aloe 400 ml',
      'Belara',
      'shampoo',
      590,
      'Limpa e hidrata todos os dias.',
      { at: { FV: 590, SL: 590, RU: 620 } },
    ],
    ['Hidratante corporal', 'Belara', 'hidratante', 690, 'Pele macia por 48 horas.', { at: { SL: 690 } }],
    [
      'Kit de escovas de dentes',
      'Sorriso Bom',
      'escova',
      390,
      'Quatro unidades com cerdas macias.',
      { at: { FV: 390 } },
    ],
    [
      'Fraldas, pacote com 60',
      'Nenê',
      'fralda',
      1490,
      'Até 12 horas de proteção.',
      { choices: { Tamanho: ['M', 'G', 'XG'] } },
    ],
  ],
  Pets: [
    ['Ração para cães 10 kg', 'Amigão', 'racao-de-cachorro', 3290, 'Para adultos de todos os portes.'],
    ['Areia para gatos 4 kg', 'Amigão', 'areia', 590, 'Controla o cheiro por 30 dias.', { obstacle: 'bagRefusal' }],
    [
      'Tapetes higiênicos, 30 unidades',
      'Amigão',
      'tapete',
      890,
      'Absorvem rápido e não escorregam.',
      { obstacle: 'soldOutInBag' },
    ],
  ],
  'Recargas e vales': [
    [
      'Recarga de celular R$ 20',
      'Recarga',
      'celular-roxo',
      2000,
      'Cai na hora no número que você informar.',
      { needsPhone: true },
    ],
    [
      'Vale-compra',
      'Vale',
      'vale-compra',
      1000,
      'Use no caixa, de uma só vez.',
      { choices: { Valor: ['R$ 10', 'R$ 25', 'R$ 50'] }, extra: { 'R$ 25': 1500, 'R$ 50': 4000 }, isWithoutBag: true },
    ],
    [
      'Vale-presente R$ 100',
      'Vale',
      'vale-presente',
      10_000,
      'Para quem você quiser presentear.',
      { obstacle: 'dailyLimit' },
    ],
  ],
};

/** Returns all combinations of the options' values. */
const combine = (choices: Particular['choices'] = {}) =>
  Object.entries(choices).reduce<Record<string, string>[]>(
    (found, [option, values]) => found.flatMap((one) => values.map((value) => ({ ...one, [option]: value }))),
    [{}],
  );

/**
 * Turns one row into a prize. The host matters only for rows without `at`; the others get the same
 * offers in each host's app, even if that host isn't among them.
 */
function newPrize(
  id: string,
  category: string,
  [name, brand, picture, points, about, more = {}]: Row,
  host: Partner,
): Prize {
  // Takes out what belongs to the offers, so that `particular` holds just the fields of the prize.
  // A new field that concerns offers must be taken out here and omitted from `Prize` too.
  const { at = { [host]: points }, before, extra = {}, isSoldOut, ...particular } = more;
  // For RU, the 128 GB phone yields 102RU, 102RU1, 102RU2 and 102RU3: blue with 128 and 256 GB,
  // then black with both. The larger memory adds 5000, so the prices alternate between 32,900 and
  // 37,900. A prize without options has one empty combination, hence still one offer per partner.
  // Optional fields are spread conditionally, so they are absent rather than undefined.
  const offers = (Object.keys(at) as Partner[]).flatMap((partner) =>
    combine(more.choices).map((choice, i) => ({
      sku: `${id}${partner}${i || ''}`,
      partner,
      points: at[partner]! + Object.values(choice).reduce((sum, value) => sum + (extra[value] ?? 0), 0),
      ...(before && { pointsBefore: before }),
      choice,
      ...(isSoldOut && { isSoldOut }),
    })),
  );
  return { id, name, brand, category, about, picture, offers, ...particular };
}

/** Returns the prizes available in a host's app. */
export const prizesFor = (host: Partner): Prize[] =>
  Object.entries(shelves).flatMap(([category, rows], shelf) =>
    rows.map((row, i) => newPrize(String((shelf + 1) * 100 + i + 1), category, row, host)),
  );
