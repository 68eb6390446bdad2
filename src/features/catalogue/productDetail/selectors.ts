import type { RootState } from '@/core/state';

import type { CardStamp } from './components/NurStamp';

export const selectProductDetail = (state: RootState) => state.productDetail;
export const selectStoreProduct = (state: RootState) => state.productDetail.storeProduct;

interface PageSettings {
  readonly nur?: { readonly buyOnline?: CardStamp };
  readonly ecommerce?: {
    readonly pdp?: { readonly ZOV?: { readonly deliveryOptions?: { readonly callAPIWhenOpenScreen?: boolean } } };
  };
}
const settingsOf = ({ appSettings }: RootState) => appSettings.settings as PageSettings | null | undefined;

/** What the stamp of the brand's credit card says. */
export const selectCardStamp = (state: RootState) => settingsOf(state)?.nur?.buyOnline;

/** The freight of marketplace sellers is asked for as the page opens. */
export const selectQuotesSellersAtOnce = (state: RootState) =>
  settingsOf(state)?.ecommerce?.pdp?.ZOV?.deliveryOptions?.callAPIWhenOpenScreen;
