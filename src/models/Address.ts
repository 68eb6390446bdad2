import { BaseModel, type Mapper } from './BaseModel';

/** Where a customer has things delivered. */
export class Address extends BaseModel {
  id = 0;
  number = '';
  /** The house number as the back-end names it; the app reads `number`. */
  locationNumber = '';
  type = '';
  /** Eight digits. */
  zipCode = '';
  street = '';
  neighborhood = '';
  city = '';
  /** The two-letter code. */
  state = '';
  /** The customer's own label; no two addresses of a customer share one. */
  name = '';
  complement = '';
  addressee = '';
  reference = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

/** An address as it lies in the store and in route params: plain data. */
export type AddressRecord = Readonly<Omit<Address, keyof BaseModel | 'locationNumber'>> & {
  /** The address of the registration; its name stays. */
  readonly initialAddress?: boolean;
};
