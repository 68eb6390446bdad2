/*
 * Describes the bakery category as plain data in two shelves, for index.ts to list among the
 * categories. Nothing is computed here; prices stay at their full amount, and offers stand beside
 * them as details.
 */
import type { CategoryData } from './row.ts';

/**
 * Both shelf names are also keys of the nutrition table, and both specials in specials.ts refer to
 * 'Pães', so these spellings must stay in step. With `percent: 50, onUnit: 2`, only each second
 * loaf is halved: two at 8.99 come to about 13.49, not 8.99. `stock: 0` keeps the panettone in the
 * catalogue with no units, whereas leaving `stock` out would mean plenty.
 */
export const padaria: CategoryData = {
  id: 14,
  name: 'Padaria',
  picture: 'pao',
  shelves: {
    Pães: {
      about: 'Sai do forno várias vezes ao dia, com casca fina e miolo macio.',
      products: {
        4001: ['Pão Francês', 'Forno da Casa', '5 unidades', 4.99, 'pao'],
        4002: ['Baguete Rústica', 'Forno da Casa', '250g', 7.9, 'baguete'],
        4003: [
          'Pão de Forma Tradicional',
          'Bom Trigo',
          '500g',
          8.99,
          'pao-de-forma',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        4004: ['Pão Integral com Grãos', 'Bom Trigo', '400g', 11.9, 'pao-integral'],
        4005: ['Pão de Hambúrguer Brioche', 'Bom Trigo', '4 unidades', 12.9, 'pao-de-hamburguer'],
        4006: ['Bisnaguinha', 'Bom Trigo', '300g', 8.49, 'bisnaguinha', { promotion: { take: 3, pay: 2 } }],
        4007: ['Pão de Queijo', 'Forno da Casa', '10 unidades', 13.9, 'pao-de-queijo'],
        4008: ['Croissant de Manteiga', 'Forno da Casa', '2 unidades', 12.9, 'croissant', { stock: 3 }],
        4009: ['Torrada Tradicional', 'Bom Trigo', '142g', 5.49, 'torrada'],
      },
    },
    'Bolos e doces': {
      about: 'Receita de vó, feita no dia pela nossa confeitaria.',
      products: {
        4031: [
          'Bolo de Chocolate com Cobertura',
          'Forno da Casa',
          '600g',
          24.9,
          'bolo-de-chocolate',
          { promotion: { percent: 20 } },
        ],
        4032: ['Bolo de Cenoura com Chocolate', 'Forno da Casa', '500g', 19.9, 'bolo-de-cenoura'],
        4033: ['Sonho de Creme', 'Forno da Casa', 'Unidade', 6.9, 'sonho'],
        4034: ['Torta de Morango em Fatia', 'Forno da Casa', '150g', 14.9, 'torta-de-morango'],
        4035: ['Panetone de Frutas', 'Bom Trigo', '400g', 22.9, 'panetone', { stock: 0 }],
      },
    },
  },
};
