/*
 * Reports the start of a checkout and the purchases it ends in, and builds extra fields for screen
 * views. Each finished order is turned by purchaseOf into the payload of one purchase event.
 * mountCheckoutInfo sends nothing itself; it stands outside the withSafeReports wrapper because
 * its caller needs the returned object, and an error in it would reach that caller.
 */
import type { ZOVAnalyticsCheckoutStepEnum } from '@/core/enums/ZOVAnalyticsCheckoutStepEnum';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { analyticsParameter, anayliticsParameterMapper } from '@/utils/analyticsParameters';
import { dayjs } from '@/utils/dayjs';

import type { TrackedProduct } from '../EventData';
import { withSafeReports, report } from './report';

type Maybe<T> = T | null | undefined;

interface BasketGroup {
  readonly id?: Maybe<string | number>;
  readonly freightPrice?: Maybe<number>;
  readonly freightPricePromotion?: Maybe<number>;
  readonly subtotal?: Maybe<number>;
  readonly subtotalPromotion?: Maybe<number>;
  readonly totalPrice?: Maybe<number>;
  readonly totalPricePromotion?: Maybe<number>;
}

interface FinishedOrder {
  readonly id?: Maybe<string | number>;
  readonly basketGroupBaseId?: Maybe<string | number>;
  readonly productList?: Maybe<readonly TrackedProduct[]>;
  readonly subtotalPromotion?: Maybe<number>;
  readonly totalPrice?: Maybe<number>;
  readonly freightPricePromotion?: Maybe<number>;
  /**
   * Start and end of the delivery window; purchaseOf joins them into one text.
   */
  readonly barrelHourIni?: Maybe<string>;
  readonly barrelHourEnd?: Maybe<string>;
  /**
   * Only the name of the first entry is reported.
   */
  readonly paymentFormList?: Maybe<readonly { readonly name?: Maybe<string> }[]>;
  readonly deliveryType?: Maybe<string>;
  readonly dayChoosed?: Maybe<string>;
  readonly sellerOut?: Maybe<{ readonly sellerId?: Maybe<string | number> }>;
}

/**
 * Fields written with "?? undefined" turn null into undefined but keep a real 0, such as free
 * freight. The hour of purchase is the clock time at which this function runs, not a value of the
 * order, so it should be called right after the order is placed.
 */
const purchaseOf = (order: FinishedOrder, appOrigin: string | undefined) => {
  // Missing or empty ends are dropped before joining: 08:00 and 10:00 give "08:00 - 10:00", 08:00
  // alone gives "08:00", and neither gives an empty string.
  const window = [order.barrelHourIni, order.barrelHourEnd].filter(Boolean).join(' - ');
  // The item price uses || and so skips 0 as well as null: a unitPricePromotion of 0 with a
  // unitPrice of 5 gives 5, and 0 is sent only if neither holds a price.
  return {
    ecommerceBundle: (order.productList ?? []).map((product) => ({
      PLU: product.sku,
      item_id: product.id,
      item_name: product.name,
      quantity: product.quantity ?? 0,
      price: product.unitPricePromotion || product.unitPrice || 0,
      currency: 'BRL' as const,
    })),
    transaction_id: String(order.id),
    value: order.subtotalPromotion ?? 0,
    currency: 'BRL' as const,
    periodo_entrega: window,
    pedido_hora_entrega: window,
    pedido_valor_bruto: order.totalPrice ?? undefined,
    pedido_valor_frete: order.freightPricePromotion ?? undefined,
    checkout_06: '1' as const,
    purchase: '1' as const,
    pedido_hora_compra: dayjs().format(ZOVDateFormatEnum.DATE_HHmm),
    basketGroupBaseId: order.basketGroupBaseId ?? undefined,
    app_origin: appOrigin,
    ...anayliticsParameterMapper({}, [
      analyticsParameter(order.paymentFormList?.[0]?.name, 'pedido_forma_pagamento'),
      analyticsParameter(order.deliveryType, 'pedido_tipoFrete'),
      analyticsParameter(order.dayChoosed, 'pedido_data_entrega'),
      analyticsParameter(order.sellerOut?.sellerId, 'seller_id'),
    ]),
  };
};

export const CheckoutAnalytics = {
  ...withSafeReports({
    onBeginCheckout: ({ products }: { readonly products: readonly TrackedProduct[] }) =>
      report('begin_checkout', { products }),

    /** Reports one purchase per placed order. */
    onFinishCheckout: (
      orders: readonly { readonly content?: Maybe<FinishedOrder> }[],
      appOrigin: string | undefined,
    ) => {
      // Entries without content are skipped, so three entries of which one is empty give two
      // purchases, in list order. Earlier calls are not remembered: passing the same orders again
      // reports them again.
      for (const { content } of orders) if (content) report('ecommerce_purchase', purchaseOf(content, appOrigin));
    },
  }),

  /** Returns additional fields for the screen views of the scan-and-go checkout. */
  mountCheckoutInfo: ({
    basketGroup,
    step,
    storeId,
  }: {
    readonly basketGroup: BasketGroup;
    readonly step: ZOVAnalyticsCheckoutStepEnum;
    readonly storeId: Maybe<string | number>;
  }) => ({
    'checkoutInfo.cartId': String(basketGroup.id),
    'checkoutInfo.checkoutStep': step,
    'checkoutInfo.freightPrice': String(basketGroup.freightPrice),
    'checkoutInfo.freightPricePromotion': String(basketGroup.freightPricePromotion),
    'checkoutInfo.subTotalPrice': String(basketGroup.subtotal),
    'checkoutInfo.subTotalPricePromotion': String(basketGroup.subtotalPromotion),
    'checkoutInfo.storeId': String(storeId),
    'checkoutInfo.totalPrice': String(basketGroup.totalPrice),
    'checkoutInfo.totalPricePromotion': String(basketGroup.totalPricePromotion),
  }),
};
