import { BaseModel, type Mapper } from './BaseModel';

type Maybe<T> = T | null | undefined;

/** A department of the store. */
export class Category extends BaseModel {
  id = undefined as unknown as number;
  link = undefined as Maybe<string>;
  name = undefined as Maybe<string>;
  /** The path of the picture, below the address of all pictures. */
  icon = undefined as Maybe<string>;
  /** By this link the category's products are asked for. */
  uiLink = undefined as Maybe<string>;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
