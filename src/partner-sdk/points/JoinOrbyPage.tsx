/*
 * Reports the screen view and then picks the page variant by the affiliates feature flag. The
 * event is sent here because JoinOrbyBasic reports presses but no screen view; a flag change swaps
 * the variant without reporting again.
 */
import { useEffect } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { useOrbySelector } from '../store/hooks';
import { JoinOrbyAffiliates } from './JoinOrbyAffiliates';
import { JoinOrbyBasic } from './JoinOrbyBasic';

/** Ways to earn points, with or without online stores. */
export function JoinOrbyPage() {
  const { analyticsRDEvent } = useAnalytics();
  const hasOnlineStores = useOrbySelector((state) => state.configFeatureReducer.configFeature.affiliates);
  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/juntar-orby' });
  }, [analyticsRDEvent]);
  return hasOnlineStores ? <JoinOrbyAffiliates /> : <JoinOrbyBasic />;
}
