/*
 * Connects the general screen for confirmation codes to the check of a new cell phone. A typed
 * code is dispatched together with a callback for success, and the outcome of the check is read
 * from the store. The running check is tracked by a local flag combined with the store's failure
 * flag.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import type { ValidateCellphoneParams } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { formFrame } from '../../forms/FormPage';
import { getNewCellphoneValidateToken, validateCellphoneToken } from '../../signUp/actions';
import { cleanError, initializingValidationFailed, updateTokenExpires } from '../confirmationCode/actions';
import { ConfirmationCodeScreen } from '../confirmationCode/ConfirmationCodeScreen';
import { selectConfirmationCode } from '../confirmationCode/selectors';

/** Asks for the code sent to a new cell phone. */
function ValidateCellphoneScreen({ route }: ScreenProps<ValidateCellphoneParams>) {
  const dispatch = useAppDispatch();
  const { cellphone = '', handleSubmit } = route.params ?? {};
  const code = useAppSelector(selectConfirmationCode);
  const [isChecking, setChecking] = useState(false);
  // Filled by `ConfirmationCodeScreen` through `setScreenWillBlur`. The focus effect is created
  // once, and the ref lets it call the function that was handed over last.
  const leave = useRef<() => void>(undefined);

  // Has no work on focus; the inner function runs when the screen loses focus or unmounts. The
  // optional call covers leaving before a function has been handed over.
  useFocusEffect(
    useCallback(
      () => () => {
        leave.current?.();
        dispatch(initializingValidationFailed(''));
      },
      [dispatch],
    ),
  );

  const check = (typed: string) => {
    // Closes this screen first, then resumes what the caller was doing. When opened from
    // `useSave`, `handleSubmit` marks the number as confirmed and saves the form.
    const proceed = () => {
      goBack();
      handleSubmit?.();
    };
    setChecking(true);
    dispatch(validateCellphoneToken(typed, proceed));
  };
  const resetError = () => {
    // Must go together with `cleanError`: `isChecking` stays true after a failure, so once the
    // failure flag is gone the screen would show a check that isn't running.
    setChecking(false);
    dispatch(cleanError());
  };

  // Without a response, the code may still be correct.
  const hasNoResponse = code.errorMessage === 'unexpected:error';
  // A failure takes one of two routes: 'unexpected:error' becomes an alert and leaves the code
  // unmarked, while another failure marks the code as invalid without an alert.
  return (
    <ConfirmationCodeScreen
      text="validate-cellphone:text"
      infoText="forgot-password-confirmation-code:info-text"
      alertMessage={hasNoResponse ? code.errorMessage : undefined}
      isValidating={isChecking && !code.codeValidationFailed}
      tokenExpiresIn={code.tokenExpiresIn}
      initializingConfirmation={code.initializingConfirmation}
      invalidCode={code.codeValidationFailed && !hasNoResponse}
      finishConfirmation={check}
      getNewToken={() => dispatch(getNewCellphoneValidateToken(cellphone))}
      cleanError={resetError}
      updateTokenExpires={(leftMs) => dispatch(updateTokenExpires(leftMs))}
      setScreenWillBlur={(onLeave) => {
        leave.current = onLeave;
      }}
    />
  );
}

export const ValidateCellphoneScreenConnected = withBaseScreen(ValidateCellphoneScreen, {
  ...formFrame,
  topBar: { title: { text: 'validate-cellphone:title' }, visible: true, hideOnScroll: false },
});
