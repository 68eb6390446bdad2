/*
 * Collects the data of a registration, with a nested address and a list of phones. Field defaults
 * are set after the base constructor has run, so the source is bound in this class's own
 * constructor; bound any earlier, its values would be lost to the defaults.
 */
import { BaseModel, type Mapper } from './BaseModel';
import { CreateUserAddress } from './CreateUserAddress';
import { Phone } from './Phone';

/**
 * The cast gives the fields below the type string or undefined instead of undefined alone.
 */
const absent = undefined as string | undefined;

/**
 * Body of a registration and its updates. Undefined fields aren't sent. A mapper may add fields, such as the invitation
 * code.
 */
export class CreateUser extends BaseModel {
  static readonly genderTypes = { male: 'male', female: 'female', others: 'other', notInform: 'not-inform' } as const;

  maritalStatus = { casado: '1', solteiro: '2', viuvo: '3' };
  fullRegister: boolean | undefined = true;
  cpfcnpj = absent;
  firstName = absent;
  lastName = absent;
  email = absent;
  confirmationEmail = absent;
  password = absent;
  confirmationPassword = absent;
  /**
   * Consents start as false, so one counts as given only when the source or a caller sets it.
   */
  acceptPrivacyPolicy: boolean | undefined = false;
  birthDate = absent;
  gender = absent;
  wantToBeFidelity: boolean | undefined = true;
  /**
   * Starts with one blank phone rather than an empty list.
   */
  phoneList: readonly Phone[] | undefined = [new Phone()];
  fidelityNewsLetter: boolean | undefined = false;
  fidelityCorporativo: boolean | undefined = false;
  fidelityDirectMail: boolean | undefined = false;
  fidelityNewsLetterSMS: boolean | undefined = false;
  fidelityReceivePhoneContact: boolean | undefined = false;
  indPush: boolean | undefined = false;
  smsInfo: boolean | undefined = false;
  newsLetter: boolean | undefined = false;
  promotionActivation2011: boolean | undefined = false;
  fidelityResidentsNumber: number | undefined = 0;
  fidelityNick: string | undefined = '';
  fidelityMaritalStatus: string | undefined = '';
  address: CreateUserAddress | undefined = new CreateUserAddress();
  mgmCode = absent;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
