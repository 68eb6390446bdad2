import { BaseModel } from './BaseModel';

type Id = string | number;
type Maybe<T> = T | null | undefined;

export interface OrderAddress {
  readonly street?: Maybe<string>;
  readonly number?: Maybe<Id>;
  readonly neighborhood?: Maybe<string>;
  readonly city?: Maybe<string>;
  readonly state?: Maybe<string>;
  readonly cep?: Maybe<string>;
}

export interface OrderPayment {
  readonly name?: Maybe<string>;
  readonly holderName?: Maybe<string>;
  readonly number?: Maybe<Id>;
  readonly total?: Maybe<number>;
}

export interface OrderProduct {
  readonly id: Id;
  readonly name?: Maybe<string>;
  readonly thumbPath?: Maybe<string>;
  readonly quantity?: Maybe<number>;
  readonly unitPrice?: Maybe<number>;
  readonly unitPricePromotion?: Maybe<number>;
  readonly totalPrice?: Maybe<number>;
}

interface OrderSeller {
  readonly sellerId?: Maybe<Id>;
  readonly sellerName?: Maybe<string>;
  readonly sellerDeliveryEstimateDays?: Maybe<number>;
  /** Only of other sellers than the brand. */
  readonly sellerFreight?: Maybe<{ readonly sellerDeliveryEstimateDays?: Maybe<number> }>;
}

/** One delivery of what a customer bought; those of the same purchase share the group's ids. Amounts are reais. */
export class OrderModel extends BaseModel {
  id: Maybe<Id> = undefined;
  soldDate: Maybe<string> = undefined;
  soldPrice: Maybe<number> = undefined;
  /** A key of `ZOVOrderStatusEnum`. */
  statusCode: Maybe<string> = undefined;
  /** A value of `ZOVOrderDeliveryTypeEnum`. */
  deliveryType: Maybe<string> = undefined;
  /** "YYYY-MM-DD" or "DD/MM/YYYY", maybe with a time behind it. */
  dayChoosed: Maybe<string> = undefined;
  timeChoosed: Maybe<{ readonly ini?: Maybe<string>; readonly end?: Maybe<string> }> = undefined;
  shippingAddress: Maybe<OrderAddress> = undefined;
  billingAddress: Maybe<OrderAddress> = undefined;
  paymentFormList: Maybe<readonly OrderPayment[]> = undefined;
  productList: Maybe<readonly OrderProduct[]> = undefined;
  subtotalPromotion: Maybe<number> = undefined;
  freightPricePromotion: Maybe<number> = undefined;
  discountValue: Maybe<number> = undefined;
  totalPrice: Maybe<number> = undefined;
  totalPricePromotion: Maybe<number> = undefined;
  eligibleToChangePayment: Maybe<boolean> = undefined;
  shareKey: Maybe<string> = undefined;
  needReschedule: Maybe<boolean> = undefined;
  automaticRescheduled: Maybe<boolean> = undefined;
  sellerOut: Maybe<OrderSeller> = undefined;
  basketGroupOut: Maybe<{ readonly baseId?: Maybe<Id> }> = undefined;
  basketGroupBaseId: Maybe<Id> = undefined;
  deliveryOutList: Maybe<readonly unknown[]> = undefined;
  deliveryInfo: Maybe<{ readonly deliveryOrderStatus?: Maybe<string>; readonly deliveryName?: Maybe<string> }> =
    undefined;
  /** The number that customers know the delivery by. */
  baseId: Maybe<Id> = undefined;
  basketGroupId: Maybe<Id> = undefined;
  sellerInfo: Maybe<OrderSeller> = undefined;
  dayChosen: Maybe<string> = undefined;
  initialHour: Maybe<string> = undefined;
  finalHour: Maybe<string> = undefined;
  storeName: Maybe<string> = undefined;
  /** `status` is a value of `ZOVOrderCancellationStatusEnum`. */
  statusCancel: Maybe<{ readonly status?: Maybe<string>; readonly createDate?: Maybe<string> }> = undefined;
  canCancel: Maybe<boolean> = undefined;
  orderInGroup: Maybe<Id> = undefined;
  /** Such as "Entrega 1 - Supermercado". */
  deliveryDescription: Maybe<string> = undefined;
  /** Sent by the distribution centre: it comes within some business days. */
  fromCdNal: Maybe<boolean> = undefined;
  fromSeller: Maybe<boolean> = undefined;
  deliveryEstimateBusinessDays: Maybe<number> = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
