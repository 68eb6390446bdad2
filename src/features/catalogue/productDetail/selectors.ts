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

/** What the stamp of the brand's credit card says. */
export const selectCardStamp = ({ appSettings }: RootState) => appSettings.settings?.nur?.buyOnline;

/** The freight of marketplace sellers is asked for as the page opens. */
export const selectQuotesSellersAtOnce = ({ appSettings }: RootState) =>
  appSettings.settings?.ecommerce?.pdp?.ZOV?.deliveryOptions?.callAPIWhenOpenScreen;
