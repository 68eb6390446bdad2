/*
 * Lets the customer pick a due day and the SMS option for the chosen card, the last form before
 * the result. The due days depend on the card's variant and brand: ChoiceField loads them into the
 * `nur` state, and useOfferedDay watches the same list to drop a kept day that no longer fits. On
 * submit, the values are joined with the card's own data into the `customCard` part. While the
 * proposal is being sent, the fields don't react to touches and the button shows as loading.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { ZOVCheckBox } from '@/components/forms/ZOVCheckBox';
import { ZOVCheckBoxRadioForm } from '@/components/forms/ZOVCheckBoxRadioForm';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVNurFormNameEnum } from '@/core/enums/ZOVNurFormNameEnum';
import { changeField, type FormValues } from '@/core/form/actions';
import { selectFieldValue } from '@/core/form/selectors';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchDueDays } from '../actions';
import { CHOICE, texts } from '../textStyles';
import { ChoiceField } from './ChoiceField';
import type { StepProps } from './ContactSection';
import { StepForm } from './StepForm';

interface Props extends StepProps<'customCard'> {
  readonly brand: string;
  readonly variant: string;
}
interface Values {
  readonly dueDate: SelectItemModel;
  /**
   * Absent while the box hasn't been touched, which `submit` reads as false.
   */
  readonly sms?: boolean;
}

const FORM = ZOVNurFormNameEnum.CUSTOM_CARD;
const key = <const N extends string>(name: N) => `nur-pre-approved:custom-card:${name}` as const;

/** Clears a due day that the selected card doesn't offer. Returns whether the card's due days are loading. */
function useOfferedDay() {
  const dispatch = useAppDispatch();
  const days = useAppSelector(({ nur }) => nur.dueDays);
  const hasFailed = useAppSelector(({ nur }) => !!nur.failedLists.dueDays);
  // An empty list counts as loading until its request has failed. After a failure the button stops
  // showing as loading, and ChoiceField offers the retry.
  const isLoading = days.length === 0 && !hasFailed;
  const chosen = useAppSelector((state) => selectFieldValue(state, FORM, 'dueDate')) as SelectItemModel | undefined;
  // Compares by `value`, since a list that was loaded again may hold new objects for the same
  // days. If '10' was chosen and the list now has '5' and '15', the choice is gone. While the list
  // loads, nothing is judged. A failed, empty list also clears the choice, because `every` is true
  // for an empty array.
  const isGone = !!chosen && !isLoading && days.every(({ value }) => value !== chosen.value);
  useEffect(() => {
    // The empty string makes `chosen` falsy, so `isGone` turns false and the effect doesn't
    // dispatch again. The customer then has to pick a day, as the field is required.
    if (isGone) dispatch(changeField(FORM, 'dueDate', ''));
  }, [dispatch, isGone]);
  return isLoading;
}

export function CustomCardSection({ onContinue, brand, variant }: Props) {
  const isSending = useAppSelector(({ nurOffer }) => nurOffer.isAcquiring);
  // Both variant and brand must match, because the same variant may exist under another brand.
  // Without a match `card` is undefined and `submit` leaves out `productName`.
  const card = useAppSelector(({ nurOffer }) =>
    nurOffer.cardsInfo.find((one) => one.variant === variant && one.creditBrand === brand),
  );
  // ChoiceField requests its list again whenever `fetch` changes. Without the memo, each render
  // would create a new function and so start another request.
  const fetch = useCallback(() => fetchDueDays(variant, brand), [variant, brand]);
  const isLoading = useOfferedDay();

  const submit = (values: FormValues) => {
    // The form's values carry no types of their own, so the names in `Values` must be kept equal
    // to the `name` props of the fields below.
    const { dueDate, sms = false } = values as unknown as Values;
    // The day goes out twice: as the select item and as a number, so a value of '10' gives a
    // `dueDay` of 10.
    onContinue({
      customCard: {
        dueDate,
        dueDay: Number.parseInt(dueDate.value, 10),
        sms,
        creditBrand: brand,
        ...(card && { productName: card.productName }),
        variant,
      },
    });
  };
  return (
    <StepForm name={FORM} title={key('title')} onSubmit={submit} isBusy={isLoading || isSending}>
      <View style={isSending && styles.locked}>
        <ChoiceField name="dueDate" label={key('dueDate')} list="dueDays" fetch={fetch} />
        <ZOVText v4 semiBold textKey={key('facilities')} style={styles.heading} />
        <ZOVText v4 textKey={key('facilities:text')} style={texts.text} />
        <ZOVCheckBoxRadioForm
          name="sms"
          InputComponent={({ checked, onPress }) => (
            <ZOVCheckBox
              checked={checked}
              onPress={onPress}
              accessibilityLabel={key('sms:label')}
              style={[styles.sms, checked && styles.chosen]}
            >
              <ZOVText v4 semiBold accessible={false} textKey={key('sms:label')} style={[texts.strong, styles.words]} />
            </ZOVCheckBox>
          )}
        />
        <ZOVTextBlock
          v4
          commonTextStyle={texts.text}
          texts={[{ textKey: key('sms:text') }, { textKey: key('sms:value'), semiBold: true, style: texts.strong }]}
        />
        <View style={styles.box}>
          <ZOVText v4 bold textKey={key('sms:information')} style={styles.heading} />
          <ZOVText v4 bold textKey={key('sms:information:text-spotlight')} style={[texts.small, styles.strong]} />
          <ZOVText v4 textKey={key('sms:information:first-part')} style={texts.small} />
          <ZOVText v4 textKey={key('sms:information:second-part')} style={texts.small} />
        </View>
      </View>
    </StepForm>
  );
}

const styles = createStyles({
  locked: { pointerEvents: 'none' },
  heading: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  sms: {
    marginVertical: 16,
    padding: 16,
    gap: 12,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusV2Borders',
  },
  chosen: { borderColor: CHOICE },
  words: { flex: 1 },
  box: {
    marginTop: 24,
    padding: 16,
    gap: 8,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$silverV2Colors',
  },
  strong: { color: '$graphiteV2Colors' },
});
