/*
 * Shows the form for adding or editing an address, with a save button and two alerts about the
 * postal code. Submitting converts the form values to an address and sends SAVE_ADDRESS, whose
 * errors go back to the form. The button and the alerts read the addresses state themselves, so
 * its changes don't re-render the screen component. That state outlives the screen, which is why
 * leftovers are cleared on mount and the alert flags again on unmount.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVInfo } from '@/components/popups/ZOVInfo';
import type { FormValues } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { selectFormValues } from '@/core/form/selectors';
import { submitTo } from '@/core/form/submitTo';
import type { AddressFormParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import type { StyleVariable } from '@/theme/styleVariables';

import { clearError, clearHasCep, closeAlertCepError, onZipCodeComplete, SAVE_ADDRESS } from '../saved/actions';
import { ADDRESS_FORM, cepOf, toAddress, toFormValues } from '../saved/addressForm';
import { AddressFormFields } from './AddressFormFields';

export interface AddressFormScreenProps extends AddressFormParams {
  /** Colour of the open store. */
  readonly color: StyleVariable;
  /** Names of the customer's other addresses, which the back-end refuses. */
  readonly takenNames?: readonly string[];
  /** The app's tab bar is visible below the form. */
  readonly isAboveTabBar?: boolean;
  /** Called when the customer gives up an address without deliveries. */
  readonly onExit: () => void;
}

/** Form for a new or an existing address. */
export function AddressFormScreen({
  isEditMode,
  address,
  color,
  takenNames = [],
  isAboveTabBar = false,
  onExit,
}: AddressFormScreenProps) {
  const dispatch = useAppDispatch();
  // An address passed without isEditMode is ignored, and the form starts as one for a new address.
  const edited = isEditMode ? address : undefined;
  // Computed once, so that later renders hand the form the same object and not a fresh set of
  // initial values.
  const [initialValues] = useState(() => toFormValues(edited));
  // Results of an earlier form must not lock fields of this one.
  useLayoutEffect(() => {
    // Done in a layout effect, that is before the first paint, so that the customer never sees the
    // old locks.
    dispatch(clearHasCep());
    dispatch(clearError());
  }, [dispatch]);

  // Resolves to the errors by field name, for example zipCode or name, which the form receives as
  // the result of onSubmit.
  const save = (values: FormValues) => submitTo(dispatch, SAVE_ADDRESS, toAddress(values, edited));

  return (
    <Form name={ADDRESS_FORM} initialValues={initialValues} onSubmit={save}>
      <ZOVScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {!edited && (
          <ZOVInfo
            v4
            icon="info"
            description="address:warning:text"
            wrapperStyle={styles.info}
            textStyle={styles.infoText}
          />
        )}
        <View>
          <AddressFormFields edited={edited} takenNames={takenNames} color={color} />
        </View>
      </ZOVScrollView>
      <SaveButton isEditMode={!!edited} color={color} isAboveTabBar={isAboveTabBar} />
      <OutOfAreaAlert color={color} onExit={onExit} />
      <LookUpFailedAlert color={color} />
    </Form>
  );
}

interface SaveButtonProps {
  readonly isEditMode: boolean;
  readonly color: StyleVariable;
  readonly isAboveTabBar: boolean;
}

/**
 * Has to be rendered inside Form, because useForm takes submit from there.
 */
function SaveButton({ isEditMode, color, isAboveTabBar }: SaveButtonProps) {
  const { submit } = useForm();
  const isSaving = useAppSelector(({ addresses }) => addresses.isSaving);
  // Saving now would combine the new postal code with the old street.
  const isFinding = useAppSelector(
    (state) =>
      !!state.addresses.pendingZipCode &&
      state.addresses.pendingZipCode === cepOf(selectFormValues(state, ADDRESS_FORM)),
  );
  // The button waits only for a lookup of the code that is now in the field. If 01310100 is
  // pending and the customer changes the field, the codes differ and that lookup no longer holds
  // the button back.
  return (
    <FootBar isAboveTabBar={isAboveTabBar}>
      <ZOVButton
        large
        color={color}
        text={isEditMode ? 'addressaddeditscreen:button:text:edit' : 'addressaddeditscreen:button:text:add'}
        onPress={() => void submit()}
        loading={isSaving || isFinding}
        containerStyle={styles.button}
        testID="address:save"
      />
    </FootBar>
  );
}

/**
 * Lets the customer stay and correct the postal code or give up the address.
 */
function OutOfAreaAlert({ color, onExit }: Pick<AddressFormScreenProps, 'color' | 'onExit'>) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(({ addresses }) => addresses.alertCepError);
  const close = () => dispatch(closeAlertCepError());
  // Acts only on unmount: the flag is in the store, and the alert would otherwise reappear with
  // the next form.
  useEffect(() => () => void dispatch(closeAlertCepError()), [dispatch]);
  return (
    <ZOVAlert
      v4
      isVisible={isVisible}
      title="addressaddeditscreen:error-cep-alert-title"
      text="addressaddeditscreen:error-cep-alert-text"
      onConfirm={close}
      onConfirmText="addressaddeditscreen:error-cep-alert-on-confirm-text"
      onCancel={() => {
        // Closes the alert before leaving, so that it doesn't lie over the screen that onExit
        // opens.
        close();
        onExit();
      }}
      onCancelText="addressaddeditscreen:error-cep-alert-on-cancel-text"
      actionsTextStyle={{ color: styleText(color) }}
    />
  );
}

/** Offers to retry the lookup or to enter the address by hand. */
function LookUpFailedAlert({ color }: Pick<AddressFormScreenProps, 'color'>) {
  const dispatch = useAppDispatch();
  // The code now in the form, which is what a retry sends. Cancelling dispatches the same action
  // as the other alert, so one action closes either of them.
  const zipCode = useAppSelector((state) => cepOf(selectFormValues(state, ADDRESS_FORM)));
  return (
    <ZOVAlert
      v4
      isVisible={useAppSelector(({ addresses }) => addresses.hasLookUpFailed)}
      title="addressaddeditscreen:error-look-up-title"
      text="error:connection"
      onConfirm={() => dispatch(onZipCodeComplete(zipCode))}
      onConfirmText="addressaddeditscreen:error-look-up-retry"
      onCancel={() => dispatch(closeAlertCepError())}
      onCancelText="addressaddeditscreen:error-cep-alert-on-confirm-text"
      actionsTextStyle={{ color: styleText(color) }}
    />
  );
}

/**
 * paddingBottom overrides PAGE_MARGIN for the lower edge only.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, paddingBottom: 24 },
  info: { marginBottom: 24, backgroundColor: '$silverV2Colors' },
  infoText: { fontSize: 14, lineHeight: 20 },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center', margin: 0 },
});
