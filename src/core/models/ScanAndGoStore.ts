import type { Mapper } from './BaseModel';
import { BaseProductModel } from './BaseProductModel';

type Maybe<T> = T | null | undefined;
type Id = string | number;

/** Store in which the customer scans. The payment needs the last four fields. */
export class ScanAndGoStore extends BaseProductModel {
  name = undefined as Maybe<string>;
  addressNumber = undefined as Maybe<Id>;
  street = undefined as Maybe<string>;
  city = undefined as Maybe<string>;
  state = undefined as Maybe<string>;
  /** Scan-and-go area within the store. */
  extensionId = undefined as Maybe<Id>;
  storeId = undefined as Maybe<Id>;
  barrelRegionId = undefined as Maybe<Id>;
  addressId = undefined as Maybe<Id>;
  day = undefined as Maybe<Id>;
  freightId = undefined as Maybe<Id>;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
