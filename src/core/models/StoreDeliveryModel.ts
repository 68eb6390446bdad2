import { BaseModel } from './BaseModel';

/** Delivery option for collection in a store. */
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

/** Whether the customer collects the order. Placed orders have only the option's name, not its type. */
export const isPickUp = (option?: { readonly type?: string | null; readonly name?: string | null } | null) =>
  option?.type === pickUp.type || option?.name === pickUp.deliveryTypeName;
