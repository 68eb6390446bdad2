/*
 * Bundles the routes and providers of the prize pages into one area. Each page sits behind a
 * dynamic import, so loading this module doesn't load the pages, whereas both providers come with
 * it. The keys are the names that `navigate` expects.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { LocationsProvider } from '../providers/LocationsProvider';
import { ProductDetailProvider } from '../providers/ProductDetailProvider';

export const prize: Area = {
  routes: {
    ProductDetail: lazyPage(async () => (await import('./ProductDetailPage')).ProductDetailPage),
    Bag: lazyPage(async () => (await import('./BagPage')).BagPage),
    StoreAvailability: lazyPage(async () => (await import('./StoreAvailabilityPage')).StoreAvailabilityPage),
    ShoppingVouchers: lazyPage(async () => (await import('./ShoppingVouchersPage')).ShoppingVouchersPage),
    PartnerVouchers: lazyPage(async () => (await import('./PartnerVouchersPage')).PartnerVouchersPage),
  },
  providers: { ProductDetailProvider, LocationsProvider },
};
