import type { ZOVPaymentPixStatusEnum } from '@/core/enums/ZOVPaymentPixStatusEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { RequestSettings } from '@/core/http/request';
import type { Showcase } from '@/core/models/BasketGroup';
import type { CartContent } from '@/features/checkout/cart/actions';

import type { InstallmentOption } from './amounts/installments';
import type { ResumedOrder } from './order/OrderResume';

type Id = string | number;

/** A payment form as the back-end sends it. Sizes are in digits. */
export interface PaymentForm {
  readonly id: Id;
  readonly name: string;
  readonly code: string;
  readonly creditCard?: boolean;
  readonly foodCard?: boolean;
  readonly nurCard?: boolean;
  readonly saveOnSafe?: boolean;
  readonly forceValue?: number | null;
  /** Fields that the order must contain: their names, or records with a `code`. */
  readonly attributeList?: readonly (string | { readonly code: string })[] | null;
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

/** Asks which discounts the selected payments bring. Amounts are in reais. */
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

/** Status of a Pix payment, with the code that pays it. */
interface PixPayment {
  readonly qrCode?: string | null;
  readonly expirationDate?: string | null;
  readonly status?: ZOVPaymentPixStatusEnum | null;
}

/** Payment requests of the department stores. */
export class LegacyPaymentService<Installments = readonly InstallmentOption[]> extends BaseService {
  constructor(settings?: RequestSettings) {
    super(API.ECOMMERCE, settings);
  }

  /** Validates the cart for the checkout and returns it. */
  getCheckout(basketGroupId: Id) {
    return this.get<object | null>(`v2/baskets/${basketGroupId}/validate/checkout`);
  }

  getPaymentOptions(basketGroupId: Id) {
    return this.get<Content<PaymentFormGroups>>(`v2/checkout/paymentOptions/${basketGroupId}`);
  }

  /** Returns the cart with the discounts that the selected payments bring. */
  processOffer(basketGroupId: Id, offer: OfferRequest) {
    return this.post<Content<ProcessedOffer>>(`v2/checkout/processOffer/${basketGroupId}`, offer);
  }

  /** Places the order. */
  finishPayment(order: OrderRequest) {
    return this.post<{ readonly content?: FinishedPayment | null }>(`v2/checkout/process/${order.basketId}`, order);
  }

  /** Returns the orders of a purchase, by the purchase's number. */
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

  /** Returns the maximum amount for each card of a split payment. */
  summarizePaymentMethodsValues(basketGroupId: Id, payments: { readonly paymentFormList: readonly object[] }) {
    return this.post<
      Content<{ readonly paymentFormList: readonly { readonly id: Id; readonly maxValue: number | null }[] }>
    >(`v2/checkout/summarizePaymentMethodValues/${basketGroupId}`, payments);
  }
}
