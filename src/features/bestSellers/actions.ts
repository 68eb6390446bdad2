export const LOAD_BEST_SELLER = 'BEST_SELLER.LOAD_BEST_SELLER';

/** The page after `page`, or the first. The query of `url` narrows the list, `filter` is a sort value. */
export const loadBestSellers = (
  url?: string | null,
  page?: number | null,
  quantity?: number | null,
  filter?: string | null,
) => ({ type: LOAD_BEST_SELLER, payload: { url, page, quantity, filter } }) as const;
