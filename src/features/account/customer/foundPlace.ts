import { changeField, type FormValues } from '@/core/form/actions';
import { selectFormValues } from '@/core/form/selectors';
import type { RootState } from '@/core/state';
import { selectSignUp } from '@/features/account/signUp/selectors';

import { CUSTOMER_FORM, placeOf } from './customerForm';

type Place = ReturnType<typeof placeOf>;
export type PlaceField = keyof Place;

const emptyPlace: Place = placeOf({});
const placeFields = Object.keys(emptyPlace) as PlaceField[];

/** What the form's postal code has given, by its last lookup or by the customer's record. */
export function selectFoundPlace(state: RootState): Place {
  const { zipCodeSearched, hasCep, address } = selectSignUp(state);
  if (!selectFormValues(state, CUSTOMER_FORM).cep) return emptyPlace;
  if (zipCodeSearched) return hasCep ? placeOf(address) : emptyPlace;
  const record = state.user.user?.address;
  return record?.cep ? placeOf(record) : emptyPlace;
}

/** A field with what the postal code has given; only another code changes it. */
export const selectIsLocked = (state: RootState, field: PlaceField) => {
  const found = selectFoundPlace(state)[field];
  return !!found && found === selectFormValues(state, CUSTOMER_FORM)[field];
};

const write = (values: FormValues) =>
  Object.entries(values).map(([field, value]) => changeField(CUSTOMER_FORM, field, value));

/** Takes an address away that belonged to a postal code. */
export const emptyAddress = () => write({ ...emptyPlace, locationNumber: '', complement: '' });

/** Writes what a postal code has given. What it leaves open stays as the customer typed it. */
export function fillAddress(state: RootState, before: Place) {
  const [next, typed] = [selectFoundPlace(state), selectFormValues(state, CUSTOMER_FORM)];
  // A street that the code before has given is not that of this one.
  const changed = placeFields.filter((field) => next[field] || (before[field] && before[field] === typed[field]));
  return write(Object.fromEntries(changed.map((field) => [field, next[field]])));
}
