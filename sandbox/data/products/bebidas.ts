import type { CategoryData } from './row.ts';

export const bebidas: CategoryData = {
  id: 17,
  name: 'Bebidas',
  picture: 'refrigerante',
  shelves: {
    Refrigerantes: {
      about: 'Bem gelado, com gelo e limão, não tem erro.',
      products: {
        7001: ['Refrigerante de Cola', 'Fresh Cola', '350ml', 3.99, 'refrigerante', { wholesale: { 12: 3.29 } }],
      },
    },
    'Sucos e águas': {
      about: 'Para matar a sede em casa, na escola ou no caminho.',
      products: {
        7021: ['Suco de Laranja Integral', 'Pomar', '1L', 11.9, 'suco'],
        7022: ['Água Mineral sem Gás', 'Fonte Clara', '1,5L', 2.99, 'agua'],
      },
    },
    Cervejas: {
      about: 'Puro malte, leve e refrescante. Aprecie com moderação.',
      details: { alcoholic: true },
      products: {
        7041: ['Cerveja Pilsen Puro Malte', 'Dourada', '350ml', 3.79, 'cerveja', { promotion: { take: 12, pay: 10 } }],
      },
    },
  },
};
