/*
 * Shows the regulation of a prize in a web view, at the address given in the route parameters, and
 * reports the opening to analytics.
 */
import { useEffect } from 'react';

import { ZOVWebView } from '@/components/media/ZOVWebView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import type { PrizeRegulationParams } from '@/core/navigation/myPrizesStack';
import { formatPdfUrl } from '@/utils/formatPdfUrl';

function RegulationScreen({ route, sendToAnalytics }: ScreenProps<PrizeRegulationParams>) {
  const { regulationUrl = '', previousScreenName } = route.params ?? {};
  // The report names the address as received, while the web view loads the one that formatPdfUrl
  // returns. A new address or previous screen sends another report.
  useEffect(
    () => sendToAnalytics({ screenName: regulationUrl, previousScreenName }),
    [sendToAnalytics, regulationUrl, previousScreenName],
  );
  return <ZOVWebView source={{ uri: formatPdfUrl(regulationUrl) }} title={getText('title:prize-regulation')} />;
}

export const PrizeRegulationWebViewScreen = withBaseScreen(RegulationScreen, {
  topBar: { visible: true, title: { text: 'title:prize-regulation' } },
});
