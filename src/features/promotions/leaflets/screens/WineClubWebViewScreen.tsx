/*
 * Shows the wine club's web page and reports its opening to analytics, together with the data of
 * the showcase that led here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import settings from '#settings';
import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { ZOVWebView } from '@/components/media/ZOVWebView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import { setDefaultStatusBarStyle } from '@/theme/statusBar';

interface WineClubParams {
  previousScreenName: string;
  /** Analytics data of the showcase that the customer came from. */
  analyticsShowcaseData: Readonly<Record<string, unknown>>;
}

/**
 * Serves both as the address to load and as the screen name in analytics.
 */
const page = settings.URL_VINORRA;

/** Web page of the wine club. */
function WineClub({ route: { params } }: ScreenProps<WineClubParams>) {
  // The screen can also be opened without parameters; the previous screen is then reported as an
  // empty name.
  const { previousScreenName = '', analyticsShowcaseData } = params ?? {};

  // The showcase data is spread last, so a field of the same name in it replaces the one set here.
  useEffect(() => {
    NavigationAnalytics.openScreen({ screenName: page, previousScreenName, sections: [], ...analyticsShowcaseData });
  }, [previousScreenName, analyticsShowcaseData]);
  // Runs on every focus, not just on mounting. `useCallback` keeps the function stable, as a new
  // one would run the effect again after each render.
  useFocusEffect(useCallback(() => setDefaultStatusBarStyle(), []));

  return <ZOVWebView source={{ uri: page }} title={getText('wine-club-webview:title')} />;
}

export const WineClubWebViewScreen = withBaseScreen<WineClubParams>(WineClub, () => ({
  topBar: { title: { text: getText('wine-club-webview:title') } },
}));
