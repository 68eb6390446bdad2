import { BaseModel } from './BaseModel';

export class BaseProductModel extends BaseModel {
  productImages = undefined as readonly unknown[] | null | undefined;

  /** Returns the first picture. Models with pictures in several sizes use `_size`. */
  _getImage(_size?: string): unknown {
    return this.productImages?.[0] ?? '';
  }
}
