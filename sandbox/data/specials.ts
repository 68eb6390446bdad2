import type { BannerName } from '../pictures/banners.ts';

/** A themed page. Banners, links and the search vendor know it by its key. */
export interface Special {
  readonly banner: BannerName;
  /** Tags by tab, each with the shelves that it shows. */
  readonly tabs: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>>;
}

export const specials: Readonly<Record<string, Special>> = {
  churrasco: {
    banner: 'churrasco',
    tabs: {
      Carnes: { Bovinos: ['Bovinos'], Linguiças: ['Suínos e linguiças'], Aves: ['Aves'] },
      Bebidas: { Cervejas: ['Cervejas'], Refrigerantes: ['Refrigerantes'] },
      Acompanhamentos: { Saladas: ['Verduras', 'Legumes'], Pães: ['Pães'], Carvão: ['Utilidades'] },
    },
  },
  'cafe-da-manha': {
    banner: 'cafe-da-manha',
    tabs: {
      'Para beber': { Café: ['Café, açúcar e farinhas'], Leite: ['Leites e bebidas'], Sucos: ['Sucos e águas'] },
      'Para comer': {
        Pães: ['Pães'],
        Frutas: ['Frutas'],
        Iogurtes: ['Iogurtes e manteigas'],
        Cereais: ['Café da manhã'],
      },
    },
  },
};

/** Specials of the wine store. */
export const wineSpecials: Readonly<Record<string, Special>> = {
  'festa-da-adega': {
    banner: 'adega',
    tabs: {
      Vinhos: { Tintos: ['Vinhos tintos'], Brancos: ['Vinhos brancos'], Rosés: ['Vinhos rosés'] },
      'Para brindar': { Espumantes: ['Espumantes'], 'Com queijo': ['Queijos'] },
    },
  },
};
