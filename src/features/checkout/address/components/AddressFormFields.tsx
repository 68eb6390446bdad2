/*
 * Lays out the inputs of the address form and ties the postal code to the fields that depend on
 * it. Every change of the code is masked, and a complete one is sent off with onZipCodeComplete.
 * The outcome comes back as flags in the addresses state, from which useIsLocked derives which
 * fields are read-only. The component keeps no values itself; they belong to the surrounding form,
 * so it has to be rendered inside one.
 */
import { View } from 'react-native';

import settings from '#settings';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { SelectFormInput } from '@/components/forms/SelectFormInput';
import { requireField, validCep } from '@/core/form/validators';
import { getText } from '@/core/getText';
import type { AddressRecord } from '@/core/models/Address';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { openOutside } from '@/platform/linking/openOutside';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { cepMask, onlyNumbersMask } from '@/utils/masks';

import { onZipCodeComplete } from '../saved/actions';
import { CEP_LENGTH, states } from '../saved/addressForm';
import { AddressFormInput } from './AddressFormInput';

interface Props {
  /** The address being edited; undefined for a new one. */
  readonly edited: AddressRecord | undefined;
  /** Names of the customer's other addresses. */
  readonly takenNames: readonly string[];
  readonly color: StyleVariable;
}

/**
 * The cut comes after the mask, so CEP_LENGTH counts the hyphen as well.
 */
const toCep = (typed: string) => cepMask(typed).slice(0, CEP_LENGTH);
/**
 * Trims first, so that a value of nothing but spaces counts as missing.
 */
const requireText = (value: string | undefined) => requireField(value?.trim());

/** Whether the postal code determines a field: it is then read-only. */
function useIsLocked(edited: AddressRecord | undefined) {
  const { hasCep, isCepUnknown, hasStreet, hasNeighborhood } = useAppSelector((state) => state.addresses);
  return (field: 'street' | 'neighborhood' | 'city' | 'state') => {
    // A postal code may cover a whole town. With hasCep true and hasStreet false, as for
    // 37470-000, the city is locked, but the customer must be able to type the required street.
    if ((field === 'street' && !hasStreet) || (field === 'neighborhood' && !hasNeighborhood)) return false;
    // Before any lookup, an edited address that has a postal code locks the fields it has values
    // for. An unknown code lifts this lock, so that the address can be entered by hand.
    return hasCep || (!isCepUnknown && !!edited?.zipCode && !!edited[field]);
  };
}

/**
 * The name of an address marked as initialAddress can't be changed, while its other fields can.
 * The state is checked with requireField and not requireText, because its value is an object such
 * as the one with value "MG" and has no trim.
 */
export function AddressFormFields({ edited, takenNames, color }: Props) {
  const dispatch = useAppDispatch();
  const isLocked = useIsLocked(edited);
  const iconColor = styleText(color);
  const lookUp = (typed: string) => {
    const cep = toCep(typed);
    // An incomplete code sends nothing. The hyphen is only for display: 01310-100 is looked up as
    // 01310100.
    if (cep.length === CEP_LENGTH) dispatch(onZipCodeComplete(cep.replace('-', '')));
  };
  // Gives the message for a taken name and false for a free one. The comparison is exact; names
  // that differ only in case are left to the back-end to refuse.
  const validateUniqueName = (name: string | undefined) =>
    takenNames.includes(name ?? '') && getText('addressaddeditscreen:form:name:error-repeated');

  return (
    <>
      <AddressFormInput
        name="name"
        label="addressaddeditscreen:form:name"
        maxLength={30}
        editable={!edited?.initialAddress}
        validate={[requireText, validateUniqueName]}
        iconColor={iconColor}
      />
      <AddressFormInput
        name="zipCode"
        kind="zipCode"
        label="addressaddeditscreen:form:cep"
        maxLength={CEP_LENGTH}
        normalize={toCep}
        validate={[validCep, requireText]}
        onChange={lookUp}
        iconColor={iconColor}
        containerStyle={styles.aboveLink}
      />
      <ZOVLink
        v4
        semiBold
        text="addressaddeditscreen:input:unknowncep"
        onPress={() => void openOutside(settings.URL_CEP)}
        style={[styles.link, { color: iconColor }]}
      />
      <AddressFormInput
        name="street"
        label="addressaddeditscreen:form:address"
        maxLength={60}
        editable={!isLocked('street')}
        validate={requireText}
        iconColor={iconColor}
      />
      <View style={styles.row}>
        <AddressFormInput
          name="number"
          label="addressaddeditscreen:form:number"
          inputMode="numeric"
          maxLength={5}
          normalize={onlyNumbersMask}
          validate={requireText}
          iconColor={iconColor}
          containerStyle={styles.number}
        />
        <AddressFormInput
          name="complement"
          label="addressaddeditscreen:form:complement"
          maxLength={250}
          iconColor={iconColor}
          containerStyle={styles.complement}
        />
      </View>
      <AddressFormInput
        name="neighborhood"
        label="addressaddeditscreen:form:neighborhood"
        maxLength={30}
        editable={!isLocked('neighborhood')}
        validate={requireText}
        iconColor={iconColor}
      />
      <AddressFormInput
        name="city"
        label="addressaddeditscreen:form:city"
        maxLength={30}
        editable={!isLocked('city')}
        validate={requireText}
        iconColor={iconColor}
      />
      <SelectFormInput
        v4
        name="state"
        label="addressaddeditscreen:form:state"
        labelSearch="sign-up:form-state"
        items={states}
        editable={!isLocked('state')}
        validate={requireField}
        iconColor={iconColor}
        onBlurColor={styleText('$primaryFontColor')}
        labelStyle={styles.label}
        focusedLabelStyle={styles.raised}
        inputStyle={isLocked('state') && styles.locked}
        testID="address:state"
      />
      <AddressFormInput
        name="addressee"
        label="addressaddeditscreen:form:destinatary"
        maxLength={30}
        validate={requireText}
        iconColor={iconColor}
      />
      <AddressFormInput
        name="reference"
        label="addressaddeditscreen:form:referencepoint"
        maxLength={120}
        autoCapitalize="sentences"
        iconColor={iconColor}
      />
    </>
  );
}

/**
 * The label sizes 18 and 14 repeat those of AddressFormInput, so that the state field looks like
 * the text fields around it.
 */
const styles = createStyles({
  aboveLink: { marginBottom: 0 },
  link: { alignSelf: 'flex-end', paddingVertical: 13, fontSize: 14, lineHeight: 18 },
  row: { flexDirection: 'row', gap: 16 },
  number: { width: 112 },
  complement: { flex: 1 },
  label: { fontSize: 18 },
  raised: { fontSize: 14 },
  locked: { color: '$inactiveFieldColor' },
});
