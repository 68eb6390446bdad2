import type { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';

type Id = string | number;
type Maybe<T> = T | null | undefined;

/** One delivery of a purchase. */
export interface PlacedOrder {
  /** The order number shown to the customer. */
  readonly id: Id;
  /** Only for other sellers than the brand. */
  readonly sellerId: Maybe<Id>;
  readonly sellerName: Maybe<string>;
  readonly sellerFreight: Maybe<{ readonly sellerDeliveryEstimateDays?: Maybe<number> }>;
  readonly creationType: Maybe<ZOVCreationTypeEnum>;
  readonly deliveryInfo: {
    /** "DD/MM/YYYY", or empty. */
    readonly dayChoosed: string;
    /** "HH:mm" */
    readonly ini: Maybe<string>;
    readonly end: Maybe<string>;
    /** Name of the delivery option. */
    readonly name: Maybe<string>;
    /** Business days until delivery; only for the brand's own orders. */
    readonly intelipostDays?: Maybe<number>;
  };
}

export interface OrderResume {
  /** The purchase's number. */
  readonly id: Id;
  readonly orders: readonly PlacedOrder[];
}

/** An order as the back-end returns it right after the purchase. */
export interface ResumedOrder {
  readonly id: Id;
  readonly basketId?: Maybe<Id>;
  readonly creationType?: PlacedOrder['creationType'];
  readonly basketGroupOut?: Maybe<{ readonly baseId?: Maybe<Id> }>;
  readonly deliveryOutList?: Maybe<
    readonly {
      /** A date as text. */
      readonly dayChoosed?: Maybe<string>;
      readonly ini?: Maybe<string>;
      readonly end?: Maybe<string>;
      readonly name?: Maybe<string>;
    }[]
  >;
  readonly sellerOut?: Maybe<Partial<Pick<PlacedOrder, 'sellerId' | 'sellerName' | 'sellerFreight'>>>;
}
