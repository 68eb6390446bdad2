import type { ProductDetailParams } from '@/core/navigation/shopParams';

// Actions with which lower areas request something from the shops.

export const ACTION_SEARCH_PRODUCT_BY_ID = 'PRODUCT.ACTION_SEARCH_PRODUCT_BY_ID';
export const ACTION_CLEAN_ERROR = 'PRODUCT.ACTION_CLEAN_ERROR';

interface OpenedProduct extends ProductDetailParams {
  readonly shouldNavigateToScreen?: boolean;
}

/** Opens a product in the current store variant. */
export const searchStoreProductById = ({
  productId,
  productDescription,
  preview,
  detailedFromCart,
  analyticsShowcaseData,
  shouldNavigateToScreen = true,
  sponsoredTag = '',
  trackingId = null,
}: OpenedProduct) =>
  ({
    type: ACTION_SEARCH_PRODUCT_BY_ID,
    payload: {
      productId,
      productDescription,
      preview,
      detailedFromCart,
      analyticsShowcaseData,
      shouldNavigateToScreen,
      sponsoredTag,
      trackingId,
    },
  }) as const;

/** Dispatched when the customer has dismissed the message that no product was found. */
export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;

export const ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE = 'CATEGORY.ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE';

/** Clears the meal-kit store's dishes, which depend on the delivery option. */
export const clearCozivoSubcatsShowCase = () => ({ type: ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE }) as const;

export const ACTION_FETCH_HIGHLIGHTS_ADEGA = 'BANNER.ACTION_FETCH_HIGHLIGHTS_ADEGA';
export const ACTION_FETCH_SAME_HOUR_BANNERS = 'BANNER.ACTION_FETCH_SAME_HOUR_BANNERS';
export const ACTION_FETCH_COZIVO_BANNERS = 'BANNER.ACTION_FETCH_COZIVO_BANNERS';
export const fetchAdegaHighlightBanners = () => ({ type: ACTION_FETCH_HIGHLIGHTS_ADEGA }) as const;
export const fetchSameHourBanners = () => ({ type: ACTION_FETCH_SAME_HOUR_BANNERS }) as const;
export const fetchCozivoBanners = () => ({ type: ACTION_FETCH_COZIVO_BANNERS }) as const;
