import { BaseModel } from './BaseModel';
import { ClientCoupon } from './ClientCoupon';
import { FinisherCoupon } from './FinisherCoupon';
import { ProductCoupon } from './ProductCoupon';
import { StoreCoupon } from './StoreCoupon';
import { TaxInfoModel } from './TaxInfoModel';

/** Receipt of a purchase in a store. */
export class Coupon extends BaseModel {
  static readonly vendor = { ru: 'ru', ke: 'ke' } as const;

  id: string | number | undefined = undefined;
  vendor: string | undefined = undefined;
  /** Receipt number of the till. */
  ticketId: string | number | undefined = undefined;
  /** Date of the purchase. */
  date: string | undefined = undefined;
  client: ClientCoupon = new ClientCoupon();
  store: StoreCoupon = new StoreCoupon();
  /** Type of fiscal document: "59", "65" or "00". */
  model: string | undefined = undefined;
  products: readonly ProductCoupon[] = [new ProductCoupon()];
  finishers: readonly FinisherCoupon[] = [new FinisherCoupon()];
  taxInfo: TaxInfoModel = new TaxInfoModel();
  observations: unknown = undefined;
  paymentOperatorData: unknown = undefined;
  subTotal: number | undefined = undefined;
  discount: number | undefined = undefined;
  /** In reais, like all amounts. */
  total: number | undefined = undefined;
  taxes: number | undefined = undefined;
  /** Money returned as change. */
  charge: number | undefined = undefined;
  /** Whether the store issues digital receipts. */
  enableReceipt = false;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
