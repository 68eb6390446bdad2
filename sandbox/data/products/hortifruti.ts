/*
 * Describes fruit, vegetables and eggs as three shelves of product tuples. Loose produce has no
 * brand and keeps an empty string in that position, so that the values after it stay in place.
 */
import type { CategoryData } from './row.ts';

/**
 * The shared baskets of the orders use 1001, 1032 and 1061, so these ids must stay. With 2 off,
 * 1061 costs 11.90.
 */
export const hortifruti: CategoryData = {
  id: 11,
  name: 'Hortifrúti',
  picture: 'alface',
  shelves: {
    Frutas: {
      about: 'Escolhidas uma a uma na feira do dia, no ponto certo para comer.',
      products: {
        1001: ['Banana Prata', '', '1kg', 6.99, 'banana', { promotion: { percent: 30, personal: 3 } }],
        1002: ['Maçã Gala', '', '1kg', 10.9, 'maca'],
        1003: ['Laranja Pera', '', '1kg', 4.99, 'laranja', { promotion: { percent: 20 } }],
        1004: ['Abacate', '', 'Unidade', 5.49, 'abacate', { stock: 3 }],
      },
    },
    'Verduras e legumes': {
      about: 'Fresquinhos, direto do produtor para a sua salada.',
      products: {
        1031: ['Alface Crespa', 'Horta Viva', 'Unidade', 3.49, 'alface'],
        1032: ['Tomate Italiano', '', '1kg', 8.99, 'tomate'],
        1033: ['Cenoura', '', '1kg', 5.29, 'cenoura', { stock: 0 }],
      },
    },
    Ovos: {
      about: 'De granjas próximas, entregues em até três dias depois da postura.',
      products: {
        1061: ['Ovos Vermelhos Grandes', 'Granja Aurora', '12 unidades', 13.9, 'ovos', { promotion: { off: 2 } }],
      },
    },
  },
};
