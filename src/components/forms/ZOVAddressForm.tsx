/*
 * Renders address fields that read and write the surrounding form, so no values are kept here. The
 * switch for a missing house number is a form field too, and it decides whether the number or the
 * complement is required. Typing a postal code reports its masked form to the parent. Most fields
 * share one set of styles, which a single field can override.
 */
import { View } from 'react-native';

import settings from '#settings';
import { changeField, type FormValues, touchFields } from '@/core/form/actions';
import { useField } from '@/core/form/useField';
import { requireField, validateAddressNumber, validCep } from '@/core/form/validators';
import { SelectItemModel } from '@/core/models/SelectItemModel';
import { useAppDispatch } from '@/core/state';
import { openOutside } from '@/platform/linking/openOutside';
import { createStyles, styleText } from '@/theme/createStyles';
import { cepMask, onlyNumbersMask } from '@/utils/masks';
import { statesList } from '@/utils/statesList';

import { ZOVLink } from '../buttons/ZOVLink';
import { ZOVText } from '../text/ZOVText';
import { SelectFormInput } from './SelectFormInput';
import { ZOVFloatedFormInput, type ZOVFloatedFormInputProps } from './ZOVFloatedFormInput';
import { ZOVSwitch } from './ZOVSwitch';

export interface ZOVAddressFormProps {
  /** Name of the surrounding form. */
  formName: string;
  /** Receives the masked postal code, which is complete with nine characters. */
  handleZipCode: (zipCode: string) => void;
}

/**
 * Eight digits and the hyphen, as in 12345-678.
 */
const CEP_LENGTH = 9;
/**
 * Built once, when the module loads. The form holds the whole chosen item, with the state's short
 * value as key and its full name as text.
 */
const states = statesList.map(({ value, fullName }) => new SelectItemModel({ key: value, value: fullName }));

/**
 * Cuts after masking, so that the hyphen counts towards the nine characters. Cutting first would
 * let a ninth digit through when the hyphen is missing.
 */
const toCep = (typed: string) => cepMask(typed).slice(0, CEP_LENGTH);
/**
 * Without a house number the required check gets `true` in place of a value, so the empty field
 * passes. Otherwise the result of the number check decides.
 */
const requireNumber = (value: string | undefined, { hasntNumber }: FormValues) =>
  requireField(hasntNumber || validateAddressNumber(value));
/**
 * The reverse of the rule above: with a house number the check gets `true` and the complement may
 * stay empty, without one the typed text itself is checked. So one of the two fields is required
 * at any time.
 */
const requireWithoutNumber = (value: string | undefined, { hasntNumber }: FormValues) =>
  requireField(!hasntNumber || value);

/** Fields of a postal address, inside a page's margins. The parent looks up the postal code and fills the other fields. */
export function ZOVAddressForm({ formName, handleZipCode }: ZOVAddressFormProps) {
  const dispatch = useAppDispatch();
  // Kept in the form instead of local state, because both rules above read it from the form's
  // values. Until it is set, the address counts as having a number.
  const { value: hasntNumber = false, onChange: setHasntNumber } = useField<boolean>('hasntNumber');
  // `hasntNumber` is still the value from before the press throughout this function. Switching on,
  // it is false, so the complement is touched; switching off, it is true, so the number is.
  const toggleNumber = () => {
    setHasntNumber(!hasntNumber);
    // Clears the number in both directions. Otherwise a number typed earlier would remain in a
    // field that can no longer be edited.
    dispatch(changeField(formName, 'number', ''));
    // The other field is required now: without its error nothing would explain a disabled button.
    dispatch(touchFields(formName, hasntNumber ? 'number' : 'complement'));
  };

  return (
    <View>
      <AddressField
        name="zipCode"
        label="sign-up:form-zip-code"
        maxLength={CEP_LENGTH}
        normalize={toCep}
        validate={[requireField, validCep]}
        // Autofill enters the postal code without its hyphen.
        onChange={(typed) => handleZipCode(toCep(typed))}
      />
      <ZOVLink
        v4
        semiBold
        text="nur-pre-approved:address:unknowncep"
        onPress={() => void openOutside(settings.URL_CEP)}
        style={styles.link}
      />
      <AddressField name="street" label="sign-up:form-street" validate={requireField} />
      <View style={styles.row}>
        <AddressField
          name="number"
          label="sign-up:form-home-number"
          inputMode="numeric"
          maxLength={5}
          editable={!hasntNumber}
          {...(hasntNumber && { onBlurColor: styleText('$inactiveFieldColor') })}
          normalize={onlyNumbersMask}
          validate={requireNumber}
          containerStyle={styles.number}
        />
        <View style={styles.switch}>
          <ZOVSwitch
            checked={hasntNumber}
            onPress={toggleNumber}
            accessibilityLabel="nur-pre-approved:address:without-number"
            containerStyle={styles.track}
            circleStyle={styles.knob}
            textStyle={styles.answer}
          />
          <ZOVText v4 accessible={false} textKey="nur-pre-approved:address:without-number" style={styles.switchText} />
        </View>
      </View>
      <AddressField
        name="complement"
        label="sign-up:form-home-complement"
        maxLength={15}
        autoCapitalize="words"
        validate={requireWithoutNumber}
      />
      <AddressField name="neighborhood" label="sign-up:form-neighborhood" validate={requireField} />
      <AddressField name="city" label="sign-up:form-city" validate={requireField} />
      <SelectFormInput
        name="state"
        label="sign-up:form-state"
        labelSearch="sign-up:form-state:search"
        items={states}
        testID="state"
        validate={requireField}
        {...look()}
      />
    </View>
  );
}

/**
 * A function because it reads `styles`, which is declared further down: a constant would be
 * evaluated before `styles` exists. It also looks up the colours anew for each render.
 */
const look = () =>
  ({
    v4: true,
    onFocusColor: styleText('$primaryFontColor'),
    onBlurColor: styleText('$primaryFontColor'),
    sectionStyle: styles.section,
    labelStyle: styles.label,
    focusedLabelStyle: styles.label,
    errorStyle: styles.error,
  }) as const;

/**
 * The order of the spreads matters: a field's own props come last and win. The house number thus
 * gets its limit of 5 instead of 250, and its inactive colour replaces the one from `look`.
 */
const AddressField = (props: ZOVFloatedFormInputProps) => (
  <ZOVFloatedFormInput maxLength={250} iconColor={styleText('$primaryColorV2Colors')} {...look()} {...props} />
);

const styles = createStyles({
  section: { paddingBottom: 10 },
  label: { marginRight: 10 },
  error: { fontSize: 13 },
  link: { marginBottom: 38, fontSize: 18, color: '$primaryColorV2Colors' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // On narrow phones the switch stands below the number.
  number: { flexGrow: 1, flexBasis: 130, paddingRight: 10 },
  switch: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', marginVertical: 18 },
  switchText: { flexShrink: 1, marginLeft: 16 },
  track: { width: 65, height: 33, borderRadius: 18, backgroundColor: '$nutritionalFactsBaseColor' },
  knob: { width: 20, height: 20, margin: 4, borderRadius: 10 },
  answer: { marginLeft: 2, fontSize: 14 },
});
