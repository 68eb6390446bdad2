/*
 * Fills the proposal's forms with data that is already known. A saved proposal with contact data
 * takes precedence; otherwise the signed-in user's profile is used, and without either the forms
 * stay as they are. Both sources are first turned into the same shape, a map from form name to
 * field values, which is then written form by form. Masks and select items are applied on the way,
 * so the fields receive values as they would display them.
 */
import { call } from 'typed-redux-saga';

import { ZOVNurFormNameEnum as FORM } from '@/core/enums/ZOVNurFormNameEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import type { FormValues } from '@/core/form/actions';
import { findCellphone, formatCellphone } from '@/core/models/Phone';
import { SelectItemModel } from '@/core/models/SelectItemModel';
import type { User } from '@/core/models/User';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { stateOf } from '@/features/account/customer/customerForm';
import { selectUser } from '@/features/account/customer/selectors';
import { birthDay } from '@/utils/birthDay';
import { cellphoneMask, cepMask, cpfMask } from '@/utils/masks';
import { Money } from '@/utils/Money';

import { fillForm } from './fillForm';
import type { NurProposalData } from './NurProposalData';

/**
 * Keyed by form name. A form missing from the map is not touched at all.
 */
type Forms = Readonly<Record<string, FormValues>>;

/** Limit of the form's field. Phones show no more, but would send the whole text. */
const MAX_COMPLEMENT = 15;

/**
 * Undefined, an empty string and 0 pass through without becoming an item. A due day of 10 becomes
 * an item with the value "10" and no key, so it can only be matched to an option by value.
 */
const choice = (value?: string | number) => value && new SelectItemModel({ value: String(value) });

/**
 * Accepts the address of a profile and of a saved proposal, which name some fields differently:
 * the postal code may be in zipCode or cep, the number in locationNumber or number. A
 * locationNumber of 1578 gives "1578", whereas "SN" without a locationNumber gives an empty field.
 * The complement "Apartamento 82, bloco B" is cut to "Apartamento 82,".
 */
const addressForm = (address: Partial<NonNullable<NurProposalData['address']>> & { locationNumber?: number }) => ({
  zipCode: cepMask(address.zipCode || address.cep),
  street: address.street,
  number: String(address.locationNumber || (address.number === 'SN' ? '' : (address.number ?? ''))),
  neighborhood: address.neighborhood,
  hasntNumber: address.hasntNumber,
  // Some back-ends send one such as "82" as a number.
  complement: String(address.complement ?? '').slice(0, MAX_COMPLEMENT),
  city: address.city,
  state: stateOf(address.state),
});

/**
 * A profile knows nothing about occupation or card options, so those forms are left out. Without
 * an address that form is omitted too, instead of being filled with empty values.
 */
const fromProfile = ({ address, cpf, firstName, lastName, phones, email, birthDate }: User): Forms => {
  return {
    ...(address && { [FORM.ADDRESS]: addressForm(address) }),
    [FORM.CONTACT]: {
      cpf: cpfMask(cpf),
      completeName: `${firstName} ${lastName}`,
      phoneNumber: formatCellphone(findCellphone(phones)),
      email,
    },
    [FORM.PERSONAL]: { dateOfBirth: birthDay(birthDate) },
  };
};

/**
 * Covers all five forms. Only the address is left out when missing; the other parts are read with
 * optional chaining, so an absent part does not throw.
 */
const fromProposal = ({ contact, personal, address, occupation, customCard }: NurProposalData): Forms => ({
  ...(address && { [FORM.ADDRESS]: addressForm(address) }),
  [FORM.CONTACT]: {
    cpf: cpfMask(contact?.cpf),
    completeName: contact?.completeName,
    phoneNumber: cellphoneMask(`${contact?.phoneDDD}${contact?.phoneNumber}`),
    email: contact?.email,
  },
  [FORM.PERSONAL]: {
    dateOfBirth: birthDay(personal?.dateOfBirth),
    nationality: choice(personal?.nationality),
    mothersName: personal?.mothersName,
    maritalStatus: choice(personal?.maritalStatus),
  },
  [FORM.OCCUPATION]: {
    income: Money.reais(occupation?.income),
    occupation: choice(occupation?.profession),
    occupationNature: choice(occupation?.natureOfOccupation),
  },
  [FORM.CUSTOM_CARD]: { dueDate: choice(customCard?.dueDay), sms: customCard?.sms },
});

/** Reads the saved proposal; null when there is none or it is unreadable. */
export const readSavedProposal = () =>
  StorageService.getObject<NurProposalData>(ZOVStorageEnum.DATA_NUR_FORM).catch(() => null);

/**
 * Contact data decides whether a saved proposal is usable: one holding just a brand falls back to
 * the profile. The user is selected after storage has answered, so the state at that moment
 * counts.
 */
export function* handleFilledForm() {
  const saved = yield* call(readSavedProposal);
  const user = yield* select(selectUser);
  const forms = saved?.contact ? fromProposal(saved) : user ? fromProfile(user) : {};
  for (const [form, values] of Object.entries(forms)) yield* fillForm(form, values);
}
