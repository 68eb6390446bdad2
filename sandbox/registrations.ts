/*
 * Validates registration data and writes it to customers, for new registrations as well as later
 * edits. Both paths run `check` first and call `store` only if no field was refused, so a refused
 * request changes nothing. Errors are gathered by field and returned together with status 422.
 * Registration additionally handles the CPF, password and invitation code, then sends a welcome
 * e-mail. Answers pass through `shown`, which blanks the account.
 */
import { names } from './data/brands.ts';
import { type Address, type Customer, newCustomer, type Phone } from './data/customers.ts';
import { type Answer, content, type World } from './routes.ts';
import { ageOf, digitsOf, isCpf, isSafePassword, textOf } from './rules.ts';

interface Refusal {
  readonly code: string;
  readonly message: string;
}
/**
 * Keyed by the name of the refused field; an object without keys means that the data passed.
 */
type Refusals = Record<string, Refusal[]>;

/** Removes the data of a customer that never leaves the back-end. */
export const shown = (customer: Customer) => ({ ...customer, account: undefined });

/** Fields of a registration that are stored unchanged. */
const fields = [
  'firstName',
  'lastName',
  'nick',
  'email',
  'gender',
  'birthDate',
  'acceptPrivacyPolicy',
  'wantToBeFidelity',
  'newsLetter',
  'smsInfo',
  'indPush',
  'fidelityNewsLetter',
  'fidelityNewsLetterSMS',
  'fidelityCorporativo',
  'fidelityDirectMail',
  'fidelityReceivePhoneContact',
  'fidelityMaritalStatus',
] as const satisfies (keyof Customer)[];

const refuse = (code: string, message: string): Refusal[] => [{ code, message }];
export const refusal = (errors: object): Answer => ({ status: 422, body: { errors } });

/** Creates and edits customers as registrations request it. */
export function registrations({ accounts, brand, send }: World) {
  // Fields that are undefined are skipped, which lets an edit send only what changes. `customer`
  // is the one being registered or edited, if already known.
  function check(data: Record<string, unknown>, customer?: Customer): Refusals {
    const errors: Refusals = {};
    const { firstName, lastName, email, birthDate, phoneList } = data;
    for (const [name, value] of Object.entries({ firstName, lastName })) {
      // The first character must be a letter, so empty text fails; after it, letters, spaces,
      // apostrophes and hyphens are allowed.
      if (value !== undefined && !/^\p{L}[\p{L}' -]*$/u.test(textOf(value))) {
        errors[name] = refuse('validator.invalid', 'Valor inválido');
      }
    }
    if (email !== undefined && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(textOf(email))) {
      // The next case runs only for a well-formed address. If nobody owns it, the lookup falls
      // back to `customer` and the comparison finds no conflict; the customer's own address passes
      // the same way. For a new customer any owner is a conflict.
      errors.email = refuse('validator.invalid', 'E-mail inválido');
    } else if (email !== undefined && (accounts.byEmail(email) ?? customer) !== customer) {
      errors.email = refuse('email.unique', 'E-mail inserido já está vinculado a outro CPF');
    }
    if (birthDate !== undefined) {
      // Ages 16 to 119 pass. An undefined age means that the date could not be used, and has to be
      // handled before the comparisons.
      const age = ageOf(birthDate);
      if (age === undefined) errors.birthDate = refuse('validator.invalid', 'Data de nascimento inválida');
      else if (age < 16) errors.birthDate = refuse('needToBeOverSixteenYearsOld', 'Idade mínima: 16 anos');
      else if (age >= 120) {
        errors.birthDate = refuse('needToBeYoungerOneHundredAndTwentyYearsOld', 'Data de nascimento inválida');
      }
    }
    // Anything but an array counts as no phones, and `every` accepts an empty list, so phones are
    // optional.
    const phones = (Array.isArray(phoneList) ? phoneList : []) as Phone[];
    // Neither digit may be zero: "11" passes, "10" does not.
    if (!phones.every(({ prefix }) => /^[1-9]{2}$/.test(prefix))) {
      errors['phoneList.prefix'] = refuse('validator.invalid', 'DDD inválido');
    }
    if (!phones.every(({ phoneNumber }) => /^\d{8,9}$/.test(phoneNumber))) {
      errors.phoneList = refuse('phoneNumber.invalid', 'Celular inválido');
    }
    if (data.firebaseToken && !accounts.identityOf(data.firebaseToken)) {
      errors.firebaseToken = refuse('validator.invalid', 'Conta não reconhecida');
    }
    return errors;
  }

  // Builds the registration address anew from what was sent. Only the id and the reference survive
  // from the previous one; other omitted fields get defaults, so the whole address has to be sent
  // each time.
  function addressFrom(customer: Customer, sent: Record<string, string>): Address {
    const known = customer.account.addresses.find(({ initialAddress }) => initialAddress);
    return {
      id: known?.id ?? Number(customer.id) * 10,
      cep: digitsOf(sent.cep),
      name: sent.name || 'Cadastral',
      addressee: sent.addressee || `${customer.firstName} ${customer.lastName}`,
      street: sent.street ?? '',
      locationNumber: textOf(sent.number),
      complement: sent.complement ?? '',
      reference: known?.reference ?? '',
      neighborhood: sent.neighborhood ?? '',
      city: sent.city ?? '',
      state: sent.state ?? '',
      type: sent.type || 'homeAddress',
      active: true,
      initialAddress: true,
    };
  }

  // Expects data that `check` has accepted, and changes the customer in place.
  function store(customer: Customer, data: Record<string, unknown>) {
    // Copying only the listed names keeps other sent keys, such as an id or account, from
    // overwriting the customer's own.
    for (const field of fields) if (data[field] !== undefined) Object.assign(customer, { [field]: data[field] });
    if (Array.isArray(data.phoneList)) {
      // A sent phone replaces known ones of the same type, and the rest follow after it.
      const sent = data.phoneList as Phone[];
      // The registration form only sends the mobile phone.
      const others = customer.phones.filter((known) => !sent.some(({ type }) => type === known.type));
      // Phones without an id are numbered by position: for customer 1001 the first gets 10010 and
      // the second 10011.
      const firstId = Number(customer.id) * 10;
      customer.phones = [...sent, ...others].map((phone, i) => ({ ...phone, id: phone.id || firstId + i }));
    }
    if (data.address) {
      const { account } = customer;
      // Drops only the old registration address. Its replacement goes first, and the customer's
      // other addresses stay.
      const others = account.addresses.filter(({ initialAddress }) => !initialAddress);
      account.addresses = [addressFrom(customer, data.address as Record<string, string>), ...others];
      customer.incomplete = false;
    }
    const identity = accounts.identityOf(data.firebaseToken);
    if (identity) accounts.link(customer, identity);
    customer.lastUpdated = new Date().toISOString();
  }

  function register(data: Record<string, unknown>): Answer {
    const cpf = digitsOf(data.cpfcnpj);
    const known = accounts.byCpf(cpf);
    // The empty defaults make the three required fields fail validation when they are absent,
    // where `check` would otherwise skip them.
    const errors = check({ firstName: '', lastName: '', email: '', ...data }, known);
    if (!isCpf(cpf)) errors.cpfcnpj = refuse('cpf.invalid', 'CPF inválido');
    // A known customer without a password may still register and keeps the existing record; one
    // with a password may not. This replaces any earlier CPF error.
    if (known?.account.password) errors.cpfcnpj = refuse('cpf.unique', 'CPF já está sendo utilizado');
    if (!isSafePassword(data.password) || data.password !== data.confirmationPassword) {
      errors.password = refuse('password.invalid', 'Senha inválida');
    }
    if (data.invitedCode && !accounts.customers.some(({ account }) => account.inviteCode === data.invitedCode)) {
      errors.invitedCode = refuse('invitedCode.invalid', 'Código de convite inválido');
    }
    if (Object.keys(errors).length > 0) return refusal({ customer: errors });

    // With two customers present the next id is 1003. Ids follow the length of the list, so they
    // stay distinct only while customers are appended and not removed.
    const id = String(1001 + accounts.customers.length);
    const customer =
      known ??
      newCustomer({ id, cpf, firstName: '', lastName: '', email: '', incomplete: true }, { favoriteStore: null });
    if (!known) accounts.customers.push(customer);
    customer.account.password = textOf(data.password);
    customer.account.invitedBy = textOf(data.invitedCode);
    // Has to come before the e-mail, since a new customer's address and first name are empty until
    // they are stored.
    store(customer, data);
    send({
      kind: 'email',
      to: customer.email,
      text: `Boas-vindas ao ${names[brand].programme}, ${customer.firstName}!`,
    });
    return content(shown(customer));
  }

  // Applies a partial change to an existing customer; password, CPF and invitation code are not
  // touched here.
  function edit(customer: Customer, data: Record<string, unknown>): Answer {
    const errors = check(data, customer);
    if (Object.keys(errors).length > 0) return refusal({ customer: errors });
    // Sending the complete registration again confirms it.
    if (customer.motivoStatus === 'ZC7') {
      // A first name is taken as the sign of a complete registration and clears the status.
      // Sending the privacy consent without it is refused before anything is stored, while other
      // edits go through and leave the status as it is.
      if (data.firstName) customer.motivoStatus = '';
      else if (data.acceptPrivacyPolicy) return { status: 400, body: { error: 'Error validating customer data' } };
    }
    store(customer, data);
    return content(shown(customer));
  }

  return { register, edit };
}
