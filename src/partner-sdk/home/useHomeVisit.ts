/*
 * Runs the home page's side jobs in three separate hooks: fetching the member's data, reporting
 * the page view, and deciding whether the tour opens first. They don't call one another, but the
 * loads fill the user record and the balance that the reports wait for. Effect events read the
 * latest login, member and feature values, so that focus, not a change in those values, starts the
 * loads and the tour check.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone } from '../config/environments';
import { useAuth } from '../providers/AuthProvider';
import { useGeolocation } from '../providers/GeolocationProvider';
import { useMain } from '../providers/MainProvider';
import { useUser } from '../providers/UserProvider';
import { saveMemberNumber } from '../services/member';
import { getCurrentVisit } from '../services/navigation';
import { partnerStorage, tourKeyEmbedded } from '../services/partnerStorage';
import { loadItemsBag } from '../store/bag';
import { loadBalance } from '../store/balance';
import { selectMultItens } from '../store/configFeature';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { useMembreVoucher } from '../vouchers/MemberVoucherProvider';
import { useOrders } from '../vouchers/OrderProvider';
import { useTransaction } from './TransactionProvider';

/** Loads the member's data on every focus. Returns a function that reloads the balance. */
export function useHomeLoads() {
  const { memberNumberContext } = useMain();
  const { isLogged } = useAuth();
  const { getUser } = useUser();
  const { getPointsToExpire } = useTransaction();
  const { getOrdersQuantity } = useOrders();
  const { getTotalAvailableVouchers } = useMembreVoucher();
  const { latitude, getGeolocation } = useGeolocation();
  const multItens = useOrbySelector(selectMultItens);
  const dispatch = useOrbyDispatch();
  const isFocused = useIsFocused();

  const reloadBalance = useCallback(() => {
    dispatch(loadBalance(memberNumberContext));
  }, [dispatch, memberNumberContext]);

  // Points to expire need a login, saving the number needs a number, and the rest needs both. A
  // failed save is ignored and holds up nothing, as it isn't awaited.
  const load = useEffectEvent(() => {
    if (isLogged) void getPointsToExpire();
    if (!memberNumberContext) return;
    saveMemberNumber(memberNumberContext).catch(() => {});
    if (!isLogged) return;
    if (multItens) dispatch(loadItemsBag());
    reloadBalance();
    // The exchanges tab shows their number.
    if (isStandalone) void (multItens ? getOrdersQuantity() : getTotalAvailableVouchers());
    void getUser();
  });
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  // Zero is a valid latitude, so the check is for undefined.
  const locate = useEffectEvent(() => {
    if (isStandalone && latitude === undefined) getGeolocation();
  });
  useEffect(() => locate(), []);

  return reloadBalance;
}

/** Reports the page view once per focus, as soon as the member and their points are loaded. */
export function useHomeReports() {
  const { user } = useUser();
  const balance = useOrbySelector((state) => state.balance.balance);
  const isFocused = useIsFocused();
  const { initAnalytics, analyticsRDEvent, trackScreenView, trackAdjustEvent } = useAnalytics();

  useEffect(() => analyticsRDEvent('screenView', { screenName: '/orby/home' }), [analyticsRDEvent]);

  // Initialisation must finish first; if it fails, none of the three events is sent.
  const reportMember = useEffectEvent(async () => {
    await initAnalytics();
    trackScreenView('page_view', 'home');
    trackAdjustEvent('pq3mhe');
    trackAdjustEvent('cr7zun');
  });
  // The page stays mounted below others, which reload the record and the balance as well.
  const isSeen = isFocused && !!user.MemberNumber && balance !== 0;
  // The dependency is a boolean, so a balance going from 100 to 250 sends nothing new, while
  // losing and regaining focus does.
  useEffect(() => {
    // Analytics need the storage.
    if (isSeen) reportMember().catch(() => {});
  }, [isSeen]);
}

/** Opens the tour for new members. Returns true while checking whether the member has seen it. */
export function useFirstTour() {
  const { isLogged } = useAuth();
  const isFocused = useIsFocused();
  // Standalone starts at false because the effect below returns early there and would not reset
  // it.
  const [isChecking, setChecking] = useState(!isStandalone);

  // Login is read when the storage answers, not when it is asked. A failed read counts as not new,
  // so the page opens without the tour.
  const proceed = useEffectEvent((isNew: boolean, visit: ReturnType<typeof getCurrentVisit>) => {
    if (isNew && isLogged) visit.navigate('MeetOrby');
    setChecking(false);
  });
  useEffect(() => {
    if (!isFocused || isStandalone) return;
    // Taken before the read, so that the answer navigates in the visit that asked for it.
    const visit = getCurrentVisit();
    partnerStorage.get(tourKeyEmbedded).then(
      (seen) => proceed(seen === null, visit),
      () => proceed(false, visit),
    );
  }, [isFocused]);

  return isChecking;
}
