import { BaseModel } from './BaseModel';

/** Address of a customer in the account area. */
export class UserAddress extends BaseModel {
  cep = '';
  name = '';
  addressee = '';
  street = '';
  neighborhood = '';
  city = '';
  state = '';
  type = '';
  complement = '';
  id = '';
  dateCreated = '';
  lastUpdated = '';
  locationNumber = 0;
  isComplete = true;
  active = true;
  initialAddress = true;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
