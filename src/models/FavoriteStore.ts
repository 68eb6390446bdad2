import { BaseModel } from './BaseModel';

/** The store that a customer chose as theirs. */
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
