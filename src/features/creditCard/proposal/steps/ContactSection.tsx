/*
 * Collects name, CPF, cellphone and email, the first form of the proposal. The fields keep masked
 * text in the form state, and `submit` turns it into plain digits before handing the `contact`
 * part to `onContinue`. The props type declared here is shared by the other steps.
 */
import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVNurFormNameEnum } from '@/core/enums/ZOVNurFormNameEnum';
import type { FormValues } from '@/core/form/actions';
import {
  requireCellphone,
  requireCpf,
  requireEmail,
  requireName,
  validateCellPhone,
  validateFullName,
  validCpf,
  validEmail,
} from '@/core/form/validators';
import { createStyles } from '@/theme/createStyles';
import { digitsOf } from '@/utils/digitsOf';
import { cellphoneMask, cpfMask, straightApostrophe } from '@/utils/masks';

import type { NurProposalData } from '../NurProposalData';
import { texts } from '../textStyles';
import { fieldLook, StepForm } from './StepForm';

type Contact = NonNullable<NurProposalData['contact']>;

/**
 * Ties a step to the part of the proposal that it fills: `StepProps<'contact'>` makes `onContinue`
 * accept an object with `contact` and nothing else from the proposal.
 */
export interface StepProps<Part extends keyof NurProposalData> {
  readonly onContinue: (part: Pick<NurProposalData, Part>) => void;
}

/**
 * Keeps the literal type of the name, so that the result is checked as a text key: `key('title')`
 * has the type 'nur-pre-approved:contact:title', not string.
 */
const key = <const N extends string>(name: N) => `nur-pre-approved:contact:${name}` as const;
/**
 * The rule lists live outside the component, so the fields receive the same arrays on each render.
 */
const nameRules = [requireName, validateFullName];
/**
 * The CPF field can't be edited, so its value has to be in the form state already. The rules still
 * apply to it, and an invalid CPF keeps the continue button disabled.
 */
const cpfRules = [requireCpf, validCpf];
const cellphoneRules = [requireCellphone, validateCellPhone];
const emailRules = [requireEmail, validEmail];

export function ContactSection({ onContinue }: StepProps<'contact'>) {
  const submit = (values: FormValues) => {
    const { cpf, phoneNumber, ...others } = values as Pick<Contact, 'completeName' | 'cpf' | 'phoneNumber' | 'email'>;
    // The form has one phone field, but the proposal has two. '(11) 91234-5678' becomes
    // '11912345678', which is split into the DDD '11' and the number '912345678'. The split relies
    // on the digits starting with the two of the DDD.
    const phone = digitsOf(phoneNumber);
    onContinue({
      contact: { ...others, cpf: digitsOf(cpf), phoneDDD: phone.slice(0, 2), phoneNumber: phone.slice(2) },
    });
  };
  return (
    <StepForm name={ZOVNurFormNameEnum.CONTACT} title={key('title')} onSubmit={submit}>
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="completeName"
        label={key('name')}
        autoCapitalize="words"
        autoComplete="off"
        normalize={straightApostrophe}
        validate={nameRules}
      />
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="cpf"
        label={key('cpf')}
        editable={false}
        normalize={cpfMask}
        validate={cpfRules}
      />
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="phoneNumber"
        label={key('cellphone')}
        inputMode="numeric"
        autoComplete="off"
        normalize={cellphoneMask}
        validate={cellphoneRules}
      />
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="email"
        label={key('email')}
        inputMode="email"
        autoCapitalize="none"
        autoComplete="off"
        validate={emailRules}
      />
      <ZOVTextBlock
        v4
        commonTextStyle={texts.text}
        texts={[{ textKey: key('text') }, { textKey: key('scr'), semiBold: true, style: texts.strong }]}
      />
      <ZOVText v4 textKey={key('complement')} style={[texts.text, styles.complement]} />
    </StepForm>
  );
}

const styles = createStyles({ complement: { marginTop: 12 } });
