import { useEffect } from 'react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { setAccessiblityActive } from '@/core/app/actions';
import { selectIsReadOut } from '@/core/app/selectors';
import { emitter } from '@/core/emitter';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { AccessibilityInfoService } from '@/utils/AccessibilityInfoService';

/** Notices when a screen reader is switched on or off, and reports it to the analytics. */
export function AccessibilityWatcher() {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(selectIsReadOut);
  useEffect(
    () => AccessibilityInfoService.listen((isEnabled) => void dispatch(setAccessiblityActive(isEnabled))),
    [dispatch],
  );
  useEffect(() => emitter.emit(AnalyticsService.SEND_ACCESSIBILITY_ACTIVE, isActive), [isActive]);
  return null;
}
