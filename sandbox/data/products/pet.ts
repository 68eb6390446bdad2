/*
 * Defines the pet category as a constant with one shelf for dogs and one for cats, which index.ts
 * adds to `categories`. Two of the foods also carry label data, written out as text ready to show.
 */
import type { CategoryData } from './row.ts';

/**
 * Guaranteed levels hold the same fact twice, and nothing here derives one from the other, so
 * change both together: 230 g/kg is 23%, and 1.500 mg/kg is 1.5 g in 1000 g, or 0,15%. In these
 * strings the dot groups thousands and the comma marks decimals, unlike in the numeric prices.
 * `personal: 4` makes the 20% off a member's own discount with four days left, taking 79.90 to
 * 63.92.
 */
export const pet: CategoryData = {
  id: 22,
  name: 'Pet',
  picture: 'cachorro',
  shelves: {
    Cães: {
      about: 'Nutrição completa, com a energia que ele gasta correndo atrás da bola.',
      products: {
        12001: [
          'Ração para Cães Adultos Carne',
          'Fiel',
          '10,1kg',
          119.9,
          'racao-de-cachorro',
          {
            promotion: { percent: 15 },
            largeStoresOnly: true,
            guaranteed: {
              'Proteína bruta (mín.)': ['230 g/kg', '23%'],
              'Extrato etéreo (mín.)': ['100 g/kg', '10%'],
              'Umidade (máx.)': ['100 g/kg', '10%'],
            },
            enriched: { 'Vitamina A': '12.000 UI', 'Vitamina E': '120 UI', Zinco: '100 mg', Ferro: '60 mg' },
          },
        ],
        12002: ['Ração para Filhotes', 'Fiel', '3kg', 59.9, 'racao-de-filhote'],
        12003: ['Bifinho de Carne', 'Fiel', '500g', 24.9, 'petisco', { promotion: { take: 3, pay: 2 } }],
        12004: ['Osso Natural', 'Fiel', 'Unidade', 7.99, 'osso'],
        12005: ['Tapete Higiênico', 'Fiel', '30 unidades', 54.9, 'tapete', { promotion: { off: 10 } }],
      },
    },
    Gatos: {
      about: 'Para os mais exigentes da casa.',
      products: {
        12021: [
          'Ração para Gatos Castrados',
          'Bigode',
          '3kg',
          79.9,
          'racao-de-gato',
          {
            promotion: { percent: 20, personal: 4 },
            guaranteed: { 'Proteína bruta (mín.)': ['330 g/kg', '33%'], 'Taurina (mín.)': ['1.500 mg/kg', '0,15%'] },
            enriched: { 'Vitamina D3': '1.000 UI', Taurina: '1,5 g' },
          },
        ],
        12022: ['Sachê de Salmão', 'Bigode', '85g', 3.29, 'sache', { wholesale: { 12: 2.79 } }],
        12023: ['Areia Higiênica', 'Bigode', '4kg', 14.9, 'areia'],
      },
    },
  },
};
