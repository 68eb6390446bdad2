export type Brand = 'ru' | 'ke';

/** Names of the brand and its loyalty programme. */
export const names = {
  ru: { store: 'Ruvena', programme: 'Ruvix' },
  ke: { store: 'Kelmar', programme: 'Clube Kelmar' },
} as const satisfies Record<Brand, unknown>;
