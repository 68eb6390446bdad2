/**
 * Types what the cart code passes around for a basket's delivery and owner, for quantity changes
 * and for the delivery choice to save, and adds one helper that copies chosen fields of an object.
 * The helper makes an entry for each name it is given, so a field that is unset in the source
 * becomes a key with the value undefined.
 */
export type Id = string | number;

/** Delivery of a basket, or its owner. */
export interface BasketTarget {
  readonly storeId?: number | undefined;
  readonly storeDeliveryTypeId?: number | undefined;
  readonly zipCode?: string | undefined;
  readonly customerId?: Id | undefined;
  readonly addressId?: number | undefined;
  readonly extensionId?: Id | undefined;
  readonly sellerId?: Id | undefined;
}

export interface QuantityChange {
  readonly quantity: number;
  readonly sellerId?: Id | undefined;
}
export interface ItemToAdd extends QuantityChange {
  readonly id: Id;
}

/** A slot, or a seller's freight option. */
export type SlotToSave =
  | { readonly intelipostMethodId: number }
  | {
      /** "YYYY-MM-DD" */
      readonly barrelDay: string;
      /**
       * Unlike the optional fields of a basket's target, the keys from here on must be written
       * out, even when their value is undefined.
       */
      readonly barrelHourIni: string | undefined;
      readonly barrelHourEnd: string | undefined;
      readonly barrelRegionId: Id | undefined;
      readonly deliveryTypeName: string | undefined;
      readonly regionName: string | undefined;
      readonly freightName: string | undefined;
    };

/** Picks the fields that a request accepts. */
export const pickFields = <T extends object, K extends keyof T>(fields: T, names: readonly K[]) =>
  Object.fromEntries(names.map((name) => [name, fields[name]])) as Partial<Pick<T, K>>;
