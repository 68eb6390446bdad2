/** Reasons why the card safe refuses a request. */
export const ZOVMyCardsAPIErrorsEnum = {
  SAVE_ERROR: 'cardSafe.save.error',
  NOT_ALLOWED_TO_SAVE: 'card.not.allowed.to.save',
  DELETE_ERROR: 'cardSafe.delete.error',
} as const;
export type ZOVMyCardsAPIErrorsEnum = (typeof ZOVMyCardsAPIErrorsEnum)[keyof typeof ZOVMyCardsAPIErrorsEnum];
