/*
 * Builds a registration update by laying an optional source over form defaults. The constructor
 * binds only after super(), because the field initialisers run at that moment and would overwrite
 * anything bound earlier.
 */
import { BaseModel } from './BaseModel';
import { CreateUserAddress } from './CreateUserAddress';
import { Phone } from './Phone';

/** Body of an update to the registration. */
export class EditUser extends BaseModel {
  firstName = '';
  lastName = '';
  birthDate = '';
  gender = '';
  fidelityNick = '';
  fidelityMaritalStatus = '';
  wantToBeFidelity = true;
  smsInfo = false;
  newsLetter = false;
  promotionActivation2011 = false;
  fidelityDirectMail = false;
  fidelityNewsLetter = false;
  fidelityNewsLetterSMS = false;
  fidelityReceivePhoneContact = false;
  indPush = false;
  fidelityResidentsNumber = 0;
  /**
   * Created per instance, as is the one starting phone, so two forms never share these default
   * objects.
   */
  address = new CreateUserAddress();
  phoneList: readonly Phone[] = [new Phone()];
  maritalStatus = { casado: '1', solteiro: '2', viuvo: '3' };
  genderTypes = { male: 'male', female: 'female' };

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
