/*
 * Describes the wine category purely as data: shelves hold a shared text, shared details and
 * products keyed by id. A product is a tuple of name, brand, size, price and picture, with an
 * optional object of extras at the end. Each shelf sets `alcoholic` once for its wines, so a new
 * wine placed there needs no mark of its own.
 */
import type { CategoryData } from './row.ts';

/**
 * The 'adega' purchases in the orders refer to 8001, so that id must stay. Its 15% promotion
 * brings 69.90 to about 59.42, which is still above the subscriber price of 52.90.
 */
export const adega: CategoryData = {
  id: 18,
  name: 'Adega',
  picture: 'vinho-tinto',
  shelves: {
    'Vinhos tintos': {
      about: 'Encorpado e macio, com notas de frutas maduras. Sirva a 16 °C.',
      details: { alcoholic: true },
      products: {
        8001: [
          'Vinho Tinto Malbec Reserva',
          'Bodega Andina',
          '750ml',
          69.9,
          'vinho-tinto',
          { promotion: { percent: 15 }, subscriber: 52.9, facts: { País: 'Argentina', Uva: 'Malbec' } },
        ],
      },
    },
    'Vinhos brancos e rosés': {
      about: 'Leve e fresco, com boa acidez. Sirva entre 8 °C e 12 °C.',
      details: { alcoholic: true },
      products: {
        8031: [
          'Vinho Branco Chardonnay',
          'Costa Clara',
          '750ml',
          54.9,
          'vinho-branco',
          { subscriber: 46.9, facts: { País: 'Chile', Uva: 'Chardonnay' } },
        ],
        8032: [
          'Vinho Rosé Provençal',
          'Costa Clara',
          '750ml',
          59.9,
          'vinho-rose',
          { facts: { País: 'França', Uva: 'Grenache' } },
        ],
      },
    },
    Espumantes: {
      about: 'Bolhas finas e final refrescante, para brindar a qualquer hora.',
      details: { alcoholic: true },
      products: {
        8061: [
          'Espumante Brut',
          'Vinhedo da Serra',
          '750ml',
          49.9,
          'espumante',
          { facts: { País: 'Brasil', Uva: 'Chardonnay' } },
        ],
      },
    },
  },
};
