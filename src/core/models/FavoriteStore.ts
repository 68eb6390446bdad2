/*
 * Binds an optional partial source over defaults, so a store can be created from only some of its
 * fields.
 */
import { BaseModel } from './BaseModel';

/** Favourite store of a customer. */
export class FavoriteStore extends BaseModel {
  number = 0;
  name = '';
  type = '';
  address = '';
  city = '';

  constructor(source?: Partial<FavoriteStore> | null) {
    super();
    this.bind(source);
  }
}
