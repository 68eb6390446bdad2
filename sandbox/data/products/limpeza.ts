/*
 * Holds the cleaning category as one constant with no logic: four shelves, each with a fallback
 * description and product rows keyed by id. The type import is erased at run time, so loading this
 * module pulls in nothing else. index.ts puts the constant into `categories`, where its place in
 * the list, not its id, sets the order.
 */
import type { CategoryData } from './row.ts';

/**
 * Rows are tuples read by position, so swapping name, brand and volume still compiles: all three
 * are strings. Integer keys enumerate in ascending order however they are written, so products
 * come out by id and `{ 12: 2.29, 6: 2.49 }` yields 6 first. Taking 3 and paying 2 at 21.90 means
 * three for 43.80; `off: 8` brings 39.90 down to 31.90. The certificate number is text because a
 * number would lose the zeros of '0034'. The churrasco special finds 'Utilidades' by this exact
 * name.
 */
export const limpeza: CategoryData = {
  id: 20,
  name: 'Limpeza',
  picture: 'sabao',
  shelves: {
    Roupas: {
      about: 'Roupa limpa, macia e cheirosa, já na primeira lavagem.',
      products: {
        10001: ['Sabão em Pó Lavagem Perfeita', 'Lavi', '1,6kg', 21.9, 'sabao', { promotion: { take: 3, pay: 2 } }],
        10002: [
          'Sabão Líquido Concentrado',
          'Lavi',
          '3L',
          39.9,
          'sabao-liquido',
          { sponsored: true, promotion: { off: 8 }, limit: 5 },
        ],
        10003: ['Amaciante Concentrado', 'Maciê', '1L', 14.9, 'amaciante', { promotion: { percent: 50, onUnit: 2 } }],
        10004: ['Alvejante sem Cloro', 'Lavi', '1L', 12.9, 'alvejante'],
      },
    },
    Cozinha: {
      about: 'Acaba com a gordura e cuida das suas mãos.',
      products: {
        10021: ['Detergente de Coco', 'Brilhô', '500ml', 2.79, 'detergente', { wholesale: { 12: 2.29, 6: 2.49 } }],
        10022: ['Detergente de Maçã', 'Brilhô', '500ml', 2.79, 'detergente-maca', { wholesale: { 12: 2.29, 6: 2.49 } }],
        10023: ['Esponja Multiuso', 'Brilhô', '4 unidades', 6.99, 'esponja', { promotion: { take: 3, pay: 2 } }],
        10024: ['Tabletes para Lava-louças', 'Brilhô', '30 unidades', 44.9, 'lava-loucas', { largeStoresOnly: true }],
        10025: ['Papel-alumínio', 'Prático', '7,5m', 7.99, 'papel-aluminio'],
        10026: ['Guardanapo de Papel', 'Macieza', '50 folhas', 2.49, 'guardanapo'],
        10027: ['Papel-toalha', 'Macieza', '2 rolos', 6.99, 'papel-toalha', { promotion: { take: 4, pay: 3 } }],
      },
    },
    'Casa e banheiro': {
      about: 'Limpeza profunda e perfume que fica.',
      products: {
        10041: ['Desinfetante Lavanda', 'Casa Clara', '2L', 13.9, 'desinfetante', { promotion: { percent: 30 } }],
        10042: ['Limpador Multiuso', 'Casa Clara', '500ml', 6.99, 'multiuso'],
        10043: ['Limpa-vidros', 'Casa Clara', '500ml', 12.9, 'limpa-vidros'],
        10044: ['Limpador de Banheiro', 'Casa Clara', '500ml', 13.9, 'limpa-banheiro'],
        10045: ['Água Sanitária', 'Casa Clara', '2L', 6.49, 'agua-sanitaria'],
        10046: ['Álcool 70%', 'Casa Clara', '1L', 10.9, 'alcool', { limit: 6 }],
        10047: ['Inseticida Spray', 'Casa Clara', '380ml', 15.9, 'inseticida', { stock: 0 }],
        10048: ['Saco de Lixo Reforçado 50L', 'Prático', '30 unidades', 17.9, 'saco-de-lixo'],
      },
    },
    Utilidades: {
      about: 'Aquilo que sempre falta na hora em que mais se precisa.',
      products: {
        10061: ['Carvão Vegetal', 'Brasa Boa', '4kg', 27.9, 'carvao', { promotion: { percent: 15 } }],
        10062: ['Pilha Alcalina AA', 'Voltz', '4 unidades', 21.9, 'pilha'],
        10063: [
          'Lâmpada LED 9W',
          'Voltz',
          'Unidade',
          8.99,
          'lampada',
          { promotion: { take: 4, pay: 3 }, inmetro: '0034' },
        ],
      },
    },
  },
};
