import { BaseModel, type Mapper } from './BaseModel';

/** Credentials for the sign-in. */
export class UserLogin extends BaseModel {
  /** CPF, digits only. */
  username = '';
  password = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
