/*
 * Converts between a saved address and the values of the address form. The form holds the postal
 * code with a hyphen and the state as a select item, while the record holds bare digits and the
 * state's code, so the two directions must be changed together.
 */
import type { FormValues } from '@/core/form/actions';
import type { AddressRecord } from '@/core/models/Address';
import { SelectItemModel } from '@/core/models/SelectItemModel';
import { cepMask } from '@/utils/masks';
import { statesList } from '@/utils/statesList';

export const ADDRESS_FORM = 'addEditAddress';

/**
 * Counts the hyphen: 13730-000 has nine characters.
 */
export const CEP_LENGTH = 9;

export const states = statesList.map(({ id, value }) => new SelectItemModel({ key: id, value }));
/**
 * Compares with the item's `value`, not its `key`. The result is undefined for an unknown code,
 * whereas `toAddress` needs a selected state.
 */
export const stateOf = (code: unknown) => states.find(({ value }) => value === code);

/** Returns the digits of the form's postal code. */
export const cepOf = ({ zipCode }: FormValues) => (typeof zipCode === 'string' ? zipCode.replace('-', '') : '');

export const toFormValues = (address: AddressRecord | undefined): FormValues =>
  address
    ? {
        name: address.name,
        zipCode: cepMask(address.zipCode),
        street: address.street,
        number: String(address.number ?? ''),
        complement: address.complement,
        neighborhood: address.neighborhood,
        city: address.city,
        state: stateOf(address.state),
        addressee: address.addressee,
        reference: address.reference,
      }
    : {};

/** Merges the form's values into the edited address, or creates a new one. */
export const toAddress = (values: FormValues, edited: AddressRecord | undefined): Partial<AddressRecord> => ({
  ...edited,
  ...values,
  zipCode: cepOf(values),
  state: (values.state as SelectItemModel).value,
  type: 'homeAddress',
});
