/*
 * Describes meat, poultry, sausages and fish as four shelves of product tuples. The meaning of a
 * value depends on its position, so a product without a brand, such as 2006, keeps an empty string
 * in second place; dropping it would shift the size, price and picture. Sale limits, stock and the
 * restriction to large stores go in the optional last object, beside the promotion.
 */
import type { CategoryData } from './row.ts';

/**
 * Ids leave a gap after each shelf (2001, 2031, 2051, 2071), which gives room to add products
 * without renumbering. Numeric keys are iterated in ascending order whatever order they are
 * written in, so a product's place within its shelf follows its id, while shelves keep the order
 * written here. The barbecue basket of the orders holds three of 2001, exactly its `limit`, so
 * lowering that limit would put those orders above it. Three of 2033 reach the wholesale price and
 * cost 74.70 instead of 83.70.
 */
export const carnes: CategoryData = {
  id: 12,
  name: 'Carnes e Aves',
  picture: 'carne',
  shelves: {
    Bovinos: {
      about: 'Corte limpo e resfriado, de fazendas com origem controlada.',
      products: {
        2001: [
          'Picanha Bovina Resfriada',
          'Pampa Nobre',
          '1,2kg',
          89.9,
          'carne',
          { promotion: { percent: 15 }, limit: 3 },
        ],
        2002: ['Alcatra em Bifes', 'Pampa Nobre', '600g', 34.9, 'carne-alcatra'],
        2003: ['Contrafilé em Peça', 'Pampa Nobre', '1,5kg', 74.9, 'carne-contrafile', { stock: 4 }],
        2004: ['Patinho Moído', 'Pampa Nobre', '500g', 22.9, 'carne-moida', { promotion: { percent: 50, onUnit: 2 } }],
        2005: ['Costela Janela', 'Pampa Nobre', '2kg', 59.8, 'carne-costela'],
        2006: ['Acém em Cubos', '', '500g', 19.9, 'carne-acem'],
        2007: ['Bife de Chorizo Angus', 'Pampa Nobre', '400g', 39.9, 'bife', { largeStoresOnly: true }],
      },
    },
    Aves: {
      about: 'Frango criado sem hormônios, resfriado e pronto para temperar.',
      products: {
        2031: ['Filé de Peito de Frango', 'Granja Aurora', '1kg', 23.9, 'frango', { promotion: { take: 3, pay: 2 } }],
        2032: ['Coxa e Sobrecoxa', 'Granja Aurora', '1kg', 14.9, 'frango-coxa'],
        2033: [
          'Frango Inteiro Congelado',
          'Granja Aurora',
          '2,3kg',
          27.9,
          'frango-inteiro',
          { wholesale: { 3: 24.9 } },
        ],
        2034: [
          'Tulipa de Frango Temperada',
          'Granja Aurora',
          '800g',
          19.9,
          'frango-tulipa',
          { promotion: { percent: 20, personal: 5 } },
        ],
      },
    },
    'Suínos e linguiças': {
      about: 'Para o forno, a feijoada ou a brasa do fim de semana.',
      products: {
        2051: ['Linguiça Toscana', 'Brasa Boa', '700g', 18.9, 'linguica-toscana', { promotion: { take: 4, pay: 3 } }],
        2052: ['Linguiça Calabresa Defumada', 'Brasa Boa', '400g', 16.9, 'linguica'],
        2053: ['Costelinha Suína', 'Brasa Boa', '1kg', 32.9, 'carne-suina'],
        2054: ['Bacon em Fatias', 'Brasa Boa', '250g', 17.9, 'bacon', { promotion: { off: 3 } }],
      },
    },
    'Peixes e frutos do mar': {
      about: 'Pescados na época certa e mantidos no frio do barco até a sua casa.',
      products: {
        2071: ['Filé de Tilápia', 'Mar Azul', '500g', 32.9, 'tilapia'],
        2072: ['Salmão em Postas', 'Mar Azul', '500g', 59.9, 'salmao', { promotion: { percent: 20 }, stock: 6 }],
        2073: ['Camarão Médio Limpo', 'Mar Azul', '400g', 49.9, 'camarao', { largeStoresOnly: true }],
        2074: ['Bacalhau Dessalgado', 'Porto Velho', '500g', 64.9, 'bacalhau', { stock: 0 }],
        2075: ['Sardinha Fresca', 'Mar Azul', '1kg', 21.9, 'peixe', { largeStoresOnly: true }],
      },
    },
  },
};
