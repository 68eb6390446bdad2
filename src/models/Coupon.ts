import { BaseModel } from './BaseModel';
import { ClientCoupon } from './ClientCoupon';
import { FinisherCoupon } from './FinisherCoupon';
import { ProductCoupon } from './ProductCoupon';
import { StoreCoupon } from './StoreCoupon';
import { TaxInfoModel } from './TaxInfoModel';

/** The receipt of a purchase in a store. */
export class Coupon extends BaseModel {
  static readonly vendor = { ru: 'ru', ke: 'ke' } as const;

  id: string | number | undefined = undefined;
  vendor: string | undefined = undefined;
  /** The till's number for it. */
  ticketId: string | number | undefined = undefined;
  /** Of the purchase. */
  date: string | undefined = undefined;
  client: ClientCoupon = new ClientCoupon();
  store: StoreCoupon = new StoreCoupon();
  /** Kind of fiscal document: "59", "65" or "00". */
  model: string | undefined = undefined;
  products: readonly ProductCoupon[] = [new ProductCoupon()];
  finishers: readonly FinisherCoupon[] = [new FinisherCoupon()];
  taxInfo: TaxInfoModel = new TaxInfoModel();
  observations: unknown = undefined;
  paymentOperatorData: unknown = undefined;
  subTotal: number | undefined = undefined;
  discount: number | undefined = undefined;
  /** In reais, like the other amounts. */
  total: number | undefined = undefined;
  taxes: number | undefined = undefined;
  /** The change given. */
  charge: number | undefined = undefined;
  /** The store issues digital receipts. */
  enableReceipt = false;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
