/**
 * Defines the customer record and builds the sample customers. `newCustomer` lays the given fields
 * over a full set of defaults, and `cell` and `home` shorten the phones and addresses passed to
 * it. Private data such as the password and addresses sits under `account`, apart from the fields
 * that are sent. `customers` is a function, so each call builds new objects, and changing a
 * customer from one call leaves those of the next untouched.
 */
export interface Phone {
  id: number;
  /**
   * Area code, kept apart from the number and without the country code. Ana's "11" and "981427735"
   * appear as "+5511981427735" in her social accounts.
   */
  prefix: string;
  phoneNumber: string;
  type: 'cell' | 'home' | 'commercial' | 'contactPhone' | 'contactCellPhone';
}

export interface Address {
  /**
   * Unique across all sample customers, not just within one, and so are the phone ids. Keep it so
   * when adding samples.
   */
  id: number;
  /** Eight digits. */
  cep: string;
  name: string;
  addressee: string;
  street: string;
  locationNumber: string;
  /**
   * Empty, not null, when there is none, as in Fábio's address.
   */
  complement: string;
  reference: string;
  neighborhood: string;
  city: string;
  state: string;
  type: string;
  active: boolean;
  /** Whether the address comes from the registration. */
  initialAddress: boolean;
}

/** Data of a customer that never leaves the back-end. */
interface Account {
  /** Empty without an app account. */
  password: string;
  /**
   * The list and its addresses can be changed in place: `readonly` on `account` only stops the
   * whole object from being replaced.
   */
  addresses: Address[];
  /** Null until the customer chooses one. */
  favoriteStore: number | null;
  /** State of the loyalty record; undefined without one. */
  loyalty?: { statusorigem: string; idretorno: string };
  /** "RP1" while a password reset by photos waits for its review. */
  userInfoStatus: string;
  /** Code for inviting friends. */
  inviteCode: string;
  /** Invite code of the friend who invited the customer. */
  invitedBy: string;
}

/** A customer as the e-commerce back-end sends it, with an `account` that it never sends. */
export interface Customer {
  /**
   * JSON.stringify on a whole customer would include this object with the password, so take it out
   * before sending the rest.
   */
  readonly account: Account;
  /**
   * A string of digits. `newCustomer` derives the loyalty number and the invite code from it, so
   * other characters would put "NaN" into the loyalty number.
   */
  readonly id: string;
  /** Digits only. */
  readonly cpf: string;
  cnpj: string;
  /** Number in the loyalty records. */
  bpartner: string;
  firstName: string;
  lastName: string;
  nick: string;
  email: string;
  gender: string;
  /**
   * An ISO time in UTC, not a bare date. The samples use 02:00 or 03:00, which is midnight two or
   * three hours behind UTC, so formatting in a zone further west can show the day before. Empty by
   * default, and new Date('') is an invalid date, so test it before parsing.
   */
  birthDate: string;
  phones: Phone[];
  ruvix: boolean;
  /**
   * Separate from the loyalty record: the sample customer with false here, Davi, also needs his
   * own `loyalty` values, because neither follows from the other.
   */
  active: boolean;
  admin: boolean;
  incomplete: boolean;
  acceptPrivacyPolicy: boolean;
  mustUpdatePrivacyPolicy: boolean;
  mustNotifyPurchase: boolean;
  wantBeRuvix: boolean;
  wantToBeFidelity: boolean;
  newsLetter: boolean;
  smsInfo: boolean;
  indPush: boolean;
  fidelityNewsLetter: boolean;
  fidelityNewsLetterSMS: boolean;
  fidelityCorporativo: boolean;
  fidelityDirectMail: boolean;
  fidelityReceivePhoneContact: boolean;
  fidelityMaritalStatus: string | null;
  /**
   * A string, set apart from the numeric `favoriteStore` in the account. The defaults differ too,
   * "501" here and 101 there, so don't compare one with the other.
   */
  storeId: string;
  /** "ZC7": the registration must be confirmed; "ZC8": cancelled. */
  motivoStatus: string;
  /** Linked social account, such as "google.com". */
  firebaseProvider: string;
  /**
   * Equal to `lastUpdated` unless given. Samples with an older date, such as Ana's from 2019,
   * still get the time of the call as `lastUpdated`.
   */
  dateCreated: string;
  lastUpdated: string;
}

/**
 * Five fields have no sensible default and must be given; the rest are optional. The type also
 * admits `account`, but `newCustomer` overwrites it, so account data belongs in the second
 * argument.
 */
type CustomerFields = Pick<Customer, 'id' | 'cpf' | 'firstName' | 'lastName' | 'email'> & Partial<Customer>;

/**
 * The order of the spreads matters: defaults come first, so that `known` and `account` win over
 * them. For id "1001" the loyalty number is "00" + 3001001 = "003001001", and the invite code pads
 * the id to five digits, "AMIGO01001". The merge is shallow, so a given `loyalty` replaces the
 * whole default object. A key given as undefined also replaces its default, which is how to create
 * a customer without a loyalty record. Without a second argument, as for Carla, the password stays
 * empty.
 */
export function newCustomer(known: CustomerFields, account: Partial<Account> = {}): Customer {
  // Read once, so that both dates are exactly equal by default.
  const now = new Date().toISOString();
  return {
    cnpj: '',
    bpartner: `00${3_000_000 + Number(known.id)}`,
    nick: '',
    gender: 'not-inform',
    birthDate: '',
    phones: [],
    ruvix: true,
    active: true,
    admin: false,
    incomplete: false,
    acceptPrivacyPolicy: true,
    mustUpdatePrivacyPolicy: false,
    mustNotifyPurchase: true,
    wantBeRuvix: true,
    wantToBeFidelity: true,
    newsLetter: false,
    smsInfo: false,
    indPush: false,
    fidelityNewsLetter: false,
    fidelityNewsLetterSMS: false,
    fidelityCorporativo: false,
    fidelityDirectMail: false,
    fidelityReceivePhoneContact: false,
    fidelityMaritalStatus: null,
    storeId: '501',
    motivoStatus: '',
    firebaseProvider: '',
    dateCreated: now,
    lastUpdated: now,
    ...known,
    account: {
      password: '',
      addresses: [],
      favoriteStore: 101,
      loyalty: { statusorigem: '1', idretorno: '' },
      userInfoStatus: '',
      inviteCode: `AMIGO${known.id.padStart(5, '0')}`,
      invitedBy: '',
      ...account,
    },
  };
}

/**
 * The last two parameters are both strings, so swapping area code and number would still compile.
 */
const cell = (id: number, prefix: string, phoneNumber: string): Phone => ({ id, prefix, phoneNumber, type: 'cell' });

/**
 * Fills in what registration addresses share. The parameter type leaves those fields out, so an
 * address that differs spreads the result and then overrides it, as Ana's work address does with
 * `name`, `reference` and `initialAddress`; its `type` and `active` stay as set here.
 */
const home = (address: Omit<Address, 'name' | 'type' | 'active' | 'initialAddress' | 'reference'>): Address => ({
  name: 'Cadastral',
  type: 'homeAddress',
  active: true,
  initialAddress: true,
  reference: '',
  ...address,
});

/**
 * Shared by the samples with an app account, except Bruno, who has his own. The name must match
 * the account field, because the samples pass it in shorthand.
 */
const password = 'Senha@123';

/** Customers at the start. */
export const customers = (): Customer[] => [
  newCustomer(
    {
      id: '1001',
      cpf: '52998224725',
      firstName: 'Ana',
      lastName: 'Beatriz Moreira',
      nick: 'Ana',
      email: 'ana.moreira@example.com',
      gender: 'female',
      birthDate: '1988-04-12T03:00:00Z',
      phones: [cell(2001, '11', '981427735'), { id: 2002, prefix: '11', phoneNumber: '32654410', type: 'home' }],
      fidelityNewsLetter: true,
      newsLetter: true,
      indPush: true,
      firebaseProvider: 'google.com',
      dateCreated: '2019-08-03T14:21:09Z',
    },
    {
      password,
      addresses: [
        home({
          id: 3001,
          cep: '01310100',
          addressee: 'Ana Beatriz Moreira',
          street: 'Avenida Paulista',
          locationNumber: '1578',
          complement: 'Apto 82',
          neighborhood: 'Bela Vista',
          city: 'São Paulo',
          state: 'SP',
        }),
        {
          ...home({
            id: 3002,
            cep: '05422030',
            addressee: 'Ana Beatriz Moreira',
            street: 'Rua dos Pinheiros',
            locationNumber: '870',
            complement: 'Conjunto 41',
            neighborhood: 'Pinheiros',
            city: 'São Paulo',
            state: 'SP',
          }),
          name: 'Trabalho',
          reference: 'Ao lado do metrô Fradique Coutinho',
          initialAddress: false,
        },
      ],
    },
  ),
  newCustomer(
    {
      id: '1002',
      cpf: '11144477735',
      firstName: 'Bruno',
      lastName: 'Carvalho Lima',
      nick: 'Bruno',
      email: 'bruno.lima@example.com',
      gender: 'male',
      birthDate: '1979-11-30T02:00:00Z',
      phones: [cell(2003, '21', '996541200')],
      dateCreated: '2014-02-17T10:05:44Z',
    },
    {
      // From before the rules for passwords.
      password: 'fraca123',
      addresses: [
        home({
          id: 3003,
          cep: '22041001',
          addressee: 'Bruno Carvalho Lima',
          street: 'Rua Barata Ribeiro',
          locationNumber: '345',
          complement: 'Bloco B, apto 301',
          neighborhood: 'Copacabana',
          city: 'Rio de Janeiro',
          state: 'RJ',
        }),
      ],
    },
  ),
  newCustomer({
    id: '1003',
    cpf: '39053344705',
    firstName: 'Carla',
    lastName: 'Nogueira Prado',
    nick: 'Carlinha',
    email: 'carla.prado@example.com',
    gender: 'female',
    birthDate: '1992-07-05T03:00:00Z',
    phones: [cell(2004, '31', '988123476')],
    incomplete: true,
    acceptPrivacyPolicy: false,
  }),
  newCustomer(
    {
      id: '1004',
      cpf: '93541134780',
      firstName: 'Davi',
      lastName: 'Santos Rocha',
      email: 'davi.rocha@example.com',
      gender: 'male',
      birthDate: '1985-01-22T02:00:00Z',
      phones: [cell(2005, '41', '991877034')],
      active: false,
    },
    { password, loyalty: { statusorigem: '2', idretorno: 'E' } },
  ),
  newCustomer(
    {
      id: '1005',
      cpf: '71428793860',
      firstName: 'Elisa',
      lastName: 'Fernandes Alves',
      nick: 'Lisa',
      email: 'elisa.alves@example.com',
      gender: 'female',
      birthDate: '1996-09-14T03:00:00Z',
      phones: [cell(2006, '51', '984320915')],
      motivoStatus: 'ZC7',
      incomplete: true,
    },
    { password },
  ),
  newCustomer(
    {
      id: '1006',
      cpf: '15350946056',
      firstName: 'Fábio',
      lastName: 'Ribeiro Costa',
      nick: 'Fabinho',
      email: 'fabio.costa@example.com',
      gender: 'male',
      birthDate: '1990-03-08T03:00:00Z',
      phones: [cell(2007, '71', '992045518')],
      acceptPrivacyPolicy: false,
    },
    {
      password,
      addresses: [
        home({
          id: 3004,
          cep: '40140110',
          addressee: 'Fábio Ribeiro Costa',
          street: 'Avenida Sete de Setembro',
          locationNumber: '2011',
          complement: '',
          neighborhood: 'Barra',
          city: 'Salvador',
          state: 'BA',
        }),
      ],
    },
  ),
  newCustomer(
    {
      id: '1007',
      cpf: '28625587887',
      firstName: 'Gabriela',
      lastName: 'Teixeira Nunes',
      nick: 'Gabi',
      email: 'gabriela.nunes@example.com',
      gender: 'female',
      birthDate: '1999-10-02T03:00:00Z',
      phones: [cell(2008, '11', '973305518')],
    },
    { password },
  ),
  newCustomer(
    {
      id: '1011',
      cpf: '47381620553',
      firstName: 'Helena',
      lastName: 'Duarte Pires',
      nick: 'Lena',
      email: 'helena.pires@example.com',
      gender: 'female',
      birthDate: '1983-06-21T03:00:00Z',
      phones: [cell(2012, '11', '968810274')],
    },
    {
      password,
      addresses: [
        home({
          id: 3005,
          cep: '01310100',
          addressee: 'Helena Duarte Pires',
          street: 'Avenida Paulista',
          locationNumber: '807',
          complement: 'Apto 1502',
          neighborhood: 'Bela Vista',
          city: 'São Paulo',
          state: 'SP',
        }),
      ],
    },
  ),
  // The partner programme knows these customers in states that the others don't have.
  newCustomer(
    {
      id: '1008',
      cpf: '41865207390',
      firstName: 'Heitor',
      lastName: 'Campos Vidal',
      email: 'heitor.vidal@example.com',
      gender: 'male',
      birthDate: '1987-06-21T03:00:00Z',
      phones: [cell(2009, '11', '964218830')],
    },
    { password },
  ),
  newCustomer(
    {
      id: '1009',
      cpf: '60719438500',
      firstName: 'Iara',
      lastName: 'Monteiro Paz',
      email: 'iara.paz@example.com',
      gender: 'female',
      birthDate: '1974-12-02T02:00:00Z',
      phones: [cell(2010, '81', '993470162')],
    },
    { password },
  ),
  newCustomer(
    {
      id: '1010',
      cpf: '82357014644',
      firstName: 'João',
      lastName: 'Pedro Salles',
      email: 'joao.salles@example.com',
      gender: 'male',
      birthDate: '2001-02-17T03:00:00Z',
      phones: [cell(2011, '11', '975530914')],
    },
    { password },
  ),
];
