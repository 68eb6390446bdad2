import { BaseModel, type Mapper } from './BaseModel';

/** Delivery address of a customer. */
export class Address extends BaseModel {
  id = 0;
  number = '';
  /** House number in the back-end's responses. The app uses `number`. */
  locationNumber = '';
  type = '';
  /** Eight digits. */
  zipCode = '';
  street = '';
  neighborhood = '';
  city = '';
  /** Two-letter code. */
  state = '';
  /** Label of the address, unique for each customer. */
  name = '';
  complement = '';
  addressee = '';
  reference = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

/** Plain address in the store and in route params. */
export type AddressRecord = Readonly<Omit<Address, keyof BaseModel | 'locationNumber'>> & {
  /** Whether this is the address of the registration, which can't be renamed. */
  readonly initialAddress?: boolean;
};
