/*
 * Reports the way from the opened cart to the placed order, and repeated purchases. Cart products
 * are converted through a field map before they are sent. The numbered checkout fields mark the
 * steps, from checkout_01 for the opened cart to checkout_06 for the finish button. No step is
 * remembered here, so the order of the events is the order in which callers invoke the functions.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { AnalyticsFirebaseCartProducts } from '@/core/models/AnalyticsProducts';
import { FirebaseCartProductsMap } from '@/core/models/fieldMaps';
import { analyticsParameter, anayliticsParameterMapper } from '@/utils/analyticsParameters';

import type { TrackedProduct } from '../EventData';
import { withSafeReports, report } from './report';

interface Basket {
  readonly productList?: readonly TrackedProduct[] | null;
}
interface OfOrigin {
  readonly appOrigin: string | undefined;
}
interface OfBaskets extends OfOrigin {
  readonly baskets?: readonly Basket[] | null | undefined;
}
/**
 * The index signature admits fields of the caller's own, which openCart copies into the event.
 */
interface OpenCart extends Basket {
  readonly sections?: readonly string[];
  readonly screenName?: string;
  readonly storeId?: number | string | null;
  readonly [field: string]: unknown;
}

/**
 * A missing or null list gives an empty array, so callers can map over baskets without checking
 * them.
 */
const productsOf = ({ productList }: Basket) =>
  (productList ?? []).map((product) => new AnalyticsFirebaseCartProducts(product, FirebaseCartProductsMap));

export const CartAnalytics = withSafeReports({
  // The order of the spreads settles conflicts: further fields override the product list and the
  // origin, and the mapped parameters override both. The previous screen is the last entry of
  // sections, so ['home', 'offers'] yields 'offers', and an absent or empty list yields undefined.
  openCart: ({ productList, sections, screenName, storeId, ...further }: OpenCart) =>
    report(
      'open_cart_screen',
      {
        checkout_01: '1',
        lista_produtos: productsOf({ productList }),
        app_origin: ZOVAppProductEnum.ECOM,
        ...further,
        ...anayliticsParameterMapper({}, [
          analyticsParameter(storeId, 'loja_id'),
          analyticsParameter(screenName, 'nome_tela'),
          analyticsParameter(sections?.at(-1), 'nome_tela_anterior'),
        ]),
      },
      sections,
    ),
  // Products stay grouped by basket: one basket with a product and one without a list give
  // [[product], []].
  closeCart: ({ baskets, appOrigin }: OfBaskets) =>
    report('close_cart_screen', { lista_produtos: (baskets ?? []).map(productsOf), app_origin: appOrigin }),

  openDateHour: ({ baskets, appOrigin }: OfBaskets) =>
    report('open_cart_hour_date_screen', {
      checkout_02: 1,
      app_origin: appOrigin,
      lista_produtos: (baskets ?? []).map(productsOf),
    }),
  openPay: ({ appOrigin }: OfOrigin) => report('open_pay_screen', { checkout_03: 1, app_origin: appOrigin }),
  payFormPress: ({ paymentMethod, appOrigin }: OfOrigin & { readonly paymentMethod: string }) =>
    report('pay_form_press', { forma_pagamento: paymentMethod, app_origin: appOrigin }),
  openFormPay: ({ appOrigin }: OfOrigin) => report('open_form_card_screen', { checkout_04: 1, app_origin: appOrigin }),
  openSummaryOrder: ({ appOrigin }: OfOrigin) =>
    report('open_summary_order_screen', { checkout_05: 1, app_origin: appOrigin }),
  pressFinishBuy: ({ appOrigin }: OfOrigin) => report('press_finish_buy', { checkout_06: 1, app_origin: appOrigin }),
  openOrderDetail: ({ orderNumber, appOrigin }: OfOrigin & { readonly orderNumber: string | number }) =>
    report('order_success', { pedido_id: orderNumber, app_origin: appOrigin }),

  // Sends the products as they come, without the field map that the cart events use.
  rebuyOrder: ({ products }: { readonly products: readonly TrackedProduct[] }) => report('rebuy', { products }),
});
