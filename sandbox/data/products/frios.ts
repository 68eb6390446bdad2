/*
 * Describes milk, yoghurt, butter, cheese and sliced meats as four shelves of product tuples. The
 * first product carries the richest set of extras, with a promotion, a limit and further pictures,
 * while many others have none. Some promotions add a `personal` number to their percentage, and
 * zero is among the values used. The orders draw on three products from here through their shared
 * baskets.
 */
import type { CategoryData } from './row.ts';

/**
 * The `personal` value of 3021 is 0, so code must test for undefined and not for truthiness, or it
 * would take this product for one without the field. The `views` of 3001 name the main pictures of
 * 3002 and 3003, so renaming either picture means changing it in both places. The ids 3001, 3021
 * and 3041 appear in the baskets of the orders and must stay. Six of 3006 cost five times 2.79, so
 * 13.95, and twelve of 3002 at the wholesale price cost 65.88 instead of 75.48.
 */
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
          { promotion: { percent: 25 }, limit: 12, views: ['leite-semidesnatado', 'leite-desnatado'] },
        ],
        3002: ['Leite Semidesnatado', 'Vale Verde', '1L', 6.29, 'leite-semidesnatado', { wholesale: { 12: 5.49 } }],
        3003: ['Leite Desnatado', 'Vale Verde', '1L', 6.29, 'leite-desnatado', { wholesale: { 12: 5.49 } }],
        3004: ['Leite sem Lactose', 'Vale Verde', '1L', 7.99, 'leite-sem-lactose'],
        3005: ['Bebida Vegetal de Aveia', 'Brota', '1L', 15.9, 'bebida-de-aveia', { promotion: { percent: 20 } }],
        3006: [
          'Achocolatado Pronto',
          'Choca',
          '200ml',
          2.79,
          'achocolatado-pronto',
          { promotion: { take: 6, pay: 5 } },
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
        3023: ['Iogurte Grego de Maracujá', 'Kalos', '90g', 3.99, 'iogurte-grego', { promotion: { take: 4, pay: 3 } }],
        3024: ['Iogurte de Morango em Bandeja', 'Vale Verde', '540g', 8.49, 'iogurte-de-morango'],
        3025: ['Iogurte de Beber Morango', 'Vale Verde', '850g', 11.9, 'iogurte-para-beber', { promotion: { off: 2 } }],
        3026: ['Margarina Cremosa', 'Doce Lar', '500g', 7.99, 'margarina'],
        3027: [
          'Requeijão Cremoso',
          'Serra do Leite',
          '200g',
          8.99,
          'requeijao',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        3028: ['Cream Cheese', 'Kalos', '150g', 10.9, 'cream-cheese'],
      },
    },
    Queijos: {
      about: 'Maturado no tempo certo, para fatiar, ralar ou derreter.',
      products: {
        3041: ['Queijo Minas Padrão', 'Serra do Leite', '500g', 34.9, 'queijo'],
        3042: ['Queijo Muçarela Fatiado', 'Serra do Leite', '150g', 11.9, 'mucarela', { promotion: { percent: 20 } }],
        3043: ['Queijo Parmesão', 'Serra do Leite', '250g', 32.9, 'parmesao'],
        3044: ['Queijo Brie', 'Maison Claire', '115g', 24.9, 'brie', { largeStoresOnly: true }],
        3045: ['Queijo Gorgonzola', 'Maison Claire', '170g', 21.9, 'gorgonzola', { stock: 1 }],
      },
    },
    'Frios fatiados': {
      about: 'Fatiado fininho e embalado na hora, para o sanduíche de sempre.',
      products: {
        3061: ['Presunto Cozido Fatiado', 'Brasa Boa', '200g', 9.99, 'presunto'],
        3062: [
          'Peito de Peru Defumado',
          'Brasa Boa',
          '200g',
          15.9,
          'peito-de-peru',
          { promotion: { percent: 15, personal: 2 } },
        ],
        3063: ['Salame Italiano', 'Nonna Bela', '100g', 14.9, 'salame'],
        3064: ['Mortadela Tradicional', 'Nonna Bela', '200g', 6.99, 'mortadela'],
      },
    },
  },
};
