/*
 * Describes one coffee product, bound from source with an optional mapper over the defaults below.
 */
import { BaseModel, type Mapper } from './BaseModel';

type Maybe<T> = T | null | undefined;

/** Product of a store's coffee counter. */
export class MenuCoffeeProduct extends BaseModel {
  id: string | number = '';
  brand = '';
  /**
   * Starts undefined like unitPrice and available, so an unknown price differs from 0 and unknown
   * availability from false.
   */
  storeId = undefined as Maybe<number>;
  ean = '';
  sku: string | number = '';
  description = '';
  /** In reais. */
  unitPrice = undefined as Maybe<number>;
  category = '';
  thumbPath = '';
  available = undefined as Maybe<boolean>;
  createdDate = '';
  lastModifiedDate = '';
  /** Address of the picture. */
  uri = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
