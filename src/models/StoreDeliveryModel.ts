import { BaseModel } from './BaseModel';

/** The delivery option of who collects at the store. */
export class StoreDeliveryModel extends BaseModel {
  freightValue = 0;
  priceShipping = 0;
  name = 'Razovu & Vedaze';
  type = 'driveThru';
  deliveryTypeName = 'ZUZODI ZUVIZU';

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
