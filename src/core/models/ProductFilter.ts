/*
 * Models a filter together with its selectable values, bound from source with an optional mapper.
 */
import { BaseModel, type Mapper } from './BaseModel';

type Maybe<T> = T | null | undefined;

export interface ProductFilterValue {
  readonly id: string;
  /** Display text. */
  readonly name: string;
  /** Number of matching products. */
  readonly count: number;
  readonly min?: Maybe<number>;
  readonly max?: Maybe<number>;
  readonly isSelected?: Maybe<boolean>;
}

export class ProductFilter extends BaseModel {
  /**
   * The cast types this as a string although it is undefined until bound, and the same goes for
   * name. The source must therefore supply both.
   */
  id = undefined as unknown as string;
  name = undefined as unknown as string;
  totalCount = undefined as Maybe<number>;
  values = undefined as Maybe<readonly ProductFilterValue[]>;
  /** "continuous" for a range. */
  type = undefined as Maybe<string>;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
