import type { Mapper } from './BaseModel';
import { BaseProductModel } from './BaseProductModel';

type Maybe<T> = T | null | undefined;
type Id = string | number;

/** The store that a customer scans in. The last four fields go with the payment. */
export class ScanAndGoStore extends BaseProductModel {
  name = undefined as Maybe<string>;
  addressNumber = undefined as Maybe<Id>;
  street = undefined as Maybe<string>;
  city = undefined as Maybe<string>;
  state = undefined as Maybe<string>;
  /** One of the store's scan-and-go corners. */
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
