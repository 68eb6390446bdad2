/*
 * Describes frozen food as three shelves: ready meals and snacks, vegetables and fruit pulps, and
 * ice cream. Each shelf's text is written once and kept beside its products, whose tuples differ
 * only in their values and optional extras. None of the baskets or shipments in the orders uses
 * these products.
 */
import type { CategoryData } from './row.ts';

/**
 * The in-store products already use ids from 9401 to 9423, so new ids here must stay below that
 * range to remain unique. Ten of 9032 reach the wholesale price and cost 29.90 instead of 34.90,
 * while two of 9005 cost 19.90 plus 9.95, so 29.85.
 */
export const congelados: CategoryData = {
  id: 19,
  name: 'Congelados',
  picture: 'pizza-congelada',
  shelves: {
    'Pratos e lanches': {
      about: 'Do freezer para a mesa em poucos minutos, sem sujar a cozinha.',
      products: {
        9001: ['Pizza de Muçarela', 'Nonna Bela', '460g', 18.9, 'pizza-congelada', { promotion: { take: 3, pay: 2 } }],
        9002: ['Lasanha à Bolonhesa', 'Nonna Bela', '600g', 19.9, 'lasanha-congelada', { promotion: { percent: 20 } }],
        9003: ['Hambúrguer Bovino', 'Brasa Boa', '672g', 29.9, 'hamburguer-congelado'],
        9004: ['Nuggets de Frango', 'Granja Aurora', '300g', 14.9, 'nuggets'],
        9005: [
          'Batata Palito Pré-frita',
          'Crispi',
          '1kg',
          19.9,
          'batata-congelada',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        9006: ['Pão de Queijo Congelado', 'Serra do Leite', '820g', 24.9, 'pao-de-queijo-congelado'],
      },
    },
    'Legumes e polpas': {
      about: 'Colhidos no auge e congelados em seguida, com todo o sabor.',
      products: {
        9031: ['Brócolis em Floretes', 'Horta Viva', '300g', 12.9, 'vegetais-congelados'],
        9032: ['Polpa de Maracujá', 'Mata Viva', '100g', 3.49, 'polpa-de-maracuja', { wholesale: { 10: 2.99 } }],
        9033: ['Açaí com Guaraná', 'Mata Viva', '1kg', 32.9, 'acai', { promotion: { percent: 15, personal: 10 } }],
      },
    },
    Sorvetes: {
      about: 'Cremoso, com ingredientes de verdade.',
      products: {
        9051: ['Sorvete Napolitano', 'Gelatto', '1,5L', 27.9, 'sorvete', { promotion: { off: 5 } }],
        9052: ['Picolé de Morango com Creme', 'Gelatto', '4 unidades', 15.9, 'picole'],
        9053: [
          'Casquinha Crocante Baunilha e Chocolate',
          'Gelatto',
          '4 unidades',
          21.9,
          'sorvete-de-casquinha',
          { stock: 0 },
        ],
      },
    },
  },
};
