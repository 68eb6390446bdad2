import type { FormValues } from '@/core/form/actions';
import { getText } from '@/core/getText';
import { findCellphone, formatCellphone } from '@/core/models/Phone';
import { SelectItemModel } from '@/core/models/SelectItemModel';
import type { User } from '@/core/models/User';
import { birthDay } from '@/utils/birthDay';
import { cepMask, cpfMask } from '@/utils/masks';
import { statesList } from '@/utils/statesList';

export const CUSTOMER_FORM = 'signUp';

export const states = statesList.map(({ value, fullName }) => new SelectItemModel({ key: value, value: fullName }));
export const stateOf = (code: unknown) => states.find(({ key }) => key === code);

/** As sent by the back-end: some addresses have fields that the account doesn't show. */
type Address = NonNullable<User['address']> & { readonly reference?: string; readonly district?: string };

/** Returns the phone number that the form edits, formatted. */
export function cellphoneOf(user: User | null) {
  const phones = user?.phones ?? [];
  return formatCellphone(findCellphone(phones) ?? phones[0]);
}

/** Returns the form fields that a postal code determines. */
export const placeOf = ({ street, district, neighborhood, city, state }: Partial<Address>) => ({
  street: street || '',
  district: district || neighborhood || '',
  city: city || '',
  state: stateOf(state) ?? '',
});

const addressValues = (address: Address) => ({
  ...placeOf(address),
  cep: cepMask(address.cep),
  locationNumber: String(address.locationNumber || ''),
  complement: address.complement || address.reference,
  addressId: address.id,
});

/** Returns the form's initial values for a customer. */
export const customerValues = (user: User): FormValues => ({
  cpfcnpj: cpfMask(user.cpf),
  nick: user.nick,
  firstName: user.firstName,
  lastName: user.lastName,
  gender: user.gender,
  birthDate: birthDay(user.birthDate),
  cellPhone: cellphoneOf(user),
  email: user.email,
  fidelityNewsLetter: user.fidelityNewsLetter,
  fidelityNewsLetterSMS: user.fidelityNewsLetterSMS,
  indPush: user.indPush,
  fidelityDirectMail: user.fidelityDirectMail,
  ...(user.address?.id ? addressValues(user.address) : {}),
});

const required = [
  ['cep', 'sign-up:error-address-cep'],
  ['street', 'sign-up:error-street'],
  ['district', 'sign-up:error-district'],
  ['locationNumber', 'sign-up:error-location-number'],
  ['city', 'sign-up:error-city'],
  ['state', 'sign-up:error-address-state'],
] as const;

/**
 * Returns an error for each missing field of an address that was begun, since the back-end takes only complete ones.
 */
export const findAddressErrors = (values: FormValues) =>
  required.some(([field]) => values[field])
    ? required.filter(([field]) => !values[field]).map(([, error]) => getText(error))
    : [];
