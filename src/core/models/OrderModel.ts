/*
 * Defines the shape of an order and the records nested in it. OrderModel starts with its fields
 * undefined and binds an optional source over them. The constructor computes nothing itself, so
 * related fields, such as the two forms of the delivery day, have to be supplied consistently by
 * whoever builds the source. Nearly all values may be null or undefined, and readers must handle
 * both.
 */
import type { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import type { ZOVOrderDeliveryTypeEnum } from '@/core/enums/ZOVOrderDeliveryTypeEnum';
import type { ZOVOrderStatusEnum } from '@/core/enums/ZOVOrderStatusEnum';

import { BaseModel } from './BaseModel';

/**
 * Ids may arrive as text or number, and 12 === '12' is false, so convert both sides before
 * comparing them strictly.
 */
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

/**
 * Only id is required; names, quantities and prices can each be absent, so check them before
 * calculating with them.
 */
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
  /**
   * A seller's delivery estimate can sit directly on this record or inside its freight record, so
   * a reader may have to look in both places.
   */
  readonly sellerName?: Maybe<string>;
  readonly sellerDeliveryEstimateDays?: Maybe<number>;
  /** Only for other sellers. */
  readonly sellerFreight?: Maybe<{ readonly sellerDeliveryEstimateDays?: Maybe<number> }>;
}

/** One delivery of a purchase. All deliveries of a purchase share its group ids. Amounts are in reais. */
export class OrderModel extends BaseModel {
  id: Maybe<Id> = undefined;
  soldDate: Maybe<string> = undefined;
  soldPrice: Maybe<number> = undefined;
  /**
   * Holds a key of the enum object, not one of its values, unlike the status inside statusCancel.
   * Look the key up in the enum before comparing it with a value.
   */
  statusCode: Maybe<keyof typeof ZOVOrderStatusEnum> = undefined;
  deliveryType: Maybe<ZOVOrderDeliveryTypeEnum> = undefined;
  /** "YYYY-MM-DD" or "DD/MM/YYYY", possibly followed by a time. */
  dayChoosed: Maybe<string> = undefined;
  /**
   * Nests the start and end of the slot, whereas initialHour and finalHour hold them flat.
   * Changing one form later doesn't update the other.
   */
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
  /**
   * The elements are unknown, so the compiler demands a type check before any of their fields can
   * be read.
   */
  deliveryOutList: Maybe<readonly unknown[]> = undefined;
  deliveryInfo: Maybe<{ readonly deliveryOrderStatus?: Maybe<string>; readonly deliveryName?: Maybe<string> }> =
    undefined;
  /** Order number that the customer sees. */
  baseId: Maybe<Id> = undefined;
  basketGroupId: Maybe<Id> = undefined;
  sellerInfo: Maybe<OrderSeller> = undefined;
  dayChosen: Maybe<string> = undefined;
  initialHour: Maybe<string> = undefined;
  finalHour: Maybe<string> = undefined;
  storeName: Maybe<string> = undefined;
  statusCancel: Maybe<{
    readonly status?: Maybe<ZOVOrderCancellationStatusEnum>;
    readonly createDate?: Maybe<string>;
  }> = undefined;
  canCancel: Maybe<boolean> = undefined;
  orderInGroup: Maybe<Id> = undefined;
  /** Such as "Entrega 1 - Supermercado". */
  deliveryDescription: Maybe<string> = undefined;
  /** Whether the distribution centre ships the order, which takes some business days. */
  fromCdNal: Maybe<boolean> = undefined;
  fromSeller: Maybe<boolean> = undefined;
  deliveryEstimateBusinessDays: Maybe<number> = undefined;

  constructor(source?: object | null) {
    super();
    // Has to come after super(), because the field initialisers run as super() returns and would
    // reset values bound before that to undefined.
    this.bind(source);
  }
}
