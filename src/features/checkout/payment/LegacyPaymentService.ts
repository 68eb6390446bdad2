import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { RequestSettings } from '@/core/http/request';
import type { CartContent } from '@/features/checkout/cart/actions';
import type { Showcase } from '@/models/BasketGroup';

import type { InstallmentOption } from './amounts/installments';
import type { ResumedOrder } from './order/OrderResume';

type Id = string | number;

/** A form of payment as the back-end tells it; sizes are in digits. */
export interface PaymentForm {
  readonly id: Id;
  readonly name: string;
  readonly code: string;
  readonly creditCard?: boolean;
  readonly foodCard?: boolean;
  readonly nurCard?: boolean;
  readonly saveOnSafe?: boolean;
  readonly forceValue?: number | null;
  readonly attributeList?: readonly string[] | null;
  readonly securityCodeSize?: number;
  readonly cardNumberSize?: number;
  readonly associatedPaymentFormIds?: readonly Id[] | null;
}

interface PaymentFormGroups {
  readonly paymentFormGroupList: readonly {
    readonly code?: string;
    readonly paymentFormList: readonly PaymentForm[];
  }[];
  readonly canUseDoublePayment: boolean;
  readonly canUseFoodCardOnly: boolean;
  readonly expensiveBasketId?: Id | null;
}

/** What each chosen payment pays, in reais. */
export interface OfferRequest {
  readonly paymentFormList: readonly object[];
  readonly voucherValue?: number | undefined;
  readonly barrelRegionChosenId?: Id | undefined;
  readonly dayChosen?: string | undefined;
}

interface ProcessedOffer extends CartContent {
  readonly basketGroupProcessOfferOut?: { readonly totalPricePromotion?: number } | null;
  readonly totalPricePromotion?: number;
  readonly voucherValue?: number | null;
  readonly expensiveBasketId?: Id | null;
  readonly showcase?: Showcase | null;
}

interface Content<T> {
  readonly content: T;
}

export interface OrderRequest {
  readonly basketId: Id;
  readonly [field: string]: unknown;
}

interface FinishedPayment {
  /** The purchase's number. */
  readonly baseId?: Id | null;
  readonly paymentExpirationAtMillis?: number | null;
}

/** How a Pix payment stands, with the code by which it is paid. */
interface PixPayment {
  readonly qrCode?: string | null;
  readonly expirationDate?: string | null;
  readonly status?: string | null;
}

/** The payment of the department stores. */
export class LegacyPaymentService<Installments = readonly InstallmentOption[]> extends BaseService {
  constructor(settings?: RequestSettings) {
    super(API.ECOMMERCE, settings);
  }

  /** The cart, and whether it can be paid. */
  getCheckout(basketGroupId: Id) {
    return this.get<object | null>(`v2/baskets/${basketGroupId}/validate/checkout`);
  }

  getPaymentOptions(basketGroupId: Id) {
    return this.get<Content<PaymentFormGroups>>(`v2/checkout/paymentOptions/${basketGroupId}`);
  }

  /** The cart with the offers that the chosen payments bring. */
  processOffer(basketGroupId: Id, offer: OfferRequest) {
    return this.post<Content<ProcessedOffer>>(`v2/checkout/processOffer/${basketGroupId}`, offer);
  }

  /** Places the order. */
  finishPayment(order: OrderRequest) {
    return this.post<{ readonly content?: FinishedPayment | null }>(`v2/checkout/process/${order.basketId}`, order);
  }

  /** The orders of a purchase, by its number. */
  getOrderResume(purchase: Id) {
    return this.get<{ readonly content?: readonly ResumedOrder[] | null }>(`v2/order/orderResume/${purchase}`);
  }

  fetchPixQrCode(basketGroupId: Id): Promise<{ readonly content?: PixPayment | null }> {
    return this.post(`v2/checkout/qrcode/${basketGroupId}`);
  }

  getInstallmentOptions(basketGroupId: Id, paymentId: Id, creditCardAmount?: number) {
    const path = `v2/checkout/installmentOptions/${basketGroupId}/${paymentId}`;
    return this.get<Content<Installments>>(path, creditCardAmount ? { creditCardAmount } : null);
  }

  /** How much each card of a split may pay. */
  summarizePaymentMethodsValues(basketGroupId: Id, payments: { readonly paymentFormList: readonly object[] }) {
    return this.post<Content<{ readonly paymentFormList: readonly { readonly id: Id; readonly maxValue: number }[] }>>(
      `v2/checkout/summarizePaymentMethodValues/${basketGroupId}`,
      payments,
    );
  }
}
