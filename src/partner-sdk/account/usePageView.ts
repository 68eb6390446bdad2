/*
 * Ties analytics page views to navigation focus; useCallback keeps the effect from running again
 * on every render while focused.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';

/** Reports the page on each focus. */
export function usePageView(name: string) {
  const { trackScreenView } = useAnalytics();
  useFocusEffect(useCallback(() => trackScreenView('page_view', name), [trackScreenView, name]));
}
