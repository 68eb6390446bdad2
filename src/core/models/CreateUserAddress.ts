/*
 * Holds an address whose fields start as blank or preset values rather than undefined. The source
 * is bound last, so its values replace these defaults.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Address in a registration. */
export class CreateUserAddress extends BaseModel {
  static readonly types = { business: 'businessAddress', home: 'homeAddress' } as const;

  cep = '';
  name = 'Cadastral';
  addressee = 'Cadastral';
  street = '';
  number: number | string = 0;
  neighborhood = '';
  city = '';
  state = '';
  type = '';
  complement = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
