import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';

import { dayjs } from '@/utils/dayjs';

import { useAuth } from '../providers/AuthProvider';
import { useParams } from '../providers/ParamsProvider';
import { partnerStorage } from '../services/partnerStorage';
import { type PointsToExpire, useTransaction } from './TransactionProvider';

const NOTICE_DAYS = 30;
const KEY = '@EXPIRED-ORBY-ALERT';

/** Finds the first points that expire within 30 days. */
export const findExpiringEntry = (entries: readonly PointsToExpire[] = []) =>
  entries.find(({ ExpirationDt }) => dayjs(ExpirationDt ?? '').diff(dayjs(), 'day') <= NOTICE_DAYS);

/** Warns of expiring points: always in a bar, and once per visit in a dialog, unless the member has turned it off. */
export function useExpiringPoints() {
  const { isLogged } = useAuth();
  const { pointsToExpireData } = useTransaction();
  const { expiredOrbyControl, setExpiredOrbyControl } = useParams();
  const isFocused = useIsFocused();
  const [isWanted, setWanted] = useState(false);
  const expiring = useMemo(
    () => (isLogged ? findExpiringEntry(pointsToExpireData) : undefined),
    [isLogged, pointsToExpireData],
  );

  useEffect(() => {
    partnerStorage.get(KEY).then(
      (answer) => setWanted(answer === null),
      () => {},
    );
  }, []);

  const dismiss = () => setExpiredOrbyControl(false);
  const dismissForever = () => {
    dismiss();
    partnerStorage.set(KEY, 'true').catch(() => {});
  };
  return { expiring, isDialogOpen: isFocused && expiredOrbyControl && isWanted && !!expiring, dismiss, dismissForever };
}
