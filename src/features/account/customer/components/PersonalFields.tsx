/*
 * Shows the personal part of the customer's form: two lists of text fields with the choice of
 * gender between them. The lists hold plain descriptions, and one helper turns each into a marked
 * input. They are built by functions because they contain translated labels, which are thus looked
 * up on each render and not once when the module loads.
 */
import { View } from 'react-native';

import { ZOVFormInput } from '@/components/forms/ZOVFormInput';
import { ZOVRadioButtonFormGroup } from '@/components/forms/ZOVRadioButtonFormGroup';
import type { ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { ZOVText } from '@/components/text/ZOVText';
import {
  requireCellphone,
  requireCpf,
  requireEmail,
  requireLastName,
  requireName,
  validateCellPhone,
  validCpf,
  validEmail,
} from '@/core/form/validators';
import { getText } from '@/core/getText';
import { CreateUser } from '@/core/models/CreateUser';
import { createStyles } from '@/theme/createStyles';
import { cellphoneMask, cpfMask, dateMask, nameMask } from '@/utils/masks';

import { MarkedField } from '../../forms/FormField';
import { birthDateRules } from '../../signUp/birthDateRules';

const { female, others, male, notInform } = CreateUser.genderTypes;
const genders = [
  { label: 'my-data-step:form-gender:female', value: female },
  { label: 'my-data-step:form-gender:other', value: others },
  { label: 'my-data-step:form-gender:male', value: male },
  { label: 'my-data-step:form-gender:not-inform', value: notInform },
];

/**
 * Applies to fields that set no limit of their own.
 */
const LONGEST = 250;
/**
 * Gives "Name *" for the label "Name", and for screen readers the label followed by the words for
 * a required field instead of the star. It only changes the texts: the field still needs a rule in
 * `validate`.
 */
const required = (label: string) => ({
  label: `${getText(label)} *`,
  accessibilityLabel: `${getText(label)}. ${getText('common:accessibility:required-field')}`,
});

/**
 * The CPF can't be edited here but is still validated. Its 14 characters are 11 digits, two dots
 * and a dash. The nickname is the only optional field of this list, so it has neither the star nor
 * a rule.
 */
const nameFields = (): ZOVTextFormInputProps[] => [
  {
    name: 'cpfcnpj',
    kind: 'cpf',
    ...required('sign-up:form-cpf'),
    editable: false,
    normalize: cpfMask,
    validate: [requireCpf, validCpf],
    maxLength: 14,
  },
  { name: 'nick', kind: 'nickName', label: 'cpf-step:label:nickname', normalize: nameMask },
  { name: 'firstName', ...required('sign-up:form-name'), normalize: nameMask, validate: requireName },
  { name: 'lastName', ...required('sign-up:form-last-name'), normalize: nameMask, validate: requireLastName },
];

/**
 * All of these are required. The 10 characters of the birth date are eight digits and two
 * separators.
 */
const contactFields = (): ZOVTextFormInputProps[] => [
  {
    name: 'birthDate',
    ...required('sign-up:form-date-of-birth'),
    normalize: dateMask,
    validate: birthDateRules,
    maxLength: 10,
  },
  {
    name: 'cellPhone',
    kind: 'cellphone',
    ...required('common:cellphone'),
    normalize: cellphoneMask,
    validate: [requireCellphone, validateCellPhone],
  },
  {
    name: 'email',
    ...required('common:email'),
    // Drops spaces at both ends, such as the one a keyboard adds after a suggestion. A space
    // inside the address stays and is left to the validators.
    normalize: (typed) => typed.trim(),
    validate: [requireEmail, validEmail],
  },
];

/**
 * The field is spread last, so its own limit replaces the default, such as 14 for the CPF. The
 * name serves as the key and must be unique within its list.
 */
const show = (field: ZOVTextFormInputProps) => <MarkedField key={field.name} maxLength={LONGEST} {...field} />;

/** Name, documents and contact data of the customer. */
export const PersonalFields = () => (
  <>
    {nameFields().map(show)}
    <View style={styles.gender}>
      <ZOVText v4 textKey="sign-up:form-gender" style={styles.label} />
      <ZOVFormInput
        name="gender"
        component={ZOVRadioButtonFormGroup}
        accessibilityLabel="sign-up:form-gender"
        options={genders}
        v4
      />
    </View>
    {contactFields().map(show)}
  </>
);

const styles = createStyles({
  gender: { marginTop: 4 },
  label: { marginBottom: 12, fontSize: 14 },
});
