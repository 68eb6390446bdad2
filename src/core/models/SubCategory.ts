import { BaseModel, type Mapper } from './BaseModel';

type Maybe<T> = T | null | undefined;

/** Entry in the side menu of a category page. */
export class SubCategory extends BaseModel {
  url = undefined as Maybe<string>;
  uiLink = undefined as Maybe<string>;
  title = undefined as Maybe<string>;
  /** Number of products. */
  number = undefined as Maybe<number>;
  enable = undefined as Maybe<boolean>;
  isSelected = undefined as Maybe<boolean>;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
