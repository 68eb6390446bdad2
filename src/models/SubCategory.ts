import { BaseModel, type Mapper } from './BaseModel';

type Maybe<T> = T | null | undefined;

/** An entry in the side menu of a category's page. */
export class SubCategory extends BaseModel {
  url = undefined as Maybe<string>;
  uiLink = undefined as Maybe<string>;
  title = undefined as Maybe<string>;
  /** How many products it has. */
  number = undefined as Maybe<number>;
  enable = undefined as Maybe<boolean>;
  isSelected = undefined as Maybe<boolean>;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
