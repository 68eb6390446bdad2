/*
 * Describes hair, body, mouth, paper and baby care as five shelves of product tuples. The size is
 * free text with mixed units, such as '2 x 350ml', '12 rolos' and '50m', so it cannot be taken for
 * a plain weight or volume. One product also has a price from another seller, which sits in its
 * extras beside its own price and promotion.
 */
import type { CategoryData } from './row.ts';

/**
 * Product ids have five digits here because they start with the category's id less ten: 21 leads
 * to 11001. The `sellers` map of 11001 is keyed by seller id, and the same 'casa-cozinha' appears
 * as `by` in an order, so the spelling must match. That seller asks 27.90, against a price of
 * 24.90 here, or 19.90 with 5 off. Three of 11025 cost two times 15.90, so 31.80. Three of 11061
 * reach the wholesale price and cost 53.70 instead of 59.70.
 */
export const higiene: CategoryData = {
  id: 21,
  name: 'Higiene e Beleza',
  picture: 'shampoo',
  shelves: {
    Cabelos: {
      about: 'Fios limpos, leves e com brilho, do banho ao espelho.',
      products: {
        11001: [
          'Shampoo Hidratação Intensa com Aloe e Óleo de Coco',
          'Flora',
          '2 x 350ml',
          24.9,
          'shampoo',
          { promotion: { off: 5 }, sellers: { 'casa-cozinha': 27.9 } },
        ],
        11002: [
          'Condicionador para Cachos',
          'Flora',
          '325ml',
          16.9,
          'condicionador',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        11003: ['Shampoo Infantil sem Lágrimas', 'Nuvem', '200ml', 14.9, 'shampoo-infantil'],
      },
    },
    'Banho e corpo': {
      about: 'Pele macia e perfumada o dia inteiro.',
      products: {
        11021: ['Sabonete em Barra Rosas', 'Flora', '85g', 2.79, 'sabonete', { wholesale: { 6: 2.29 } }],
        11022: ['Sabonete de Aveia', 'Flora', '85g', 3.29, 'sabonete-de-aveia', { promotion: { take: 4, pay: 3 } }],
        11023: ['Sabonete Líquido', 'Flora', '250ml', 13.9, 'sabonete-liquido'],
        11024: [
          'Hidratante Corporal',
          'Flora',
          '400ml',
          26.9,
          'hidratante',
          { promotion: { percent: 30, personal: 1 } },
        ],
        11025: [
          'Desodorante Aerosol 48h',
          'Vigor',
          '150ml',
          15.9,
          'desodorante',
          { sponsored: true, promotion: { take: 3, pay: 2 } },
        ],
        11026: ['Desodorante Floral', 'Flora', '150ml', 15.9, 'desodorante-floral'],
        11027: ['Protetor Solar FPS 50', 'Maré', '120ml', 49.9, 'protetor-solar', { promotion: { percent: 20 } }],
        11028: ['Aparelho de Barbear', 'Vigor', '4 unidades', 19.9, 'barbeador'],
      },
    },
    Boca: {
      about: 'Hálito fresco e gengivas saudáveis, recomendado por dentistas.',
      products: {
        11041: ['Creme Dental Menta', 'Sorrix', '90g', 4.99, 'creme-dental', { promotion: { take: 3, pay: 2 } }],
        11042: ['Escova Dental Macia', 'Sorrix', '2 unidades', 12.9, 'escova'],
        11043: ['Enxaguante Bucal Menta', 'Sorrix', '500ml', 21.9, 'enxaguante', { promotion: { percent: 25 } }],
        11044: ['Fio Dental', 'Sorrix', '50m', 8.49, 'fio-dental'],
      },
    },
    'Papel e cuidado': {
      about: 'Macio de verdade, no tamanho que rende.',
      products: {
        11061: [
          'Papel Higiênico Folha Dupla',
          'Macieza',
          '12 rolos',
          19.9,
          'papel-higienico',
          { wholesale: { 3: 17.9 } },
        ],
        11062: ['Absorvente com Abas', 'Macieza', '16 unidades', 13.9, 'absorvente'],
        11063: ['Algodão em Bolas', 'Macieza', '100g', 7.99, 'algodao'],
      },
    },
    Bebê: {
      about: 'Cuidado suave, testado por pediatras.',
      products: {
        11081: ['Fralda Tamanho G', 'Nuvem', '60 unidades', 69.9, 'fralda', { promotion: { percent: 15 }, limit: 4 }],
        11082: [
          'Lenços Umedecidos',
          'Nuvem',
          '96 unidades',
          13.9,
          'lenco-umedecido',
          { promotion: { take: 4, pay: 3 } },
        ],
      },
    },
  },
};
