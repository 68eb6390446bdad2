import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBar } from '../providers/StatusBarProvider';
import { reset, resetTo } from '../services/navigation';
import { useZovoZive } from './ZovoZiveProvider';

/** Returns functions that leave the coin pages and remove them from the stack. */
export function useCoinNavigation() {
  const { updateRefreshRequestOnPage } = useZovoZive();
  const { setStatusBarColor } = useStatusBar();

  const leave = useCallback(() => {
    updateRefreshRequestOnPage('NoRefresh');
    void setStatusBarColor(OrbyThemeDefault.colorsOrby.backgrounds.lightDefault);
  }, [updateRefreshRequestOnPage, setStatusBarColor]);

  const goToStart = useCallback(() => {
    leave();
    resetTo('Home');
  }, [leave]);
  const goToStatement = useCallback(() => {
    leave();
    reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Extract' }] });
  }, [leave]);
  const goToCoins = useCallback(() => {
    updateRefreshRequestOnPage('ZovoZiveHome');
    resetTo('ZovoZiveHome');
  }, [updateRefreshRequestOnPage]);
  return { goToStart, goToStatement, goToCoins };
}

/** Sets the status bar's colour on focus and reports the page once. */
export function useCoinPage(screenName: string, color: string) {
  const { analyticsRDEvent } = useAnalytics();
  const { setStatusBarColor } = useStatusBar();
  useEffect(() => analyticsRDEvent('quon_coin', { ScreenName: screenName }), [analyticsRDEvent, screenName]);
  useFocusEffect(useCallback(() => void setStatusBarColor(color), [setStatusBarColor, color]));
}
