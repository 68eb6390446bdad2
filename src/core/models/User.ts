import { dayjs } from '@/utils/dayjs';

import { BaseModel } from './BaseModel';
import { Phone } from './Phone';
import { UserAddress } from './UserAddress';

/** Signed-in customer. */
export class User extends BaseModel {
  id = '';
  /** Customer number in the loyalty programme. */
  bpartner = '';
  firstName = '';
  lastName = '';
  cpf = '';
  cnpj = '';
  /** Whether the customer is a member of the loyalty programme. */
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
  /** In the back-end's format. */
  birthDate = '';
  /** Full years at the time of loading. */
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
  /** Address of the registration, if any. */
  address: UserAddress | undefined = new UserAddress();
  /** Whether the registration lacks data. */
  incomplete = true;
  /** Preferred name. */
  nick = '';
  /** Result of the credit bureau's check: "ZC7", "ZC8" or "ZC9". */
  motivoStatus = '';
  /** Linked social provider, such as "google.com". */
  firebaseProvider = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
    // A back-end may send a number, which lacks leading zeros. The partner programme needs the text.
    if (this.cpf) this.cpf = String(this.cpf).padStart(11, '0');
    this.age = (this.birthDate && dayjs().diff(this.birthDate, 'years')) || 0;
  }
}
