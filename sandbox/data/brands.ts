export type Brand = 'ru' | 'ke';

/** What the brand and its loyalty programme are called. */
export const names = {
  ru: { store: 'Ruvena', programme: 'Ruvix' },
  ke: { store: 'Kelmar', programme: 'Clube Kelmar' },
} as const satisfies Record<Brand, unknown>;
