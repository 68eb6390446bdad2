/*
 * Wraps one term; name is typed as a string but stays undefined until source supplies it.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Suggested search term. */
export class ProductSuggestion extends BaseModel {
  name = undefined as unknown as string;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
