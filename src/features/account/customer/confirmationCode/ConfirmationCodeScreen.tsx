/*
 * Shows the code field with its alert, help and link for another code. Only the digits being typed
 * live here; waiting time, validity and progress come in as props, and changes go back through
 * callbacks. The countdown hook reports each step to the parent, which must pass the new value
 * down again for the count to go on. A complete code goes to `finishConfirmation` straight from
 * the change handler, without a submit button.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';

import { ZOVConfirmationCodeInput } from '@/components/forms/ZOVConfirmationCodeInput';
import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { FormPage } from '../../forms/FormPage';
import { InfoBox } from './InfoBox';
import { NewCodeLink } from './NewCodeLink';
import { useCountdown } from './useCountdown';

const CODE_LENGTH = 6;
/**
 * One shared function, so that optional callbacks can be called without a check.
 */
const nothing = () => {};

export interface ConfirmationCodeScreenProps {
  readonly text: TextKey;
  /** Help for when no code arrives. */
  readonly infoTitle?: TextKey;
  readonly infoText?: TextKey;
  /**
   * Any non-empty text opens the alert; confirming it calls `cleanError`.
   */
  readonly alertMessage?: string | undefined;
  /** Whether a code is being checked. */
  readonly isValidating?: boolean;
  /** Milliseconds until another code can be requested. */
  readonly tokenExpiresIn: number;
  /** Whether a code is being requested. */
  readonly initializingConfirmation: boolean;
  readonly invalidCode: boolean;
  readonly finishConfirmation?: (code: string) => void;
  readonly getNewToken?: () => void;
  readonly cleanError?: () => void;
  /**
   * Called after each countdown step, and with 0 when a code is submitted or the screen loses the
   * focus.
   */
  readonly updateTokenExpires?: (leftMs: number) => void;
  /** Receives a function that the host calls when its screen loses the focus. */
  readonly setScreenWillBlur?: (leave: () => void) => void;
  readonly setButtonDisabled?: (isDisabled: boolean) => void;
}

/** Asks for the code from the SMS. The last digit submits it. */
export function ConfirmationCodeScreen({
  text,
  infoTitle,
  infoText,
  alertMessage,
  isValidating = false,
  tokenExpiresIn,
  initializingConfirmation,
  invalidCode,
  finishConfirmation = nothing,
  getNewToken = nothing,
  cleanError = nothing,
  updateTokenExpires = nothing,
  setScreenWillBlur = nothing,
  setButtonDisabled = nothing,
}: ConfirmationCodeScreenProps) {
  const [code, setCode] = useState('');
  useCountdown(tokenExpiresIn, updateTokenExpires);

  // The host receives its leave function once, on mounting. Reading the callbacks through this ref
  // makes that function call those of the last render rather than of the first.
  const latest = useRef({ cleanError, updateTokenExpires, setScreenWillBlur });
  useEffect(() => {
    latest.current = { cleanError, updateTokenExpires, setScreenWillBlur };
  });
  useEffect(
    () =>
      latest.current.setScreenWillBlur(() => {
        latest.current.updateTokenExpires(0);
        latest.current.cleanError();
      }),
    [],
  );

  const change = (typed: string) => {
    if (invalidCode) cleanError();
    // An incomplete code such as "12345" is only stored; "123456" reaches `CODE_LENGTH` and goes
    // on to the submission.
    if (typed.length < CODE_LENGTH) {
      setCode(typed);
      return;
    }
    // Zero stops the countdown, so another code can be requested at once if this one is refused.
    updateTokenExpires(0);
    // In browsers it would take the focus from the field, and the next digits would be lost.
    if (Platform.OS !== 'web') Keyboard.dismiss();
    finishConfirmation(typed);
    // Empties the field, so that the next attempt starts from the first digit.
    setCode('');
  };
  const requestNewCode = () => {
    setCode('');
    Keyboard.dismiss();
    setButtonDisabled(true);
    cleanError();
    getNewToken();
  };

  return (
    <FormPage action={infoText && <InfoBox title={infoTitle} text={infoText} />}>
      <ZOVAlert
        v4
        isVisible={!!alertMessage}
        text={alertMessage}
        onConfirmText="confirmation-code:confirm-alert"
        onConfirm={cleanError}
      />
      <ZOVText v4 center textKey={text} style={styles.title} />
      <View style={styles.code}>
        <ZOVConfirmationCodeInput
          autoFocus
          token={code}
          onChange={change}
          isInvalid={invalidCode}
          accessibilityLabel="confirmation-code:accessibility"
        />
      </View>
      <NewCodeLink isLoading={initializingConfirmation} leftMs={tokenExpiresIn} onPress={requestNewCode} />
      <ZOVBlockLoader visible={isValidating} />
    </FormPage>
  );
}

const styles = createStyles({
  title: { marginTop: 8, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  code: { marginTop: 32, marginBottom: 16 },
});
