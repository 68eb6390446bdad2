import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { useAuth } from '../../providers/AuthProvider';
import { navigate } from '../../services/navigation';

/** By their names in the reports. */
export type Tab = 'recentes' | 'concluidas';

/** Loads the exchanges as the page opens, and reports each tab that is shown. */
export function useExchangesTab(load: () => void, reportsPage: boolean) {
  const { isLogged } = useAuth();
  const { trackScreenView, analyticsRDEvent } = useAnalytics();
  const [tab, setTab] = useState<Tab>('recentes');

  const begin = useEffectEvent(() => {
    if (!isLogged) navigate('Welcome');
    load();
  });
  // Before the first frame, which would show the list of the last time.
  useLayoutEffect(() => begin(), []);

  const report = useEffectEvent(() => {
    if (reportsPage) trackScreenView('ScreenView', `minhas-trocas/${tab}`);
    analyticsRDEvent('screenView', { screenName: `/orby/minhas-trocas/${tab}` });
  });
  useEffect(() => report(), [tab]);
  return [tab, setTab] as const;
}
