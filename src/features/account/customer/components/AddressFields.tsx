/*
 * Shows the address part of the customer's form, where the postal code drives the other fields. A
 * complete code dispatches a lookup, and place fields that the store reports as locked can't be
 * edited. Emptying the code resets the lookup and, if a place had been found, clears the address.
 * Text fields of the place share a wrapper that reads their lock, while the state is a select and
 * reads its own.
 */
import { View } from 'react-native';

import { SelectFormInput } from '@/components/forms/SelectFormInput';
import type { ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { validCep } from '@/core/form/validators';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectIsZipCodeUnknown } from '@/features/account/signUp/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { cepMask, onlyNumbersMask } from '@/utils/masks';

import { MarkedField } from '../../forms/FormField';
import { fetchAddress, resetForm } from '../../signUp/actions';
import { states } from '../customerForm';
import { clearAddress, type PlaceField as PlaceName, selectFoundPlace, selectIsLocked } from '../foundPlace';

/**
 * Eight digits and the dash, as in 12345-678.
 */
const CEP_LENGTH = 9;
/**
 * Used both to normalize the field and to test its length, so the lookup sees the same text as the
 * form.
 */
const toCep = (typed: string) => cepMask(typed).slice(0, CEP_LENGTH);

/** Address fields. The postal code fills in most of them. */
export function AddressFields() {
  const dispatch = useAppDispatch();
  const isStateLocked = useAppSelector((state) => selectIsLocked(state, 'state'));
  // The city tells whether a place was found. The street can't, since a small town has one code
  // for all its streets.
  const isFound = useAppSelector((state) => !!selectFoundPlace(state).city);
  // A code can be well formed and still unknown, so the icon of a valid field is then taken away.
  const isUnknown = useAppSelector(selectIsZipCodeUnknown);
  // Handles three cases: "12345-678" has nine characters and starts a lookup, "12345" does
  // nothing, and an empty field resets.
  const lookUp = (typed: string) => {
    const cep = toCep(typed);
    if (cep.length === CEP_LENGTH) dispatch(fetchAddress(cep));
    // While the code is only partly deleted, the address stays, so correcting one digit doesn't
    // wipe the other fields.
    if (cep) return;
    dispatch(resetForm());
    // Without a found place the address was typed by hand, so it is kept.
    if (isFound) clearAddress().forEach(dispatch);
  };

  return (
    <>
      <Field
        name="cep"
        kind="zipCode"
        label="sign-up:form-zip-code"
        maxLength={CEP_LENGTH}
        normalize={toCep}
        validate={validCep}
        onChange={lookUp}
        {...(isUnknown && { rightIconIfValid: null })}
        testID="my-data:cep"
      />
      <PlaceField name="street" label="sign-up:form-street" />
      <PlaceField name="district" label="sign-up:form-neighborhood" />
      <View style={styles.row}>
        <Field
          name="locationNumber"
          label="sign-up:form-home-number"
          inputMode="numeric"
          maxLength={10}
          normalize={onlyNumbersMask}
          containerStyle={styles.number}
        />
        <Field name="complement" label="sign-up:form-home-complement" containerStyle={styles.complement} />
      </View>
      <PlaceField name="city" label="sign-up:form-city" />
      <SelectFormInput
        v4
        name="state"
        label="sign-up:form-state"
        labelSearch="select:state-placeholder"
        items={states}
        editable={!isStateLocked}
        inputStyle={isStateLocked && styles.locked}
        onBlurColor={styleText('$primaryFontColor')}
        iconColor={styleText('$primaryColor')}
        labelStyle={styles.label}
        focusedLabelStyle={styles.raised}
        testID="my-data:state"
      />
    </>
  );
}

/**
 * The other props come last, so a caller could override the lock by passing `editable`.
 */
const PlaceField = ({ name, ...others }: ZOVTextFormInputProps & { readonly name: PlaceName }) => {
  const isLocked = useAppSelector((state) => selectIsLocked(state, name));
  return <Field name={name} editable={!isLocked} autoCapitalize="words" {...others} />;
};

/**
 * The limit stands before the spread, so a field's own one wins, such as 10 for the house number.
 */
const Field = (props: ZOVTextFormInputProps) => <MarkedField maxLength={250} {...props} />;

const styles = createStyles({
  row: { flexDirection: 'row', gap: 16 },
  number: { flex: 1 },
  complement: { flex: 2 },
  label: { fontSize: 17 },
  raised: { fontSize: 14 },
  locked: { color: '$inactiveFieldColor' },
});
