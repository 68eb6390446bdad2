export const ACTION_CLEAN_ERROR = 'PRODUCT.ACTION_CLEAN_ERROR';

/** The customer has read that no product was found. */
export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;
