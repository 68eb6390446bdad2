/*
 * Bundles the routes of the exchanges with the providers that hold their data. Each page sits
 * behind a dynamic `import()` and loads on demand, whereas the providers are imported statically
 * and load along with this module.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { MemberVoucherProvider } from './MemberVoucherProvider';
import { OrderProvider } from './OrderProvider';

export const vouchers: Area = {
  routes: {
    MyExchanges: lazyPage(async () => (await import('./list/MyExchangesPage')).MyExchangesPage),
    VoucherDetail: lazyPage(async () => (await import('./detail/VoucherDetailPage')).VoucherDetailPage),
    OrderInfo: lazyPage(async () => (await import('./info/OrderInfoPage')).OrderInfoPage),
    UsageRules: lazyPage(async () => (await import('./info/UsageRulesPage')).UsageRulesPage),
  },
  providers: { MemberVoucherProvider, OrderProvider },
};
