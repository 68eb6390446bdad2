/*
 * Describes biscuits, chocolates, salty snacks and desserts as four shelves of product tuples. A
 * product with nothing special ends after its picture, and the others add an object that combines
 * independent extras, such as a sponsored mark with a promotion or a promotion with a limit. No
 * product here sets `stock`, so the data gives no quantity for them.
 */
import type { CategoryData } from './row.ts';

/**
 * The category's id less ten gives the leading digit of its product ids: 16 leads to 6001 and
 * onwards. 6024 combines two extras, so 3 off brings it from 14.90 to 11.90 and `limit` caps it at
 * 10. Four of 6002 cost three times 3.29, so 9.87. Ten of 6062 reach the wholesale price and cost
 * 14.90 instead of 17.90.
 */
export const doces: CategoryData = {
  id: 16,
  name: 'Biscoitos e Doces',
  picture: 'chocolate',
  shelves: {
    Biscoitos: {
      about: 'Crocante por fora e com muito sabor, para o lanche da tarde.',
      products: {
        6001: ['Biscoito Maisena', 'Tia Nena', '350g', 6.49, 'biscoito'],
        6002: [
          'Biscoito Recheado de Chocolate',
          'Tia Nena',
          '130g',
          3.29,
          'biscoito-recheado',
          { promotion: { take: 4, pay: 3 } },
        ],
        6003: ['Wafer de Morango', 'Tia Nena', '100g', 3.49, 'wafer'],
        6004: ['Torradinha Integral', 'Bom Trigo', '110g', 6.99, 'torrada'],
      },
    },
    Chocolates: {
      about: 'Cacau brasileiro de origem, derretendo na boca.',
      products: {
        6021: [
          'Chocolate Amargo 70% Cacau',
          'Ilha do Cacau',
          '80g',
          12.9,
          'chocolate',
          { sponsored: true, promotion: { percent: 20 } },
        ],
        6022: [
          'Chocolate ao Leite',
          'Ilha do Cacau',
          '90g',
          7.99,
          'chocolate-ao-leite',
          { promotion: { take: 3, pay: 2 } },
        ],
        6023: ['Chocolate Branco', 'Ilha do Cacau', '90g', 7.99, 'chocolate-branco'],
        6024: [
          'Caixa de Bombons Sortidos',
          'Ilha do Cacau',
          '250g',
          14.9,
          'bombom',
          { promotion: { off: 3 }, limit: 10 },
        ],
      },
    },
    Salgadinhos: {
      about: 'Sequinho e crocante, para dividir (ou não).',
      products: {
        6041: [
          'Batata Chips Original',
          'Crispi',
          '140g',
          12.9,
          'batata-chips',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        6042: ['Salgadinho de Milho', 'Crispi', '150g', 9.49, 'salgadinho-de-milho'],
        6043: ['Amendoim Torrado com Sal', 'Crispi', '400g', 11.9, 'amendoim'],
        6044: ['Pipoca de Micro-ondas', 'Crispi', '100g', 3.99, 'pipoca', { wholesale: { 6: 3.49 } }],
      },
    },
    Sobremesas: {
      about: 'O final feliz do almoço de domingo.',
      products: {
        6061: ['Doce de Leite Cremoso', 'Serra do Leite', '400g', 16.9, 'doce-de-leite'],
        6062: ['Gelatina de Morango', 'Doce Lar', '25g', 1.79, 'gelatina', { wholesale: { 10: 1.49 } }],
        6063: ['Balas de Goma Sortidas', 'Doce Lar', '200g', 7.99, 'balas'],
      },
    },
  },
};
