/*
 * Summarises a purchase and formats its moment of sale for display. Both methods read soldDate on
 * each call and use the device's time zone.
 */
import { BaseModel } from './BaseModel';

type Maybe<T> = T | null | undefined;

export interface ScanGoOrderStore {
  readonly name: Maybe<string>;
  readonly address: Maybe<string>;
  readonly city: Maybe<string>;
  readonly state: Maybe<string>;
  readonly erpCode: Maybe<string | number>;
  readonly addressNumber: Maybe<string | number>;
}

/** Past scan-and-go purchase. Amounts are in reais. */
export class ScanGoOrderListModel extends BaseModel {
  orderId = undefined as Maybe<string | number>;
  totalPrice = undefined as Maybe<number>;
  totalPricePromotion = undefined as Maybe<number>;
  discountValue = undefined as Maybe<number>;
  soldDate = undefined as Maybe<string | number>;
  /**
   * Gives each order its own store record, so store.name can be read even without a source.
   */
  store: ScanGoOrderStore = {
    name: undefined,
    address: undefined,
    city: undefined,
    state: undefined,
    erpCode: undefined,
    addressNumber: undefined,
  };

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }

  /** Returns the date as "5-3-2024" for 5 March. */
  getDate() {
    // NaN makes a missing date invalid; null passed directly would give 1 January 1970.
    const sold = new Date(this.soldDate ?? NaN);
    // getMonth counts from 0, so March is 2 and becomes 3. A missing date yields "NaN-NaN-NaN".
    return [sold.getDate(), sold.getMonth() + 1, sold.getFullYear()].join('-');
  }

  /** Returns the time, such as "9:05". */
  getTime() {
    const sold = new Date(this.soldDate ?? NaN);
    // Only minutes are padded, so 5 becomes "05" while hour 9 stays "9".
    return `${sold.getHours()}:${String(sold.getMinutes()).padStart(2, '0')}`;
  }
}
