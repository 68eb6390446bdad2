import type { RootState } from '@/core/state';

import type { CardStamp } from './components/NurStamp';

export const selectProductDetail = (state: RootState) => state.productDetail;

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly nur?: { readonly buyOnline?: CardStamp };
  }
  interface EcommerceSettings {
    readonly pdp?: { readonly ZOV?: { readonly deliveryOptions?: { readonly callAPIWhenOpenScreen?: boolean } } };
  }
}

/** Texts of the stamp for the brand's credit card. */
export const selectCardStamp = ({ appSettings }: RootState) => appSettings.settings?.nur?.buyOnline;

/** Whether the freight of marketplace sellers is requested as soon as the page opens. */
export const selectQuotesSellersAtOnce = ({ appSettings }: RootState) =>
  appSettings.settings?.ecommerce?.pdp?.ZOV?.deliveryOptions?.callAPIWhenOpenScreen;
