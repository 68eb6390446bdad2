import { BaseModel } from './BaseModel';

/** How a part of a receipt was paid. */
export class FinisherCoupon extends BaseModel {
  paymentMethod: string | undefined = undefined;
  amount: number | undefined = undefined;
  ratio: number | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
