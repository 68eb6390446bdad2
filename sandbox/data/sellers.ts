/** Other sellers in the brands' shops. */
export const sellers = {
  'casa-cozinha': { id: 'casa-cozinha', name: 'Casa & Cozinha' },
  tecnolar: { id: 'tecnolar', name: 'TecnoLar' },
} as const;

export type SellerId = keyof typeof sellers;
