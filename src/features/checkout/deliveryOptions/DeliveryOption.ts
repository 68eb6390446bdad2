/** A way to get the goods: what the back-end offers for a postal code, or pick-up in a store. */
export interface DeliveryOption {
  /** The back-end's name of the delivery type. */
  readonly name: string;
  readonly typeId?: number;
  /** The store that serves it. */
  readonly storeId?: number;
  /** "<brand> - <store>" */
  readonly storeName?: string | null;
  readonly erpCode?: string;
  /** It can be chosen now. */
  readonly isAvailable?: boolean;
  /** The first slot, "HH:MM" or "HHhMM". */
  readonly ini?: string | null;
  readonly end?: string | null;
  readonly text?: string | null;
  /** Only of a pick-up. */
  readonly type?: string;
  /** What a saved slot calls a pick-up. */
  readonly deliveryTypeName?: string;
}

/** As the back-end tells it. */
export interface RawDeliveryOption extends Omit<DeliveryOption, 'typeId' | 'storeId'> {
  readonly typeid: number;
  readonly storeid: number;
}

export const toDeliveryOption = ({ typeid, storeid, ...others }: RawDeliveryOption): DeliveryOption => ({
  ...others,
  typeId: typeid,
  storeId: storeid,
});
