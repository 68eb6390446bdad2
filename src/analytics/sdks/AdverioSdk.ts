import settings from '#settings';
import { ZOVAnalyticsEventsEnum as EVENTS } from '@/core/enums/ZOVAnalyticsEventsEnum';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { getAdvertisingInfo } from '@/platform/device/advertisingInfo';

import type { DataOf } from '../EventData';
import { cents, mapProductsToPurchaseEvent, purchasedProducts } from '../mappers/products';
import { AdverioTracking } from '../services/AdverioTracking';
import { FloodlightService } from '../services/FloodlightService';
import { createSdkDispatcher, type Tracked } from './createSdkDispatcher';

const { SCREEN } = ECOM_STACK;
const encode = encodeURIComponent;
/** Encodes a path of the web shop. Keeps parts that are already encoded. */
const encodePath = (path: string) => encodeURI(path).replace(/%25/g, '%');
const sponsoredPart = (tag?: string | null) => (tag ? `#sw=${encode(tag)}` : '');

const isSponsoredOrigin = (origin?: string) =>
  settings.IS_SPONSORED_ACTIVE && (origin === ZOVAppProductEnum.ECOM || origin === ZOVEcomTypeEnum.STORE);

const sendSponsored = createSdkDispatcher({
  add_to_cart({ payload }) {
    const { product, route, isProductOnCart, search, cliente_id } = payload;
    if (isProductOnCart || route === SCREEN.PRODUCT_DETAIL) return;
    const page = Math.max((search?.currentPage ?? 0) - 1, 0);
    const searched = route === SCREEN.RESULT ? `busca?terms=${encode(search?.lastSearchTerm ?? '')}&p=${page}` : '';
    AdverioTracking.sendEvent({
      type: EVENTS.ADD_TO_CART.ADVERIO,
      isCurrent: true,
      url: settings.URL_ORIGIN + searched + sponsoredPart(product.sponsoredTag),
      data: {
        offerId: product.sku,
        productId: product.sku,
        price: cents(product.totalPrice || product.sellPrice),
        displayedStock: product.stock ? 1 : 0,
        _vId: cliente_id,
        lastPageId: AdverioTracking.getStoragePageId(),
      },
    });
  },

  sponsored_search({ payload: { q, products, r, pn, fl, isCurrent, cliente_id } }) {
    const { currentRoute } = AdverioTracking.getStorageRoute();
    if (currentRoute !== SCREEN.RESULT && currentRoute !== SCREEN.PRODUCT_DETAIL) return;
    AdverioTracking.updatePageId();
    AdverioTracking.sendEvent({
      type: EVENTS.SPONSORED_SEARCH.ADVERIO,
      isCurrent,
      url: `${settings.URL_ORIGIN}busca?terms=${encode(q)}&p=${pn}`,
      data: { _vId: cliente_id, q, products, r, pn, fl },
    });
  },

  product_detail({ payload }) {
    AdverioTracking.updatePageId();
    AdverioTracking.sendEvent({
      type: EVENTS.PRODUCT_DETAIL.ADVERIO,
      url:
        settings.URL_ORIGIN +
        encodePath(payload.urlDetails?.replace('/', '') ?? '') +
        sponsoredPart(payload.sponsoredTag),
      data: {
        productId: payload.produto_PLU,
        offerId: payload.produto_PLU,
        price: cents(payload.produto_ValorUnitario),
        _vId: payload.cliente_id,
        displayedStock: payload.stock,
      },
    });
  },

  list_product({ payload: { category = '', products, r, pn, fl, isCurrent, cliente_id } }) {
    AdverioTracking.updatePageId();
    AdverioTracking.sendEvent({
      type: EVENTS.SPONSORED_CATEGORY.ADVERIO,
      isCurrent,
      url: `${settings.URL_ORIGIN}categoria${encodePath(category)}?p=${pn}`,
      data: { _vId: cliente_id, r, fl, products, pn },
    });
  },
});

/** Reports to the retail media service, but only for the grocery store. */
export function sendEventAdverio(event: string, payload: Tracked['payload'], sections?: readonly string[]) {
  const { app_origin, appOrigin } = payload as { readonly app_origin?: string; readonly appOrigin?: string };
  if (isSponsoredOrigin(app_origin ?? appOrigin)) sendSponsored(event, payload, sections);
}

const LONGEST_NAME = 50;

/** Encodes each entry, so that commas only separate entries. */
export function formatProductsFloodlight(payload: DataOf<'ecommerce_purchase'>) {
  const { value, transaction_id } = payload;
  const lines = purchasedProducts(payload);
  const list = (entryOf: (line: (typeof lines)[number]) => unknown) =>
    lines.map((line) => encode(String(entryOf(line)))).join(',');
  return {
    productsId: list(({ PLU }) => PLU),
    productsName: list(({ item_name }) => item_name?.slice(0, LONGEST_NAME).replace(/\s/g, '-')),
    productsPrice: list(({ price }) => price),
    productsQuantity: list(({ quantity }) => quantity),
    value,
    transactionId: transaction_id,
    basketValue: value,
    basketQuantity: lines.reduce((sum, { quantity }) => sum + quantity, 0),
  };
}

const floodlight = new FloodlightService();

export const AdverioSdk = {
  ecommercePurchase: async ({ payload }: Tracked<'ecommerce_purchase'>) => {
    const { id } = await getAdvertisingInfo().catch(() => ({ id: '' }));
    floodlight.purchasePixel(formatProductsFloodlight(payload), id).catch(() => {});

    if (!isSponsoredOrigin(payload.app_origin)) return;
    AdverioTracking.updatePageId();
    AdverioTracking.sendEvent({
      type: EVENTS.ECOMMERCE_PURCHASE.ADVERIO,
      url: `${settings.URL_ORIGIN}checkout`,
      data: {
        orderId: payload.transaction_id,
        lproduct: mapProductsToPurchaseEvent(purchasedProducts(payload)),
        _vId: payload.cliente_id,
      },
    });
  },
  legacyHandler: ({ event, payload, sections }: Tracked) => sendEventAdverio(event, payload, sections),
};
