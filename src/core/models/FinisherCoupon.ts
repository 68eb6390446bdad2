import { BaseModel } from './BaseModel';

/** Payment on a receipt, which may cover a part of it. */
export class FinisherCoupon extends BaseModel {
  paymentMethod: string | undefined = undefined;
  amount: number | undefined = undefined;
  ratio: number | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
