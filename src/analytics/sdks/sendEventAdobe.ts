/*
 * Decides what Adobe receives for events that reach the legacy path. The dispatcher picks a method
 * by event name, and these methods reshape the payload, mostly by turning products into Adobe's
 * text format. Any other event is forwarded with its checkout fields flattened if its name is in
 * `forwardedEvents`, and is otherwise dropped. Opening the cart is tracked as a page state,
 * everything else as an action.
 */
import { ZOVAnalyticsEventsEnum } from '@/core/enums/ZOVAnalyticsEventsEnum';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVOrbyAnalyticsEventsEnum as ORBY } from '@/core/enums/ZOVOrbyAnalyticsEventsEnum';
import { AnalyticsAdobeProducts } from '@/core/models/AnalyticsProducts';
import { FirebaseToAdobeProductsMap } from '@/core/models/fieldMaps';
import { adobe } from '@/platform/adobe/adobe';

import { escapeSeparators } from '../mappers/escapeSeparators';
import { mapProductsToAdobeAnalytics } from './adobeProducts';
import { createSdkDispatcher, type SdkEvents, type Tracked } from './createSdkDispatcher';

/** Events that Adobe receives unchanged. */
const forwardedEvents: ReadonlySet<string> = new Set([
  'Loja',
  'products_pagination',
  'select_delivery_type',
  'register_new_address',
  'accessed_via_shared_promotion',
  'clicked_offer_share',
  'TermoBuscaMeuDesconto',
  'MeusDescontosFiltros',
  'FiltroSelecionado',
  'shared_offer',
  ORBY.VIEW_HOME,
  ORBY.CATALOG,
  ORBY.EXTRACT_SCREEN,
  ORBY.EXTRACT_STARS,
  ORBY.PRODUCT_DETAIL_SCREEN,
  ORBY.QUIT_PRODUCT_DETAIL,
  ORBY.NUMBER_CONFIRMATION_SCREEN,
  ORBY.EXCHANGE_COMPLETED_SCREEN,
  ORBY.MV_CANCEL_VOUCHER,
  ORBY.VIEW_ERROR_SCREEN,
]);

/** Moves the fields of `checkoutInfo` to the top level. */
const flat = <P extends object>(payload: P): P => ({
  ...payload,
  ...(payload as { readonly checkoutInfo?: object }).checkoutInfo,
});

const isOfEcommerce = (origin: unknown) => origin === ZOVAppProductEnum.ECOM || origin === ZOVAppProductEnum.ADEGA;

/**
 * Yields a single field, named after the number of sections: three sections and "Carrinho" give
 * `secao_nivel03: 'Carrinho'`.
 */
export const mapSectionsForAdobe = (sections: readonly string[], value: unknown) => ({
  [`secao_nivel0${sections.length}`]: value,
});

const events: SdkEvents = {
  // The record is spread first so that the product text and the amounts converted to text replace
  // the fields of the same name.
  ecommerce_purchase({ event, payload }) {
    const record = flat(payload);
    adobe.trackAction(event, {
      ...record,
      '&&products': mapProductsToAdobeAnalytics(record.ecommerceBundle),
      value: String(record.value),
      pedido_valor_bruto: String(record.pedido_valor_bruto),
      pedido_valor_frete: String(record.pedido_valor_frete),
    });
  },
  footer_tab_click({ payload }) {
    adobe.trackAction(ZOVAnalyticsEventsEnum.INTERACTION.ANALYTICS, {
      ...flat(payload),
      'int.category': 'menu:rodape',
      'int.action': 'click:item',
      'int.label': payload.item,
    });
  },
  // The payload itself describes the removed product. `mapProductsToAdobeAnalytics` accepts a
  // single object as well as a list.
  remove_from_cart({ event, payload }) {
    const { app_origin } = payload;
    adobe.trackAction(event, { '&&products': mapProductsToAdobeAnalytics(payload), app_origin });
  },
  product_detail: ({ event, payload }) =>
    adobe.trackAction(event, { '&&products': `;${escapeSeparators(payload.produto_PLU)};;` }),
  // For the two shop products Adobe gets nothing but the product text; other origins send the
  // whole flattened record.
  begin_checkout({ event, payload }) {
    const record = flat(payload);
    adobe.trackAction(
      event,
      isOfEcommerce(record.app_origin) ? { '&&products': mapProductsToAdobeAnalytics(record.products) } : record,
    );
  },
  open_cart_screen({ payload, sections }) {
    const record = flat(payload);
    const screen = record.nome_tela as string;
    // The field map converts each line to Adobe's names, and `PLU` is then set from `plu`, because
    // `mapProductsToAdobeAnalytics` reads the sku from there. Without a product list, `lines` is
    // undefined and the text comes out empty.
    const lines = record.lista_produtos?.map((line) =>
      Object.assign(new AnalyticsAdobeProducts(line, FirebaseToAdobeProductsMap), { PLU: line.plu }),
    );
    // The section field and the product text come after the record and so take precedence over its
    // fields.
    adobe.trackState(screen, {
      ...record,
      ...(sections ? mapSectionsForAdobe(sections, screen) : {}),
      '&&products': mapProductsToAdobeAnalytics(lines),
    });
  },
  '*': ({ event, payload }: Tracked) => forwardedEvents.has(event) && adobe.trackAction(event, flat(payload)),
};

/** Handles events without a method in `AdobeSdk`. Adobe receives only those it knows. */
export const sendEventAdobe = createSdkDispatcher(events);
