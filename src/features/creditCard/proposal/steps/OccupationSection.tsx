/*
 * Collects the nature of the occupation, the occupation and the income. Both selects load their
 * lists through ChoiceField. The income starts at the card's minimum if the customer hasn't
 * entered one, and its validator compares what is typed with that same minimum. On submit, the
 * select items are reduced to their values and the income text to a number.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { ZOVNurFormNameEnum } from '@/core/enums/ZOVNurFormNameEnum';
import { changeField, type FormValues } from '@/core/form/actions';
import { selectFieldValue } from '@/core/form/selectors';
import { requireField, validateIncomeMinValue } from '@/core/form/validators';
import { getText } from '@/core/getText';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import type { RootState } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { moneyMask, moneyToRaw } from '@/utils/masks';

import { fetchDomainOccupation, fetchDomainOccupationNature } from '../actions';
import { ChoiceField } from './ChoiceField';
import type { StepProps } from './ContactSection';
import { fieldLook, StepForm } from './StepForm';

interface Props extends StepProps<'occupation'> {
  /** Formatted as "1.000,00". */
  readonly minIncome?: string | undefined;
}
/**
 * Shape of the form state, not of the proposal: the selects hold whole items, and the income is
 * still masked text.
 */
interface Values {
  readonly occupationNature: SelectItemModel;
  readonly occupation: SelectItemModel;
  readonly income: string;
}

const FORM = ZOVNurFormNameEnum.OCCUPATION;
/** Length of "R$ 99.999,99". */
const LONGEST_INCOME = 12;
/**
 * Below this window width the focused income label, which includes the minimum, gets a smaller
 * font. A width of 359 is narrow, 360 isn't.
 */
const NARROW = 360;
const key = <const N extends string>(name: N) => `nur-pre-approved:occupation:${name}` as const;

export function OccupationSection({ onContinue, minIncome = '' }: Props) {
  // The store is read inside the effect instead of through a selector, so typing an income neither
  // renders this component again nor runs the effect again.
  const store = useStore<RootState>();
  const isNarrow = useWindowDimensions().width < NARROW;

  useEffect(() => {
    // Checks for an empty field first, because the form keeps its values: a customer who comes
    // back finds the income they typed, not the minimum. With a minimum of '2.500,00' an empty
    // field is filled with that amount in the mask's format, and without a minimum it stays empty.
    const isEmpty = !selectFieldValue(store.getState(), FORM, 'income');
    if (isEmpty && minIncome) store.dispatch(changeField(FORM, 'income', moneyMask(minIncome)));
  }, [store, minIncome]);

  const submit = (values: FormValues) => {
    const { occupationNature, occupation, income } = values as unknown as Values;
    // `natureOfOccupation` and `profession` take the items' `value`, not their `key`. The income
    // must lose its mask before `Number`, which would give NaN for a text such as 'R$ 1.500,00'.
    onContinue({
      occupation: {
        natureOfOccupation: occupationNature.value,
        profession: occupation.value,
        income: Number(moneyToRaw(income)),
      },
    });
  };
  return (
    <StepForm name={FORM} title={key('title')} onSubmit={submit}>
      <ChoiceField
        name="occupationNature"
        label={key('occupationNature')}
        list="occupationNature"
        fetch={fetchDomainOccupationNature}
      />
      <ChoiceField name="occupation" label={key('occupation')} list="occupation" fetch={fetchDomainOccupation} />
      <ZOVFloatedFormInput
        {...fieldLook()}
        name="income"
        label={key('income')}
        focusedLabel={getText(key('income-label'), { minIncomeValue: moneyMask(minIncome) })}
        // The minimum must be readable on narrow screens too.
        focusedLabelStyle={isNarrow && styles.narrowLabel}
        inputMode="numeric"
        maxLength={LONGEST_INCOME}
        normalize={moneyMask}
        validate={[requireField, (income?: string) => validateIncomeMinValue(income, minIncome)]}
      />
    </StepForm>
  );
}

const styles = createStyles({ narrowLabel: { fontSize: 13 } });
