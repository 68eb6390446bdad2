import { dayjs } from '@/utils/dayjs';

import { BaseModel } from './BaseModel';
import { Phone } from './Phone';
import { UserAddress } from './UserAddress';

/** The signed-in customer. */
export class User extends BaseModel {
  id = '';
  /** The number in the loyalty records. */
  bpartner = '';
  firstName = '';
  lastName = '';
  cpf = '';
  cnpj = '';
  /** In the loyalty programme. */
  ruvix = false;
  gender = '';
  email = '';
  newsLetter = false;
  fidelityNewsLetter = false;
  fidelityCorporativo = false;
  fidelityDirectMail = false;
  fidelityNewsLetterSMS = false;
  indPush = false;
  fidelityReceivePhoneContact = false;
  smsInfo = false;
  /** As the back-end sends it. */
  birthDate = '';
  /** In whole years when the record was built. */
  age = 0;
  phones: readonly Phone[] = [new Phone()];
  dateCreated = '';
  lastUpdated = '';
  active = true;
  acceptPrivacyPolicy = true;
  mustNotifyPurchase = true;
  admin = false;
  mustUpdatePrivacyPolicy = false;
  wantBeRuvix = true;
  wantToBeFidelity = true;
  storeId = '';
  fidelityMaritalStatus: string | null = null;
  /** The address of the registration; nothing when there is none. */
  address: UserAddress | undefined = new UserAddress();
  /** The registration lacks data. */
  incomplete = true;
  /** How the customer wants to be called. */
  nick = '';
  /** What the credit bureau's check of the registration led to: "ZC7", "ZC8" or "ZC9". */
  motivoStatus = '';
  /** Whose account is linked, such as "google.com". */
  firebaseProvider = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
    this.age = (this.birthDate && dayjs().diff(this.birthDate, 'years')) || 0;
  }
}
