import { useEffect } from 'react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { selectIsReadOut } from '@/core/app/selectors';
import { emitter } from '@/core/emitter';
import { useAppSelector } from '@/core/state';

/** Tells the analytics whether the customer uses a screen reader. */
export function AccessibilityWatcher() {
  const isActive = useAppSelector(selectIsReadOut);
  useEffect(() => emitter.emit(AnalyticsService.SEND_ACCESSIBILITY_ACTIVE, isActive), [isActive]);
  return null;
}
