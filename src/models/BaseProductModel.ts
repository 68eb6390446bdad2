import { BaseModel } from './BaseModel';

export class BaseProductModel extends BaseModel {
  productImages = undefined as readonly unknown[] | null | undefined;

  /** The first picture; models whose pictures come in several sizes look for the given one. */
  _getImage(_size?: string): unknown {
    return this.productImages?.[0] ?? '';
  }
}
