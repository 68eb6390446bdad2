import { BaseModel, type Mapper } from './BaseModel';

/** A banner that a shop's home shows outside its content page. */
export class Banner extends BaseModel {
  id = '';
  link = '';
  /** The picture's address. */
  mediaPath = '';
  name = '';
  alternativeText = '';
  target = '';
  products: readonly unknown[] = [];

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
