/** Brands as the account of the co-branded card names them. */
export const ZOVMyCardsEnum = {
  MASTERCARD: 'Mastercard',
  VISA: 'Visa',
  AMEX: 'Amex',
  DINERS: 'Diners',
  ELO: 'Elo',
} as const;
export type ZOVMyCardsEnum = (typeof ZOVMyCardsEnum)[keyof typeof ZOVMyCardsEnum];
