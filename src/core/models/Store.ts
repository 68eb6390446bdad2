import { readNumber } from '@/utils/readNumber';

import { BaseModel } from './BaseModel';
import { StoreMapIn } from './fieldMaps';

/** Physical store. */
export class Store extends BaseModel {
  id = 0;
  number = 0;
  name = '';
  type = '';
  address = '';
  city = '';
  latitude = 0;
  longitude = 0;
  /** Kilometres with two decimals; undefined if the request contained no position. */
  distance = undefined as string | undefined;
  ticketsAvailable = false;
  mobilePayment = false;
  expressCashier = false;

  constructor(source?: object | null) {
    super();
    this.bind(source, StoreMapIn);
    // Searches look in these texts.
    for (const field of ['name', 'address', 'city'] as const) this[field] ??= '';
    this.number = readNumber(this.number);
    const kilometres = Number(this.distance ?? NaN);
    this.distance = Number.isNaN(kilometres) ? undefined : kilometres.toFixed(2);
  }
}
