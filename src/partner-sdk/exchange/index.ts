/*
 * Describes the exchange area to the navigation: its routes, its providers and the hooks for its
 * confirmation codes. The pages are wrapped in `lazyPage` with a dynamic import, so their modules
 * aren't loaded along with this one, while the providers and `useRepeat` are imported statically.
 * A static import of a page here would undo that separation.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { StoreRateProvider } from './StoreRateProvider';
import { useRepeat } from './useOperation';
import { VoucherProvider } from './VoucherProvider';

/**
 * Shared by `ProductDetailDescription` and `VoucherProductDetail`, so both routes render the same
 * lazy component.
 */
const description = lazyPage(async () => (await import('./ProductDescriptionPage')).ProductDescriptionPage);

/**
 * The keys of `routes` are the names used for navigation, as in `navigate('NoCartBag', { sku })`;
 * renaming one means changing its callers too.
 */
export const exchange: Area = {
  routes: {
    CancelItem: lazyPage(async () => (await import('./cancel/CancelItemPage')).CancelItemPage),
    CreditCard: lazyPage(async () => (await import('./card/CreditCardPage')).CreditCardPage),
    ExchangeMultiItems: lazyPage(async () => (await import('./ExchangeMultiItemsPage')).ExchangeMultiItemsPage),
    ExchangeNoCart: lazyPage(async () => (await import('./ExchangeNoCartPage')).ExchangeNoCartPage),
    NoCartBag: lazyPage(async () => (await import('./NoCartBagPage')).NoCartBagPage),
    ProductDetailDescription: description,
    SuccessCancelItem: lazyPage(async () => (await import('./cancel/SuccessCancelItemPage')).SuccessCancelItemPage),
    SuccessExchangeMultiItems: lazyPage(
      async () => (await import('./SuccessExchangeMultiItemsPage')).SuccessExchangeMultiItemsPage,
    ),
    SuccessExchangeNoCart: lazyPage(
      async () => (await import('./SuccessExchangeNoCartPage')).SuccessExchangeNoCartPage,
    ),
    VoucherProductDetail: description,
  },
  providers: { StoreRateProvider, VoucherProvider },
  codes: { cancelItem: useRepeat, payment: useRepeat, redemption: useRepeat },
};
