import type { CategoryData } from './row.ts';

export const frios: CategoryData = {
  id: 13,
  name: 'Frios e Laticínios',
  picture: 'queijo',
  shelves: {
    'Leites e bebidas': {
      about: 'Leite fresco e cremoso, de fazendas acompanhadas de perto.',
      products: {
        3001: [
          'Leite Integral com Tampa de Rosca',
          'Vale Verde',
          '1L',
          6.49,
          'leite',
          { promotion: { percent: 25 }, limit: 12 },
        ],
      },
    },
    'Iogurtes e manteigas': {
      about: 'Para o café da manhã e para o lanche de toda a família.',
      products: {
        3021: [
          'Iogurte Natural Integral',
          'Vale Verde',
          '170g',
          4.99,
          'iogurte',
          { promotion: { percent: 30, personal: 0 } },
        ],
        3022: ['Manteiga com Sal', 'Vale Verde', '200g', 12.9, 'manteiga'],
      },
    },
    Queijos: {
      about: 'Maturado no tempo certo, para fatiar, ralar ou derreter.',
      products: {
        3041: ['Queijo Minas Padrão', 'Serra do Leite', '500g', 34.9, 'queijo'],
      },
    },
  },
};
