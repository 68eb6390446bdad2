import { BaseModel } from './BaseModel';
import { StoreMapIn } from './fieldMaps';

/** A physical store, as the store back-end tells it. */
export class Store extends BaseModel {
  id = 0;
  number = 0;
  name = '';
  type = '';
  address = '';
  city = '';
  latitude = 0;
  longitude = 0;
  /** Kilometres with two decimals; nothing when the back-end was not told from where. */
  distance = undefined as string | undefined;
  ticketsAvailable = false;
  mobilePayment = false;
  expressCashier = false;

  constructor(source?: object | null) {
    super();
    this.bind(source, StoreMapIn);
    const kilometres = this.distance as unknown;
    this.distance = typeof kilometres === 'number' ? kilometres.toFixed(2) : undefined;
  }
}
