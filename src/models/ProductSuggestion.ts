import { BaseModel, type Mapper } from './BaseModel';

/** A term that the customer may be about to type. */
export class ProductSuggestion extends BaseModel {
  name = undefined as unknown as string;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
