/*
 * Describes the drinks category, from soft drinks to spirits, as shelves of product tuples. Values
 * that hold for a whole shelf sit in its `details`, and a product's own extras can differ from
 * them: the beer shelf is marked alcoholic, but 7047 sets `alcoholic` to false for the
 * alcohol-free beer. Promotions take several shapes here, namely a percentage, an amount off, a
 * percentage on a given unit, and take and pay quantities. Wholesale prices stand apart from
 * promotions, as a map from quantity to unit price.
 */
import type { CategoryData } from './row.ts';

/**
 * Worked prices for the shapes of discount: three of 7002 cost two times 9.99, so 19.98; 7021 with
 * 2 off costs 9.90; two of 7025 cost 17.90 plus 8.95, so 26.85; twelve of 7001 at the wholesale
 * price cost 39.48 instead of 47.88. The orders refer to 7021, 7041 and 7042, so those ids must
 * not be removed or reused. A `stock` of 0, as on 7027, is a real value and differs from leaving
 * the field out, so code that reads it must not treat the two alike.
 */
export const bebidas: CategoryData = {
  id: 17,
  name: 'Bebidas',
  picture: 'refrigerante',
  shelves: {
    Refrigerantes: {
      about: 'Bem gelado, com gelo e limão, não tem erro.',
      products: {
        7001: ['Refrigerante de Cola', 'Fresh Cola', '350ml', 3.99, 'refrigerante', { wholesale: { 12: 3.29 } }],
        7002: [
          'Refrigerante de Cola',
          'Fresh Cola',
          '2L',
          9.99,
          'cola-de-2-litros',
          { promotion: { take: 3, pay: 2 } },
        ],
        7003: [
          'Refrigerante de Cola sem Açúcar',
          'Fresh Cola',
          '350ml',
          3.99,
          'refrigerante-zero',
          { wholesale: { 12: 3.29 } },
        ],
        7004: ['Guaraná', 'Amazô', '2L', 8.49, 'guarana', { promotion: { percent: 20 } }],
        7005: ['Guaraná', 'Amazô', '350ml', 3.49, 'guarana-lata'],
        7006: ['Refrigerante de Laranja', 'Pomar', '2L', 7.99, 'refrigerante-de-laranja'],
        7007: ['Refrigerante de Limão', 'Pomar', '350ml', 3.29, 'refrigerante-de-limao'],
        7008: ['Água Tônica', 'Pomar', '350ml', 3.79, 'tonica'],
      },
    },
    'Sucos e águas': {
      about: 'Para matar a sede em casa, na escola ou no caminho.',
      products: {
        7021: ['Suco de Laranja Integral', 'Pomar', '1L', 11.9, 'suco', { promotion: { off: 2 } }],
        7022: ['Água Mineral sem Gás', 'Fonte Clara', '1,5L', 2.99, 'agua', { wholesale: { 6: 2.49 } }],
        7023: ['Água Mineral com Gás', 'Fonte Clara', '1,5L', 3.49, 'agua-com-gas'],
        7024: ['Água de Coco', 'Mata Viva', '1L', 12.9, 'agua-de-coco'],
        7025: [
          'Suco de Uva Integral',
          'Vinhedo da Serra',
          '1L',
          17.9,
          'suco-de-uva',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        7026: ['Néctar de Goiaba', 'Pomar', '1L', 7.49, 'suco-de-goiaba'],
        7027: ['Suco de Maçã', 'Pomar', '1L', 13.9, 'suco-de-maca', { stock: 0 }],
        7028: ['Chá Gelado de Limão', 'Campo Belo', '1,5L', 7.99, 'cha-gelado'],
        7029: ['Isotônico de Tangerina', 'Maré', '500ml', 6.49, 'isotonico'],
        7030: ['Energético', 'Raio', '250ml', 7.99, 'energetico', { sponsored: true, promotion: { take: 4, pay: 3 } }],
        7031: ['Gelo em Cubos', 'Fonte Clara', '2kg', 9.9, 'gelo'],
      },
    },
    Cervejas: {
      about: 'Puro malte, leve e refrescante. Aprecie com moderação.',
      details: { alcoholic: true },
      products: {
        7041: ['Cerveja Pilsen Puro Malte', 'Dourada', '350ml', 3.79, 'cerveja', { promotion: { take: 12, pay: 10 } }],
        7042: ['Cerveja Lager', 'Montanhesa', '350ml', 4.49, 'cerveja-lager', { wholesale: { 12: 3.99 } }],
        7043: [
          'Cerveja Lager Long Neck',
          'Montanhesa',
          '330ml',
          6.49,
          'cerveja-long-neck',
          { promotion: { percent: 20 } },
        ],
        7044: ['Cerveja IPA', 'Lúpulo Solto', '473ml', 14.9, 'cerveja-ipa', { promotion: { percent: 50, onUnit: 2 } }],
        7045: ['Cerveja Weiss', 'Lúpulo Solto', '500ml', 16.9, 'cerveja-weiss'],
        7046: ['Cerveja Stout', 'Lúpulo Solto', '500ml', 18.9, 'cerveja-stout', { stock: 5 }],
        7047: ['Cerveja Pilsen sem Álcool', 'Dourada', '350ml', 3.99, 'cerveja-zero', { alcoholic: false }],
      },
    },
    Destilados: {
      about: 'Para drinques bem feitos. Aprecie com moderação.',
      details: { alcoholic: true },
      products: {
        7061: ['Cachaça Artesanal Ouro', 'Engenho Velho', '700ml', 49.9, 'cachaca'],
        7062: ['Vodca', 'Boreal', '1L', 44.9, 'vodca', { promotion: { percent: 15 } }],
        7063: ['Gim London Dry', 'Botica', '750ml', 79.9, 'gim'],
        7064: ['Uísque 8 Anos', 'Old Harbour', '1L', 119.9, 'uisque', { largeStoresOnly: true, limit: 6 }],
      },
    },
  },
};
