import { ZOVAdobeEvarsEnum as EVAR } from '@/core/enums/ZOVAdobeEvarsEnum';
import { ZOVAdobeEventsEnum as EVENT } from '@/core/enums/ZOVAdobeEventsEnum';
import { ZOVAnalyticsDeliveryNames } from '@/core/enums/ZOVAnalyticsDeliveryNames';
import { ZOVAnalyticsEventsEnum as EVENTS } from '@/core/enums/ZOVAnalyticsEventsEnum';
import { adobe } from '@/platform/adobe/adobe';
import { formatSlug } from '@/utils/texts';

import type { ShippingOption } from '../EventData';
import { openScreenMapper } from '../mappers/openScreenMapper';
import { mapProductsString } from './adobeProducts';
import { mapCommonVariables } from './adobeVariables';
import type { Tracked } from './createSdkDispatcher';
import { sendEventAdobe } from './sendEventAdobe';

const names: Readonly<Record<string, string>> = ZOVAnalyticsDeliveryNames;
export const formatShippingOption = ({ storeId, name, type = '' }: ShippingOption) =>
  `${storeId}:${names[name] ?? names[type]}`;
export const formatAvailableShippingOptions = (options: readonly ShippingOption[]) =>
  options.map(formatShippingOption).join(',');

interface FidelityBanner {
  readonly description?: string;
  readonly type?: string;
  readonly order?: number;
}
export const mapFidelityBanners = (banners?: readonly FidelityBanner[] | null) =>
  banners
    ?.map(({ description, type, order = 0 }) => `${formatSlug(description)}:${type}:fidelidade:${order + 1}`)
    .join(',');

/** Fields of a screen view that Adobe receives under other names or not at all. */
const excludedFields = [
  'sections',
  'screenName',
  'storeId',
  'previousScreenName',
  'totalProductsSearched',
  'categoryWithoutProducts',
  'searchResult',
  'bannersImpression',
  'shipping',
  'isUserLogged',
  'loginType',
  'banner_click',
  'bannerName',
  'nome_banner',
];

export const AdobeSdk = {
  openScreen: ({ payload }: Tracked<'open_screen'>) => {
    const common = mapCommonVariables(payload);
    const { bannersImpression } = payload;
    const values = { ...payload, ...common, ...(bannersImpression ? { 'p.bannerImpression': bannersImpression } : {}) };
    const selection = Object.fromEntries(excludedFields.map((field) => [field, 0]));
    adobe.trackState(common['p.pageName'], openScreenMapper(values, selection));
  },

  login: ({ payload }: Tracked<'login'>) =>
    adobe.trackAction(EVENTS.LOGIN.ANALYTICS, {
      ...mapCommonVariables(payload),
      'login.loginMethod': payload.loginMethod?.replace('.com', '') || 'normal',
    }),

  register: ({ payload }: Tracked<'register'>) =>
    adobe.trackAction(EVENTS.SIGNUP.ANALYTICS, mapCommonVariables(payload)),

  search: ({ payload }: Tracked<'search'>) =>
    adobe.trackAction(EVENTS.SEARCH.ADOBE, {
      ...mapCommonVariables(payload),
      's.term': payload.searchTerm,
      's.results': payload.productsCount,
      '&&products': mapProductsString(payload.products, {
        evars: [EVAR.SELLER_TYPE, EVAR.SELLER_ID],
        events: [EVENT.FINAL_PRICE, EVENT.ORIGINAL_PRICE, EVENT.STOCK_INFO, EVENT.PRODUCT_IMPRESSION],
      }),
    }),

  addToCart: ({ payload }: Tracked<'add_to_cart'>) => {
    const common = mapCommonVariables(payload);
    adobe.trackAction(EVENTS.ADD_TO_CART.ADOBE, {
      ...common,
      '&&products': mapProductsString([payload.product], {
        evars: [EVAR.EVENT_ORIGIN, EVAR.SELLER_TYPE, EVAR.SELLER_ID],
        origin: payload.isCart === true ? 'cart' : common['p.pageType'],
      }),
    });
  },

  rebuy: ({ payload }: Tracked<'rebuy'>) =>
    adobe.trackAction(EVENTS.REBUY.ADOBE, {
      ...mapCommonVariables(payload),
      '&&products': mapProductsString(payload.products, {
        evars: [EVAR.SELLER_TYPE, EVAR.SELLER_ID],
        events: [EVENT.FINAL_PRICE, EVENT.ORIGINAL_PRICE, EVENT.STOCK_INFO],
      }),
    }),

  interaction: ({ payload: { category, action, label } }: Tracked<'interaction'>) =>
    adobe.trackAction(EVENTS.INTERACTION.ANALYTICS, {
      'int.category': category,
      'int.action': action,
      'int.label': label,
    }),

  shippingSelect: ({ payload: { availableOptions, selectedOption } }: Tracked<'shippingSelect'>) =>
    adobe.trackAction(EVENTS.SHIPPING_SELECT.ANALYTICS, {
      shippingOption: formatAvailableShippingOptions(availableOptions),
      shippingSelected: formatShippingOption(selectedOption),
    }),
  shippingImpression: ({ payload }: Tracked<'shippingImpression'>) =>
    adobe.trackAction(EVENTS.SHIPPING_IMPRESSION.ANALYTICS, {
      shippingOption: formatAvailableShippingOptions(payload.availableOptions),
    }),

  activatePromotion: ({ payload }: Tracked<'click_active_md'>) =>
    adobe.trackAction(EVENTS.PROMOTION.ACTIVATE.ADOBE, {
      'promotion.name': payload.productName,
      ...mapCommonVariables(payload),
    }),
  activateAllPromotions: ({ payload }: Tracked<'click_active_all_promotions'>) =>
    adobe.trackAction(EVENTS.PROMOTION.ACTIVATE_ALL.ADOBE, {
      'promotion.name': 'todos',
      ...mapCommonVariables(payload),
    }),
  categoryMoreOptions: ({ payload }: Tracked<'click_active_md_categoria'>) =>
    adobe.trackAction(EVENTS.OPEN_CATEGORY.ADOBE, {
      'promotion.category': payload.categoryName,
      ...mapCommonVariables(payload),
    }),

  bannerClick: ({ payload }: Tracked<'banner_click'>) =>
    adobe.trackAction(EVENTS.BANNER_CLICK.ADOBE, { banner: payload.nome_banner, ...mapCommonVariables(payload) }),
  bannerImpression: ({ payload }: Tracked<'banner_impression'>) =>
    adobe.trackAction(EVENTS.BANNER_IMPRESSION.ADOBE, {
      ...mapCommonVariables(payload),
      banner: payload.isFidelity
        ? mapFidelityBanners(payload.banners as readonly FidelityBanner[] | undefined)
        : payload.banners,
    }),

  legacyHandler: ({ event, payload, sections }: Tracked) => sendEventAdobe(event, payload, sections),
};
