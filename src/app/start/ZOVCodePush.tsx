/*
 * Runs one update check per mount and reports to the store whether a mandatory update has to be
 * installed. downloadUpdate does the work and answers through two callbacks: one for the result of
 * the check, and one for the progress of a mandatory download, which brings up the overlay.
 * Optional updates download without any view.
 */
import { lazy, Suspense, useEffect, useState } from 'react';

import { setIsCodePushUpdateRequired } from '@/core/appSettings/actions';
import { SentryService } from '@/core/reporting/SentryService';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { Progress } from '@/platform/updates/updates';
import { updates } from '@/platform/updates/updates';

import { firstScreen } from './firstScreen';

const CHECK_LIMIT_MS = 20_000;

const loadOverlay = async () => ({ default: (await import('./UpdateOverlay')).UpdateOverlay });
const UpdateOverlay = lazy(loadOverlay);

/** Downloads an available update. Installs a mandatory one at once. */
async function downloadUpdate(
  onChecked: (isRequired: boolean) => void,
  onRequiredProgress: (progress: Progress) => void,
) {
  await updates.confirmStart();
  await firstScreen;
  const update = await updates.check();
  // An update marked hasFailed counts as not required, even if mandatory, and is neither
  // downloaded nor installed below.
  const isRequired = !!update?.isMandatory && !update.hasFailed;
  onChecked(isRequired);
  if (!update || update.hasFailed) return;
  if (isRequired) {
    // In a browser the download of the update would delay the overlay's code.
    await loadOverlay().catch(() => {});
    onRequiredProgress({ part: 0 });
  }
  await updates.download(update, isRequired ? onRequiredProgress : () => {});
  await updates.install(update, isRequired);
}

/** Checks for an update at each start, and covers the app while a mandatory one downloads. */
export function ZOVCodePushConnected() {
  const dispatch = useAppDispatch();
  const isAppReadyToStart = useAppSelector(({ appSettings }) => appSettings.isAppReadyToStart);
  const [progress, setProgress] = useState<Progress>();

  useEffect(() => {
    const finishUpdateCheck = (isRequired: boolean) => {
      clearTimeout(timer);
      dispatch(setIsCodePushUpdateRequired(isRequired));
    };
    // The limit only gives the store an answer in time and doesn't stop downloadUpdate. A check
    // that ends after 20 seconds still dispatches its own result, which can turn the false into
    // true.
    const timer = setTimeout(() => finishUpdateCheck(false), CHECK_LIMIT_MS);
    downloadUpdate(finishUpdateCheck, setProgress).catch((error: unknown) => {
      // The failure may come after the check has already reported true, so false is sent again,
      // and clearing the progress removes the overlay.
      finishUpdateCheck(false);
      setProgress(undefined);
      SentryService.captureException(error);
    });
    return () => clearTimeout(timer);
  }, [dispatch]);

  // Once the app is ready to start, the overlay stays hidden although the download goes on.
  if (!progress || isAppReadyToStart) return null;
  return (
    <Suspense fallback={null}>
      <UpdateOverlay {...progress} />
    </Suspense>
  );
}
