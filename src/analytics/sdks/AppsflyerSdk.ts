import { ZOVAnalyticsSAppsflyerEventsEnum as EVENTS } from '@/core/enums/ZOVAnalyticsSAppsflyerEventsEnum';
import { AnalyticsAppsflyerCartProducts, AnalyticsAppsflyerPurchase } from '@/core/models/AnalyticsProducts';
import { AppsflyerCartProductsMap, AppsflyerPurchaseMap } from '@/core/models/fieldMaps';
import { SentryService } from '@/core/reporting/SentryService';
import { appsflyer } from '@/platform/appsflyer/appsflyer';

import { openScreenMapper } from '../mappers/openScreenMapper';
import { purchasedProducts, roundToCents } from '../mappers/products';
import { createSdkDispatcher, type Tracked } from './createSdkDispatcher';
import { formatEventAdobe } from './formatEventAdobe';

type Values = Readonly<Record<string, unknown>>;

export const mapEventNameOpenScreen = (name: string, { nome_tela }: Values) => `${name} - ${nome_tela as string}`;

export const mapEventValue = (record: Values, sections: readonly string[] | '' = '') => ({ ...record, sections });

export const mapEventValueDiscount = (payload: DataWithDiscount) => ({
  ...payload,
  af_content_id: payload.id_desconto,
});
type DataWithDiscount = Values & { readonly id_desconto: string };

function log(eventName: string, eventValue: object) {
  try {
    appsflyer.logEvent(eventName, eventValue);
  } catch (error) {
    const { message } = error as Error;
    SentryService.captureExceptionWithContext(new Error(message), 'Exception event appsflyer', {
      eventName,
      eventValue,
    });
  }
}

/** Handlers for events without a method in `AppsflyerSdk`. */
export const sendEventAppsflyer = createSdkDispatcher({
  add_to_cart({ payload }) {
    const { cliente_id, bpartner, acessibilidade_voz } = payload;
    const product = { ...formatEventAdobe(payload), cliente_id, bpartner, acessibilidade_voz };
    log(
      EVENTS.ADD_TO_CART.APPSFLYER,
      Object.assign(new AnalyticsAppsflyerCartProducts(product, AppsflyerCartProductsMap), {
        af_content_type: 'product',
      }),
    );
  },
  ecommerce_purchase({ payload }) {
    const { value, pedido_valor_frete = 0 } = payload;
    const lines = purchasedProducts(payload);
    log(
      EVENTS.ECOMMERCE_PURCHASE.APPSFLYER,
      Object.assign({ ...payload }, new AnalyticsAppsflyerPurchase(payload, AppsflyerPurchaseMap), {
        af_quantity: lines.map(({ quantity }) => quantity),
        af_price: lines.map(({ price }) => price),
        af_content_id: lines.map(({ item_id }) => String(item_id)),
        af_revenue: roundToCents(value + pedido_valor_frete),
        af_content_type: 'product',
      }),
    );
  },
  product_detail({ payload }) {
    log(EVENTS.PRODUCT_DETAIL.APPSFLYER, {
      ...payload,
      af_price: payload.produto_ValorUnitario,
      af_content: payload.produto_nome,
      af_content_id: payload.produto_PLU,
      af_content_type: 'product',
    });
  },
  af_opened_from_push_notification: ({ payload }) => log(EVENTS.PUSH_NOTIFICATION.APPSFLYER, payload),
});

export const AppsflyerSdk = {
  openScreen: ({ event, payload, sections }: Tracked<'open_screen'>) => {
    const record = openScreenMapper(payload, '-screenName -previousScreenName -searchResult');
    log(mapEventNameOpenScreen(event, record), mapEventValue(record, sections));
  },
  bannerClick: ({ payload }: Tracked<'banner_click'>) =>
    log(EVENTS.BANNER_CLICK.APPSFLYER, {
      ...payload,
      af_content_type: payload.banner_type,
      af_content: payload.nome_banner,
    }),
  activatePromotion: ({ payload }: Tracked<'click_active_md'>) =>
    log(EVENTS.ACTIVE_MD.APPSFLYER, mapEventValueDiscount(payload)),
  legacyHandler: ({ event, payload, sections }: Tracked) => sendEventAppsflyer(event, payload, sections),
};
