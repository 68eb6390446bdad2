/** A delivery offered for a postal code, or pick-up in a store. */
export interface DeliveryOption {
  /** The back-end's name of the delivery type. */
  readonly name: string;
  readonly typeId?: number;
  /** Id of the store that delivers. */
  readonly storeId?: number;
  /** "<brand> - <store>" */
  readonly storeName?: string | null;
  readonly erpCode?: string;
  /** Whether it can be selected now. */
  readonly isAvailable?: boolean;
  /** Start and end of the first slot, "HH:MM" or "HHhMM". */
  readonly ini?: string | null;
  readonly end?: string | null;
  readonly text?: string | null;
  /** Only for pick-up. */
  readonly type?: string;
  /** Name of a pick-up in a saved slot. */
  readonly deliveryTypeName?: string;
}

/** The option as the back-end sends it. */
export interface RawDeliveryOption extends Omit<DeliveryOption, 'typeId' | 'storeId'> {
  readonly typeid: number;
  readonly storeid: number;
}

export const toDeliveryOption = ({ typeid, storeid, ...others }: RawDeliveryOption): DeliveryOption => ({
  ...others,
  typeId: typeid,
  storeId: storeid,
});
