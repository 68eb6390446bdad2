/*
 * Copies a customer's id, name and CPF from a source; fields that it lacks stay undefined.
 */
import { BaseModel } from './BaseModel';

/** Customer on a receipt. */
export class ClientCoupon extends BaseModel {
  id: string | number | undefined = undefined;
  name: string | undefined = undefined;
  cpf: string | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
