import { useEffect } from 'react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { selectIsReadOut } from '@/core/app/selectors';
import { emitter } from '@/core/emitter';
import { useAppSelector } from '@/core/state';

/** Reports to the analytics whether a screen reader is active. */
export function AccessibilityWatcher() {
  const isActive = useAppSelector(selectIsReadOut);
  useEffect(() => emitter.emit(AnalyticsService.SEND_ACCESSIBILITY_ACTIVE, isActive), [isActive]);
  return null;
}
