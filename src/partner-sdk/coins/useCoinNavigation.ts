/*
 * Leads members out of the coin pages or back to their start, and sets up what those pages share
 * on screen and in analytics. Each exit first tells the provider which page should refresh, then
 * resets the stack, so "back" can't reopen a finished conversion.
 */
import { useCallback, useEffect } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { reset, resetTo } from '../services/navigation';
import { useZovoZive } from './ZovoZiveProvider';

/** Returns functions that leave the coin pages and remove them from the stack. */
export function useCoinNavigation() {
  const { updateRefreshRequestOnPage } = useZovoZive();

  // Cancels a pending refresh, as the coin pages are being left.
  const leave = useCallback(() => updateRefreshRequestOnPage('NoRefresh'), [updateRefreshRequestOnPage]);

  const goToStart = useCallback(() => {
    leave();
    resetTo('Home');
  }, [leave]);
  // Index 1 makes the statement the open page, with Home below it for "back" to return to.
  const goToStatement = useCallback(() => {
    leave();
    reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Extract' }] });
  }, [leave]);
  // Asks for the refresh before the page opens, since a conversion may have changed the balances.
  const goToCoins = useCallback(() => {
    updateRefreshRequestOnPage('ZovoZiveHome');
    resetTo('ZovoZiveHome');
  }, [updateRefreshRequestOnPage]);
  return { goToStart, goToStatement, goToCoins };
}

/** Sets the status bar's colour and reports the page once. */
export function useCoinPage(screenName: string, color: string) {
  const { analyticsRDEvent } = useAnalytics();
  useEffect(() => analyticsRDEvent('quon_coin', { ScreenName: screenName }), [analyticsRDEvent, screenName]);
  useStatusBarColor(color);
}
