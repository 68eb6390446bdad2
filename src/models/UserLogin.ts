import { BaseModel, type Mapper } from './BaseModel';

/** What a customer signs in with. */
export class UserLogin extends BaseModel {
  /** The digits of the CPF. */
  username = '';
  password = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
