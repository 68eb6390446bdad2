import { useEffect, useState } from 'react';

import { isStandalone } from '../config/environments';
import type { MfaParams } from '../navigation/Area';
import { codes } from '../navigation/codes';
import { useUser } from '../providers/UserProvider';
import type { Capability } from '../services/memberChanges';
import { goBack, resetTo, getCurrentVisit } from '../services/navigation';
import { report } from '../services/report';
import { codeContext } from './codeContext';
import { type FraudRecord, useFraud } from './FraudProvider';
import { useDeviceCode } from './useDeviceCode';
import { useSecondsLeft } from './useSecondsLeft';
import { useSingleFlight } from './useSingleFlight';

const WAIT_SECONDS = 60;

const hasNoAttemptsLeft = (record?: FraudRecord) => Number.parseInt(String(record?.passcodeAttemptsLeft), 10) === 0;

/** Requests codes and continues the operation that requires them. */
export function useCodeCheck(params: MfaParams) {
  const { fraudInfo } = params;
  const origin = fraudInfo?.fraudValidationOrigin;
  const { user } = useUser();
  const { sendFraudAnalyze } = useFraud();
  const [record, setRecord] = useState<FraudRecord>();
  const [capability, setCapability] = useState<Capability>('sms');
  const [isSending, send] = useSingleFlight();
  const [isResending, run] = useSingleFlight();
  const [isWrong, setWrong] = useState(false);
  const [secondsLeft, restart] = useSecondsLeft(WAIT_SECONDS);
  // The origin never changes while the page is mounted, so the order of hooks is stable.
  const useRepeat = (origin && codes[origin]) ?? useDeviceCode;
  const repeat = useRepeat();

  const isDeviceCheck = !fraudInfo;
  useEffect(() => {
    if (isDeviceCheck) void sendFraudAnalyze(true).then(setRecord);
    // oxlint-disable-next-line react/exhaustive-deps -- a change of the member's record must not send another code
  }, [isDeviceCheck]);

  const token = fraudInfo?.token ?? record?.token ?? '';
  const transactionId = fraudInfo?.transactionID ?? record?.transactionID ?? '';

  return {
    /** Whether the operation is running. */
    isSending,
    isBusy: isSending || isResending,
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
      // Closes the page "ResendCode". `goBack` would also close this page on a second press.
      visit.navigate('Mfa', params);
      if (hasNoAttemptsLeft(record)) {
        // Customers who are joining have no home page yet.
        visit.navigate('ErrorStatus', { redirect: () => resetTo(origin === 'regulation' ? 'Greeting' : 'HomePage') });
        return;
      }
      restart();
      await run(async () => {
        const { updateMember, integrationContext } = codeContext({ isStandalone, statusCode: user.StatusCode, origin });
        const sent = await sendFraudAnalyze(updateMember, token, transactionId, channel, integrationContext);
        if (sent) setRecord(sent);
        // The previous code is still valid there.
        else visit.navigate('ErrorStatus', { redirect: goBack });
      });
    },
  };
}
