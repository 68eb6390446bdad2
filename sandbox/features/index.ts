import type { Feature } from '../routes.ts';
import { addresses } from './addresses.ts';
import { ads } from './ads.ts';
import { banners } from './banners.ts';
import { baskets } from './baskets.ts';
import { bought } from './bought.ts';
import { cardSafe } from './cardSafe.ts';
import { categories } from './categories.ts';
import { checkout } from './checkout.ts';
import { controls } from './controls.ts';
import { customer } from './customer.ts';
import { deliveries } from './deliveries.ts';
import { events } from './events.ts';
import { freight } from './freight.ts';
import { homeModules } from './homeModules.ts';
import { homePages } from './homePages.ts';
import { links } from './links.ts';
import { map } from './map.ts';
import { notifications } from './notifications.ts';
import { offers } from './offers.ts';
import { orders } from './orders.ts';
import { pages } from './pages.ts';
import { passwords } from './passwords.ts';
import { payments } from './payments.ts';
import { personalOffers } from './personalOffers.ts';
import { physicalStores } from './physicalStores.ts';
import { pictures } from './pictures.ts';
import { pix } from './pix.ts';
import { products } from './products.ts';
import { scheduledPurchase } from './scheduledPurchase.ts';
import { search } from './search.ts';
import { shell } from './shell.ts';
import { shopSettings } from './shopSettings.ts';
import { signIn } from './signIn.ts';
import { signUp } from './signUp.ts';
import { social } from './social.ts';
import { specials } from './specials.ts';
import { sponsored } from './sponsored.ts';
import { stamps } from './stamps.ts';
import { tills } from './tills.ts';
import { tracking } from './tracking.ts';
import { updates } from './updates.ts';
import { vendors } from './vendors.ts';
import { videos } from './videos.ts';

/** Every area of the back-end. */
export const features: readonly Feature[] = [
  addresses,
  ads,
  banners,
  baskets,
  bought,
  cardSafe,
  categories,
  checkout,
  controls,
  customer,
  deliveries,
  events,
  freight,
  homeModules,
  homePages,
  links,
  map,
  notifications,
  offers,
  orders,
  pages,
  passwords,
  payments,
  personalOffers,
  physicalStores,
  pictures,
  pix,
  products,
  scheduledPurchase,
  search,
  shell,
  shopSettings,
  signIn,
  signUp,
  social,
  specials,
  sponsored,
  stamps,
  tills,
  tracking,
  updates,
  vendors,
  videos,
];
