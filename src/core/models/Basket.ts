/*
 * Models the products that a customer buys from one seller and derives savings, the kind of
 * delivery and product models from the response. The constructor works in two steps: `bind` copies
 * the known fields, then the derived ones are computed from them and replace any received values
 * of the same name. The flat list and the shelves are converted separately, so a product in both
 * is two objects, and changing one doesn't change the other.
 */
import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import type { ZOVInvalidCheckoutReasonEnum } from '@/core/enums/ZOVInvalidCheckoutReasonEnum';

import { BaseModel } from './BaseModel';
import { CartProduct } from './CartProduct';

type Maybe<T> = T | null | undefined;

export interface BasketCoupon {
  readonly cuponName?: Maybe<string>;
  /** Discount in reais. */
  readonly cuponValue?: Maybe<number>;
}

/** Delivery time of a basket: a slot, or the shipping method of a seller. */
export interface BasketSchedule {
  /** "YYYY-MM-DD" */
  readonly barrelDay?: Maybe<string>;
  /** "HH:mm" */
  readonly barrelHourIni?: Maybe<string>;
  readonly barrelHourEnd?: Maybe<string>;
  readonly intelipostMethodId?: Maybe<number>;
  readonly intelipostDeliveryEstimateBusinessDays?: Maybe<number>;
}

/** Shipping method of a seller. */
export interface QuotationOption {
  readonly methodId: number;
  /** In reais. */
  readonly cost?: Maybe<number>;
  readonly estimateBusinessDays?: Maybe<number>;
}

export interface ShelfGroup {
  readonly name: string;
  readonly products: readonly CartProduct[];
}

/**
 * Creation types whose baskets count as dynamic deliveries. The element type is unknown so that
 * `includes` also accepts a missing type, for which it returns false.
 */
const dynamic: readonly unknown[] = [ZOVCreationTypeEnum.MARKETPLACE, ZOVCreationTypeEnum.CHECKOUT_CD_NAL];

const cartProducts = (list: readonly object[]) => list.map((product) => new CartProduct(product));

/** Products from one seller. Amounts are in reais. */
export class Basket extends BaseModel {
  /**
   * The cast hides that `id` is undefined in a basket made without a source.
   */
  id = undefined as unknown as number;
  brand = undefined as Maybe<string>;
  creationType = undefined as Maybe<ZOVCreationTypeEnum>;
  description = undefined as Maybe<string>;
  orderInGroup = undefined as Maybe<number>;
  storeId = undefined as Maybe<number>;
  version = undefined as Maybe<number>;
  specialDelivery = undefined as Maybe<boolean>;
  customerId = undefined as Maybe<number>;
  addressId = undefined as Maybe<number>;
  deliveryTypeId = undefined as Maybe<number>;
  zipCode = undefined as Maybe<string>;
  totalPrice = undefined as Maybe<number>;
  totalPricePromotion = undefined as Maybe<number>;
  freightPricePromotion = undefined as Maybe<number>;
  freightPrice = undefined as Maybe<number>;
  subtotalPromotion = undefined as Maybe<number>;
  subtotal = undefined as Maybe<number>;
  paymentTotalPromotion = undefined as Maybe<number>;
  totalSubscriptionPricePromotion = undefined as Maybe<number>;
  status = undefined as unknown;
  /** Whether the basket contains alcohol that this customer may not buy. */
  invalidAlcoholicProducts = undefined as unknown;
  coupons = undefined as Maybe<readonly BasketCoupon[]>;
  rules = undefined as unknown;
  /**
   * Received as plain objects; the constructor replaces them with CartProduct instances.
   */
  productList = undefined as Maybe<readonly CartProduct[]>;
  storeTypeUrl = undefined as Maybe<string>;
  /** Maximum number of units for this delivery. */
  limitQuantity = undefined as Maybe<number>;
  discount = undefined as Maybe<number>;
  importedFromLegacy = undefined as unknown;
  needToProcess = undefined as unknown;
  appOrigin = undefined as unknown;
  checkout = undefined as unknown;
  validForCheckout = undefined as Maybe<boolean>;
  limitedByBuyLimit = undefined as unknown;
  limitedByStockLimit = undefined as unknown;
  limitedByFreightLimit = undefined as unknown;
  customerWithContractRunning = undefined as unknown;
  customerIsEmployee = undefined as unknown;
  productShelfList = undefined as Maybe<readonly ShelfGroup[]>;
  dynamicDelivery = undefined as unknown;
  createdDate = undefined as unknown;
  lastmodifiedDate = undefined as unknown;
  nurpayment = undefined as unknown;
  /** Empty for the store's own products. */
  sellerId = undefined as Maybe<string | number>;
  sellerName = undefined as Maybe<string>;
  basketGroupId = undefined as Maybe<string | number>;
  sellerFreight = undefined as Maybe<{ readonly sellerDeliveryEstimateDays?: Maybe<number> }>;
  invalidCheckoutReason = undefined as Maybe<ZOVInvalidCheckoutReasonEnum>;
  schedule = undefined as Maybe<BasketSchedule>;
  /** Whether the basket ships by a method that the customer selects, instead of in a delivery slot. */
  isDynamicDelivery = false;
  quotationOptions = undefined as Maybe<{ readonly options?: Maybe<readonly QuotationOption[]> }>;
  /**
   * Computed once, in the constructor. Changing a total afterwards doesn't update it.
   */
  saved: number;
  savedWithoutFreight: number;

  /**
   * Takes no mapper, unlike BaseModel, so the source must use the field names above.
   */
  constructor(source?: object | null) {
    // The source isn't passed up: the base constructor would bind before this class's fields
    // exist, and their initialisers would then overwrite the result.
    super();
    // These two fields have no initialiser, so they get a value before `bind`. It is provisional,
    // as the computation below replaces it even without a source.
    this.saved = 0;
    this.savedWithoutFreight = 0;
    this.bind(source);

    // Read after `bind`; earlier, all five would still be undefined.
    const { totalPrice, totalPricePromotion, totalSubscriptionPricePromotion, subtotal, subtotalPromotion } = this;
    // Totals of 100 and 80 with a subscription amount of 5 give 15. A missing subscription amount
    // counts as 0. For the two totals, null counts as 0 as well, but undefined makes the result
    // NaN.
    this.saved = Number(totalPrice) - Number(totalPricePromotion) - (totalSubscriptionPricePromotion || 0);
    // Compares the subtotals and ignores the subscription amount: 90 and 75 give 15.
    this.savedWithoutFreight = Number(subtotal) - Number(subtotalPromotion);
    // Decided by the creation type alone; a value of this name in the response is overwritten.
    this.isDynamicDelivery = dynamic.includes(this.creationType);
    // `&&=` leaves null and undefined as they are, so a missing list can still be told from an
    // empty one.
    this.productList &&= cartProducts(this.productList);
    // Builds new shelf objects, so those of the response stay unchanged.
    this.productShelfList &&= this.productShelfList.map((shelf) => ({
      ...shelf,
      products: cartProducts(shelf.products),
    }));
  }
}

/** Whether the customer collects the basket in one of the stores. It then has that store's address. */
export const isBasketPickedUp = (
  { addressId }: Pick<Basket, 'addressId'>,
  stores: readonly ({ readonly addressId?: unknown } | null | undefined)[],
) => stores.some((store) => store?.addressId === addressId);
