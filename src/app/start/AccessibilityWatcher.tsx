/*
 * Renders nothing and links three parties through two effects. The first writes what the system
 * reports into the store, and the second emits the store's value, so the analytics hear of a
 * change only after the store has taken it.
 */
import { useEffect } from 'react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { AccessibilityInfoService } from '@/core/accessibility/AccessibilityInfoService';
import { setAccessiblityActive } from '@/core/app/actions';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { emitter } from '@/core/emitter';
import { useAppDispatch, useAppSelector } from '@/core/state';

/** Syncs the store with the system's screen reader setting, and reports changes to the analytics. */
export function AccessibilityWatcher() {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(selectIsScreenReaderActive);
  useEffect(
    () => AccessibilityInfoService.listen((isEnabled) => void dispatch(setAccessiblityActive(isEnabled))),
    [dispatch],
  );
  // Runs on mount too, so the value the store starts with is emitted before any change.
  useEffect(() => emitter.emit(AnalyticsService.SEND_ACCESSIBILITY_ACTIVE, isActive), [isActive]);
  return null;
}
