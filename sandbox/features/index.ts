import type { Feature } from '../routes.ts';
import { addresses } from './account/addresses.ts';
import { customer } from './account/customer.ts';
import { passwords } from './account/passwords.ts';
import { signIn } from './account/signIn.ts';
import { signUp } from './account/signUp.ts';
import { social } from './account/social.ts';
import { bought } from './catalogue/bought.ts';
import { categories } from './catalogue/categories.ts';
import { offers } from './catalogue/offers.ts';
import { products } from './catalogue/products.ts';
import { search } from './catalogue/search.ts';
import { specials } from './catalogue/specials.ts';
import { sponsored } from './catalogue/sponsored.ts';
import { videos } from './catalogue/videos.ts';
import { baskets } from './checkout/baskets.ts';
import { cardSafe } from './checkout/cardSafe.ts';
import { checkout } from './checkout/checkout.ts';
import { deliveries } from './checkout/deliveries.ts';
import { freight } from './checkout/freight.ts';
import { payments } from './checkout/payments.ts';
import { pix } from './checkout/pix.ts';
import { stamps } from './checkout/stamps.ts';
import { cardOffers } from './creditCard/cardOffers.ts';
import { openBanking } from './creditCard/openBanking.ts';
import { homeModules } from './home/homeModules.ts';
import { links } from './home/links.ts';
import { orbyAccount } from './orby/orbyAccount.ts';
import { orbyBag } from './orby/orbyBag.ts';
import { orbyCatalogue } from './orby/orbyCatalogue.ts';
import { orbyCoins } from './orby/orbyCoins.ts';
import { orbyConfig } from './orby/orbyConfig.ts';
import { orbyContent } from './orby/orbyContent.ts';
import { orbyExchanges } from './orby/orbyExchanges.ts';
import { orbyIdentity } from './orby/orbyIdentity.ts';
import { orbyInvitations } from './orby/orbyInvitations.ts';
import { orbyJoining } from './orby/orbyJoining.ts';
import { orbyMembers } from './orby/orbyMembers.ts';
import { orbyPages } from './orby/orbyPages.ts';
import { orbyRedemption } from './orby/orbyRedemption.ts';
import { orbyStatement } from './orby/orbyStatement.ts';
import { orbyTransfers } from './orby/orbyTransfers.ts';
import { orders } from './orders/orders.ts';
import { banners } from './promotions/banners.ts';
import { events } from './promotions/events.ts';
import { personalOffers } from './promotions/personalOffers.ts';
import { cashback } from './rewards/cashback.ts';
import { memberGetMember } from './rewards/memberGetMember.ts';
import { orby } from './rewards/orby.ts';
import { prizeCancelation } from './rewards/prizeCancelation.ts';
import { prizes } from './rewards/prizes.ts';
import { wallet } from './rewards/wallet.ts';
import { scanCodes } from './scan/scanCodes.ts';
import { scanGo } from './scan/scanGo.ts';
import { scanOrders } from './scan/scanOrders.ts';
import { shopGo } from './scan/shopGo.ts';
import { ads } from './shell/ads.ts';
import { controls } from './shell/controls.ts';
import { map } from './shell/map.ts';
import { pages } from './shell/pages.ts';
import { pictures } from './shell/pictures.ts';
import { shell } from './shell/shell.ts';
import { tracking } from './shell/tracking.ts';
import { updates } from './shell/updates.ts';
import { vendors } from './shell/vendors.ts';
import { homePages } from './shops/homePages.ts';
import { scheduledPurchase } from './shops/scheduledPurchase.ts';
import { shopSettings } from './shops/shopSettings.ts';
import { expressCashier } from './stores/expressCashier.ts';
import { physicalStores } from './stores/physicalStores.ts';
import { receipts } from './stores/receipts.ts';
import { tills } from './stores/tills.ts';
import { chatbot } from './support/chatbot.ts';
import { faq } from './support/faq.ts';
import { notifications } from './support/notifications.ts';
import { research } from './support/research.ts';

/** Every feature of the back-end. */
export const features: readonly Feature[] = [
  addresses,
  customer,
  passwords,
  signIn,
  signUp,
  social,
  bought,
  categories,
  offers,
  products,
  search,
  specials,
  sponsored,
  videos,
  baskets,
  cardSafe,
  checkout,
  deliveries,
  freight,
  payments,
  pix,
  stamps,
  cardOffers,
  openBanking,
  homeModules,
  links,
  orbyAccount,
  orbyBag,
  orbyCatalogue,
  orbyCoins,
  orbyConfig,
  orbyContent,
  orbyExchanges,
  orbyIdentity,
  orbyInvitations,
  orbyJoining,
  orbyMembers,
  orbyPages,
  orbyRedemption,
  orbyStatement,
  orbyTransfers,
  orders,
  banners,
  events,
  personalOffers,
  cashback,
  memberGetMember,
  orby,
  prizeCancelation,
  prizes,
  wallet,
  scanCodes,
  scanGo,
  scanOrders,
  shopGo,
  ads,
  controls,
  map,
  pages,
  pictures,
  shell,
  tracking,
  updates,
  vendors,
  homePages,
  scheduledPurchase,
  shopSettings,
  expressCashier,
  physicalStores,
  receipts,
  tills,
  chatbot,
  faq,
  notifications,
  research,
];
