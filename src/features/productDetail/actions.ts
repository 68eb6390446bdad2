export const ACTION_CLEAN_ERROR = 'PRODUCT.ACTION_CLEAN_ERROR';

/** The customer has read that no product was found. */
export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;

export const ACTION_SEARCH_PRODUCT_BY_ID = 'PRODUCT.ACTION_SEARCH_PRODUCT_BY_ID';

/** Opens a product in the store variant that runs. */
export const searchStoreProductById = ({ productId }: { readonly productId: string | number }) =>
  ({ type: ACTION_SEARCH_PRODUCT_BY_ID, payload: { productId } }) as const;
