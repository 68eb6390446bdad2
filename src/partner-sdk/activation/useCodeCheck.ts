import { useEffect, useState } from 'react';

import { isAlone } from '../config/environments';
import type { HeldUp } from '../navigation/Area';
import { codes } from '../navigation/codes';
import { useUser } from '../providers/UserProvider';
import { goBack, resetTo, getCurrentVisit } from '../services/navigation';
import { report } from '../services/report';
import { codeContext } from './codeContext';
import { type Capability, type FraudRecord, useFraud } from './FraudProvider';
import { useDeviceCode } from './useDeviceCode';
import { useSecondsLeft } from './useSecondsLeft';
import { useSingleFlight } from './useSingleFlight';

export interface MfaParams {
  /** What was held up. Without it the code only proves that the device is the member's. */
  readonly fraudInfo?: {
    readonly fraudValidationOrigin: HeldUp;
    readonly token?: string;
    readonly transactionID?: string;
  } | null;
}

const WAIT_SECONDS = 60;

const hasNoAttemptsLeft = (record?: FraudRecord) => Number.parseInt(String(record?.passcodeAttemptsLeft), 10) === 0;

/** Asks for codes, and goes on with what waits for them. */
export function useCodeCheck(params: MfaParams) {
  const { fraudInfo } = params;
  const origin = fraudInfo?.fraudValidationOrigin;
  const { user } = useUser();
  const { sendFraudAnalyze } = useFraud();
  const [record, setRecord] = useState<FraudRecord>();
  const [capability, setCapability] = useState<Capability>('sms');
  const [isSending, send] = useSingleFlight();
  const [isAsking, ask] = useSingleFlight();
  const [isWrong, setWrong] = useState(false);
  const [secondsLeft, restart] = useSecondsLeft(WAIT_SECONDS);
  // The origin stays the same as long as the page is shown.
  const useRepeat = (origin && codes[origin]) ?? useDeviceCode;
  const repeat = useRepeat();

  const isAsked = !fraudInfo;
  useEffect(() => {
    if (isAsked) void sendFraudAnalyze(true).then(setRecord);
    // oxlint-disable-next-line react/exhaustive-deps -- one code, however often the member's record changes
  }, [isAsked]);

  const token = fraudInfo?.token ?? record?.token ?? '';
  const transactionId = fraudInfo?.transactionID ?? record?.transactionID ?? '';

  return {
    /** What waited for the code is on its way. */
    isSending,
    isBusy: isSending || isAsking,
    isWrong,
    secondsLeft,
    resetError: () => setWrong(false),

    validate: (code: string) =>
      send(async () => {
        const visit = getCurrentVisit();
        try {
          const withDevice = { ...params, idDevice: record?.idDevice };
          setWrong(!(await repeat({ code, token, transactionId, capability, params: withDevice })));
        } catch (error) {
          report(error, { origin });
          visit.navigate('ErrorStatus');
        }
      }),

    async resend(channel: Capability) {
      const visit = getCurrentVisit();
      setCapability(channel);
      // Closes the choice of the channel. A second press must not close this page as well.
      visit.navigate('Mfa', params);
      if (hasNoAttemptsLeft(record)) {
        // Who isn't a member yet has no home page.
        visit.navigate('ErrorStatus', { redirect: () => resetTo(origin === 'regulation' ? 'Greeting' : 'HomePage') });
        return;
      }
      restart();
      await ask(async () => {
        const { updateMember, integrationContext } = codeContext({ isAlone, statusCode: user.StatusCode, origin });
        const sent = await sendFraudAnalyze(updateMember, token, transactionId, channel, integrationContext);
        if (sent) setRecord(sent);
        // Back on the page, the code that came before may still be typed.
        else visit.navigate('ErrorStatus', { redirect: goBack });
      });
    },
  };
}
