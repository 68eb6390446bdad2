/** Card brands, as named by the store's credit card account. */
export const ZOVMyCardsEnum = {
  MASTERCARD: 'Mastercard',
  VISA: 'Visa',
  AMEX: 'Amex',
  DINERS: 'Diners',
  ELO: 'Elo',
} as const;
export type ZOVMyCardsEnum = (typeof ZOVMyCardsEnum)[keyof typeof ZOVMyCardsEnum];
