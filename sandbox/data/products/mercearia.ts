/*
 * Supplies the grocery category as static data, which index.ts gathers into `categories` with the
 * others. Everything hangs on one object: shelves by name, then rows by product id, with offers in
 * the optional last element of a row.
 */
import type { CategoryData } from './row.ts';

/**
 * Shelf names double as lookup keys: 'Massas e molhos' is spelled as in nutrition.ts, and 'Café,
 * açúcar e farinhas' as there and in the cafe-da-manha special, so a rename must be made in those
 * places too. Wholesale figures are unit prices, not totals: three bags of rice cost 3 × 25.90 =
 * 77.70 instead of 86.70.
 */
export const mercearia: CategoryData = {
  id: 15,
  name: 'Mercearia',
  picture: 'arroz',
  shelves: {
    'Arroz e feijão': {
      about: 'Grãos selecionados, soltinhos e de cozimento uniforme, para o prato de todo dia.',
      products: {
        5001: ['Arroz Agulhinha Tipo 1', 'Campo Belo', '5kg', 28.9, 'arroz', { wholesale: { 3: 25.9 } }],
        5002: ['Feijão Carioca Tipo 1', 'Campo Belo', '1kg', 8.49, 'feijao', { promotion: { take: 3, pay: 2 } }],
      },
    },
    'Café, açúcar e farinhas': {
      about: 'O básico da despensa, com a qualidade que a receita pede.',
      products: {
        5021: [
          'Café Torrado e Moído Torra Média',
          'Serra Alta',
          '500g',
          18.9,
          'cafe',
          { promotion: { take: 3, pay: 2 } },
        ],
        5022: ['Açúcar Refinado', 'Doce Lar', '1kg', 4.79, 'acucar', { wholesale: { 10: 4.29, 5: 4.49 } }],
        5023: ['Farinha de Trigo Tradicional', 'Moinho Real', '1kg', 5.99, 'farinha'],
      },
    },
    'Massas e molhos': {
      about: 'Para uma massa al dente e um molho encorpado em poucos minutos.',
      products: {
        5041: ['Macarrão Espaguete com Ovos', 'Nonna Bela', '500g', 4.59, 'macarrao', { promotion: { percent: 20 } }],
        5042: ['Molho de Tomate Tradicional', 'Nonna Bela', '340g', 3.29, 'molho-de-tomate'],
      },
    },
    'Óleos e azeites': {
      about: 'Para refogar, temperar e finalizar.',
      products: {
        5061: [
          'Azeite de Oliva Extra Virgem',
          'Olival',
          '500ml',
          39.9,
          'azeite',
          { promotion: { percent: 50, onUnit: 2 } },
        ],
        5062: ['Óleo de Soja', 'Girasol', '900ml', 7.29, 'oleo', { limit: 12 }],
      },
    },
  },
};
