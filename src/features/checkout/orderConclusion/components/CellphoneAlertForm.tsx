/*
 * Shows a form with one field for a mobile number and swaps it for a success card once the store
 * reports the phones as updated. The known number is looked up in the phones passed in and filled
 * into the field. Submitting merges the typed number into the whole phone list and dispatches that
 * list; the store's loading and updated flags then decide which of the two cards is drawn. The
 * updated flag outlives this component, so it has to be lowered on mount.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTextFormInput } from '@/components/forms/ZOVTextFormInput';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVPhoneTypeEnum } from '@/core/enums/ZOVPhoneTypeEnum';
import { changeField, type FormValues } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { requireCellphone, validateCellPhone } from '@/core/form/validators';
import { findCellphone, formatCellphone, type Phone } from '@/core/models/Phone';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setUpdatedAllPhonesToFalse, updateAllPhones } from '@/features/account/customer/actions';
import { selectArePhonesUpdated, selectIsUserLoading } from '@/features/account/customer/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { digitsOf } from '@/utils/digitsOf';
import { cellphoneMask } from '@/utils/masks';

export const CELLPHONE_FORM = 'cellphoneAlert';
export const CELLPHONE_FIELD = 'cellPhone';
/**
 * Defined once outside the component, so the input gets the same array on each render.
 */
const rules = [requireCellphone, validateCellPhone];

type Phones = readonly Partial<Phone>[];

/** Replaces the mobile number shown here, or adds it; the other phones stay. */
function withCellphone(phones: Phones, typed: string): Phones {
  // The field holds masked text, so the punctuation goes first: "(11) 98877-6655" becomes
  // "11988776655", which splits into prefix "11" and number "988776655". The split is by position
  // only and relies on the validators having rejected incomplete numbers.
  const digits = digitsOf(typed);
  const number = {
    prefix: digits.slice(0, 2),
    phoneNumber: digits.slice(2),
    numberWithPrefix: digits,
    type: ZOVPhoneTypeEnum.CELL,
  };
  // Matched by object identity, so with two mobile numbers only the one that was found changes.
  // Spreading the old record first keeps its remaining fields, such as the id. An empty list
  // simply gets the new number.
  const known = findCellphone(phones);
  return known ? phones.map((phone) => (phone === known ? { ...phone, ...number } : phone)) : [...phones, number];
}

/**
 * Takes the place of the fields after a save. The alert role lets screen readers announce it when
 * it appears.
 */
const Saved = ({ isNew }: { readonly isNew: boolean }) => (
  <ZOVCard base accessibilityRole="alert" style={[styles.card, styles.saved]}>
    <ZOVIcon name="check-round" size={40} style={styles.good} />
    <ZOVText
      v4
      semiBold
      center
      textKey={
        isNew
          ? 'payment:order-summary:cellphone-confirm-title-register'
          : 'payment:order-summary:cellphone-confirm-title-update'
      }
      style={[styles.title, styles.good]}
    />
    <ZOVText v4 center textKey="payment:order-summary:cellphone-confirm-subtitle" style={styles.text} />
  </ZOVCard>
);

/**
 * A component of its own because useForm needs the surrounding Form, which CellphoneAlertForm
 * itself renders.
 */
function Fields({ isKnown }: { readonly isKnown: boolean }) {
  const { submit } = useForm();
  const isLoading = useAppSelector(selectIsUserLoading);
  const isCozivo = useAppSelector(selectCurrentRunning) === ZOVEcomTypeEnum.COZIVO_ORDERS;
  // Keeps the button disabled until the input reports a change, so that a prefilled number isn't
  // sent back untouched. It isn't lowered again while the fields are mounted, even if the old
  // number is typed back.
  const [isEdited, setEdited] = useState(false);
  // False when a number is known; React Native skips false entries in a style array.
  const alert = !isKnown && styles.missing;
  return (
    <ZOVCard base style={styles.card}>
      <View style={styles.top}>
        <ZOVIcon name="alert" size={24} style={[styles.icon, alert]} />
        <ZOVText
          v4
          semiBold
          accessibilityRole="header"
          textKey={
            isKnown ? 'payment:order-summary:cellphone-title-update' : 'payment:order-summary:cellphone-title-register'
          }
          style={[styles.title, styles.beside, alert]}
        />
      </View>
      <ZOVText v4 textKey="payment:order-summary:cellphone-subtitle" style={styles.text} />
      <View style={styles.enter}>
        <ZOVTextFormInput
          v4
          name={CELLPHONE_FIELD}
          kind="cellphone"
          label="payment:order-summary:cellphone-input-title"
          normalize={cellphoneMask}
          validate={rules}
          onChange={() => setEdited(true)}
          containerStyle={styles.field}
          {...(isCozivo && { onFocusColor: styleText('$cozivoPrimaryColor') })}
          testID="checkout:order-summary:cellphone"
        />
        <ZOVButton
          secondary
          text="payment:order-summary:cellphone-button-change-phone-number"
          color={isCozivo ? '$cozivoPrimaryColor' : undefined}
          disabled={!isEdited}
          loading={isLoading}
          onPress={() => void submit()}
          containerStyle={styles.button}
          testID="checkout:order-summary:button:cellphone"
        />
      </View>
    </ZOVCard>
  );
}

/** Asks for the mobile number that receives messages about the order, or confirms the known one. */
export function CellphoneAlertForm({ userPhones = [] }: { readonly userPhones?: Phones }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsUserLoading);
  const updatedAllPhones = useAppSelector(selectArePhonesUpdated);
  const known = findCellphone(userPhones);
  const number = formatCellphone(known);
  // Kept in a state: after saving, the customer is loaded again and already has the number.
  const [isNew, setNew] = useState(false);

  // In a layout effect, or the form would first show the success message of an earlier visit.
  useLayoutEffect(() => void dispatch(setUpdatedAllPhonesToFalse()), [dispatch]);
  // Fills the field when the phones arrive or change after the first render. Without a number
  // nothing is dispatched, so what a customer is typing isn't replaced by an empty value.
  useEffect(() => {
    if (number) dispatch(changeField(CELLPHONE_FORM, CELLPHONE_FIELD, number));
  }, [dispatch, number]);

  // Here `known` still describes the phones before the update, so a customer with only a home
  // phone sets isNew to true. The list that is sent includes the phones that didn't change.
  function save({ [CELLPHONE_FIELD]: typed }: FormValues) {
    setNew(!known);
    dispatch(updateAllPhones(withCellphone(userPhones, String(typed))));
  }
  // Both conditions are needed: while the customer is loading, the fields stay mounted and their
  // button shows the progress.
  return (
    <Form name={CELLPHONE_FORM} initialValues={{ [CELLPHONE_FIELD]: number }} onSubmit={save}>
      {updatedAllPhones && !isLoading ? <Saved isNew={isNew} /> : <Fields isKnown={!!known} />}
    </Form>
  );
}

/**
 * In the `enter` row the input and the button fit side by side from a width of 168 + 16 + 112 =
 * 296. Space beyond that is shared two to one in favour of the input.
 */
const styles = createStyles({
  card: { padding: 16 },
  saved: { alignItems: 'center', gap: 8 },
  good: { color: '$supportColorPositiveV2Colors' },
  missing: { color: '$supportColorNegativeV2Colors' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { color: '$leadV2Colors' },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  beside: { flexShrink: 1 },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  // On narrow screens the button wraps to its own line.
  enter: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 16, marginTop: 16 },
  field: { flexGrow: 2, flexShrink: 0, flexBasis: 168, marginBottom: 0 },
  button: { flexGrow: 1, flexShrink: 0, flexBasis: 112, minHeight: 48, margin: 0, marginTop: 8 },
});
