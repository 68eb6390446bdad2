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

const pickUp = new StoreDeliveryModel();

/** Whether the customer collects what a delivery option brings. Of a placed order only the option's name is known. */
export const isPickUp = (option?: { readonly type?: string | null; readonly name?: string | null } | null) =>
  option?.type === pickUp.type || option?.name === pickUp.deliveryTypeName;
