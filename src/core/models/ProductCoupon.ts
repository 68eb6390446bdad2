/*
 * Holds the figures of one receipt line as the source gives them. The constructor doesn't check
 * that unit price, quantity, discount and total agree.
 */
import { BaseModel } from './BaseModel';

/** Line of a receipt. */
export class ProductCoupon extends BaseModel {
  plu: string | number | undefined = undefined;
  seq: number | undefined = undefined;
  description: string | undefined = undefined;
  unitType: string | undefined = undefined;
  unitPrice: number | undefined = undefined;
  quantity: number | undefined = undefined;
  subTotal: number | undefined = undefined;
  discount: number | undefined = undefined;
  total: number | undefined = undefined;
  voucherValue: number | undefined = undefined;
  /**
   * Undefined means that the source said nothing, which a strict comparison with false doesn't
   * cover.
   */
  cancelled: boolean | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
