import { changeField, type FormValues } from '@/core/form/actions';
import { selectFormValues } from '@/core/form/selectors';
import type { RootState } from '@/core/state';
import { selectSignUp } from '@/features/account/signUp/selectors';

import { CUSTOMER_FORM, placeOf } from './customerForm';

type Place = ReturnType<typeof placeOf>;
export type PlaceField = keyof Place;

const emptyPlace: Place = placeOf({});
const placeFields = Object.keys(emptyPlace) as PlaceField[];

/** Selects the address of the form's postal code, from the last lookup or from the customer's record. */
export function selectFoundPlace(state: RootState): Place {
  const { zipCodeSearched, hasCep, address } = selectSignUp(state);
  if (!selectFormValues(state, CUSTOMER_FORM).cep) return emptyPlace;
  if (zipCodeSearched) return hasCep ? placeOf(address) : emptyPlace;
  const record = state.user.user?.address;
  return record?.cep ? placeOf(record) : emptyPlace;
}

/** Whether the field holds the value of the postal code, and can only be changed by another code. */
export const selectIsLocked = (state: RootState, field: PlaceField) => {
  const found = selectFoundPlace(state)[field];
  return !!found && found === selectFormValues(state, CUSTOMER_FORM)[field];
};

const write = (values: FormValues) =>
  Object.entries(values).map(([field, value]) => changeField(CUSTOMER_FORM, field, value));

/** Clears the address fields after a postal code was removed or is unknown. */
export const clearAddress = () => write({ ...emptyPlace, locationNumber: '', complement: '' });

/** Fills in the address of a postal code. Fields that it doesn't determine keep the customer's input. */
export function fillAddress(state: RootState, before: Place) {
  const [next, typed] = [selectFoundPlace(state), selectFormValues(state, CUSTOMER_FORM)];
  // Clears values of the former postal code.
  const changed = placeFields.filter((field) => next[field] || (before[field] && before[field] === typed[field]));
  return write(Object.fromEntries(changed.map((field) => [field, next[field]])));
}
