/** Codes of the ratings firm for card brands. */
export const ZOVEbitCardFlagEnum = { Amex: '1', Visa: '6', Diners: '3', Mastercard: '5', Outros: '7' } as const;
export type ZOVEbitCardFlagEnum = (typeof ZOVEbitCardFlagEnum)[keyof typeof ZOVEbitCardFlagEnum];
