import { BaseModel } from './BaseModel';

/** Store that issued a receipt. */
export class StoreCoupon extends BaseModel {
  id: string | number | undefined = undefined;
  terminal: string | number | undefined = undefined;
  name: string | undefined = undefined;
  company: string | undefined = undefined;
  cnpj: string | undefined = undefined;
  stateRegistration: string | undefined = undefined;
  address: string | undefined = undefined;
  city: string | undefined = undefined;
  uf: string | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
