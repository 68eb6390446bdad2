/*
 * Collects birth date, nationality, mother's name and marital status. The two selects get their
 * lists through ChoiceField, while the dates and names are masked and checked by the form's
 * validators. StepForm calls `submit` with valid values only, and `submit` converts them into the
 * `personal` part of the proposal.
 */
import { useEffect } from 'react';

import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { ZOVNurFormNameEnum } from '@/core/enums/ZOVNurFormNameEnum';
import type { FormValues } from '@/core/form/actions';
import {
  requireField,
  requireName,
  validateDate,
  validateFullName,
  validateLessThan120YearsOld,
  validateOver16YearsOld,
} from '@/core/form/validators';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import { useAppDispatch } from '@/core/state';
import { birthInstant } from '@/utils/birthDay';
import { dateMask, straightApostrophe } from '@/utils/masks';

import { fetchDomainMarital, fetchDomainNationality, fetchDomainStates } from '../actions';
import { ChoiceField } from './ChoiceField';
import type { StepProps } from './ContactSection';
import { fieldLook, StepForm } from './StepForm';

/**
 * Describes what the fields below put into the form state. The cast in `submit` hides a mismatch
 * from the type checker, so a renamed field has to be renamed here too.
 */
interface Values {
  readonly dateOfBirth: string;
  readonly nationality: SelectItemModel;
  readonly mothersName: string;
  readonly maritalStatus: SelectItemModel;
}

const key = <const N extends string>(name: N) => `nur-pre-approved:personal:${name}` as const;
/**
 * Covers the format, the presence and the age range, from 16 up to 120 years, so `submit` doesn't
 * check the date again.
 */
const dateRules = [validateDate, requireField, validateOver16YearsOld, validateLessThan120YearsOld];
const nameRules = [requireName, validateFullName];

export function PersonalSection({ onContinue }: StepProps<'personal'>) {
  const dispatch = useAppDispatch();
  // No field here shows the states. The address step, which follows this one in `formSteps`, has a
  // state to select, and requesting the list here gives it time to arrive. `void` keeps the effect
  // from returning the dispatch's result, which React would take for a cleanup function.
  useEffect(() => void dispatch(fetchDomainStates()), [dispatch]);

  const submit = (values: FormValues) => {
    const { dateOfBirth, nationality, mothersName, maritalStatus } = values as unknown as Values;
    // The typed date, such as '12/04/1988', goes through `birthInstant`, while the selects give
    // their `value`. The address step differs here: it sends the `key` of its state.
    onContinue({
      personal: {
        dateOfBirth: birthInstant(dateOfBirth),
        nationality: nationality.value,
        mothersName,
        maritalStatus: maritalStatus.value,
      },
    });
  };
  return (
    <StepForm name={ZOVNurFormNameEnum.PERSONAL} title={key('title')} onSubmit={submit}>
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="dateOfBirth"
        label={key('birth-date')}
        inputMode="numeric"
        normalize={dateMask}
        validate={dateRules}
      />
      <ChoiceField name="nationality" label={key('nationality')} list="nationalities" fetch={fetchDomainNationality} />
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="mothersName"
        label={key('mother-name')}
        autoCapitalize="words"
        autoComplete="off"
        normalize={straightApostrophe}
        validate={nameRules}
      />
      <ChoiceField name="maritalStatus" label={key('marital-status')} list="marital" fetch={fetchDomainMarital} />
    </StepForm>
  );
}
