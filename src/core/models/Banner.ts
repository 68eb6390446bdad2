import { BaseModel, type Mapper } from './BaseModel';

/** Banner on a shop's home that isn't part of its content page. */
export class Banner extends BaseModel {
  id = '';
  link = '';
  /** Address of the picture. */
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
