import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { useAuth } from '../../providers/AuthProvider';
import { navigate } from '../../services/navigation';

/** Tabs by their analytics names. */
export type Tab = 'recentes' | 'concluidas';

/** Loads the exchanges on each visit and reports each opened tab. */
export function useExchangesTab(load: () => void, reportsPage: boolean) {
  const { isLogged } = useAuth();
  const { trackScreenView, analyticsRDEvent } = useAnalytics();
  const [tab, setTab] = useState<Tab>('recentes');
  const [visits, setVisits] = useState(1);

  const begin = useEffectEvent(() => {
    if (!isLogged) navigate('Welcome');
    load();
  });
  // A layout effect, since the first frame would otherwise show the previous list.
  useLayoutEffect(() => begin(), [visits]);

  // As a tab of the standalone app, the page stays mounted while another tab is open.
  const { getParent } = useNavigation();
  const hasLeftTab = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeftTab.current) setVisits((count) => count + 1);
      return () => {
        hasLeftTab.current = !!getParent()?.isFocused();
      };
    }, [getParent]),
  );

  const report = useEffectEvent(() => {
    if (reportsPage) trackScreenView('ScreenView', `minhas-trocas/${tab}`);
    analyticsRDEvent('screenView', { screenName: `/orby/minhas-trocas/${tab}` });
  });
  useEffect(() => report(), [tab]);
  return [tab, setTab] as const;
}
