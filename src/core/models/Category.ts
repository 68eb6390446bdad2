import { BaseModel, type Mapper } from './BaseModel';

type Maybe<T> = T | null | undefined;

/** Department of the store. */
export class Category extends BaseModel {
  id = undefined as unknown as number;
  link = undefined as Maybe<string>;
  name = undefined as Maybe<string>;
  /** Path of the icon, relative to the address of all pictures. */
  icon = undefined as Maybe<string>;
  /** Link that the request for the category's products needs. */
  uiLink = undefined as Maybe<string>;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
