/*
 * Puts the review dialog into the home's alert queue and handles its two answers. An effect queues
 * the dialog on mount, or later when a review becomes due, provided that the service is available.
 * The dialog shows when useIsModalShown allows it, and both answers close it by the same id.
 */
import { useEffect } from 'react';

import { InappReviewAnalytics } from '@/analytics/events/InappReviewAnalytics';
import { ZOVInAppReviewModal } from '@/components/popups/ZOVInAppReviewModal';
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateLastDateReview, updateModalVisibility } from '@/features/support/inappReview/actions';
import { InappReviewService } from '@/features/support/inappReview/InappReviewService';
import { selectIsReviewDue } from '@/features/support/inappReview/selectors';

import { setModalIdToClose } from '../actions';
import { useIsModalShown } from './useIsModalShown';

const { INAPP_REVIEW } = ZOVModalIdEnum;

/** Dialog that asks for a review. Shown when its turn in the home's alert queue has come. */
export function InAppReviewSectionConnected() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(selectIsReviewDue);
  const isShown = useIsModalShown(INAPP_REVIEW);

  useEffect(() => {
    // This only queues the id. The dialog may still have to wait, for instance while alerts are
    // paused or another screen has the focus.
    if (isDue && InappReviewService.isAvailable()) dispatch(setModalIdToOpen(INAPP_REVIEW));
  }, [dispatch, isDue]);

  return (
    <ZOVInAppReviewModal
      visible={isShown}
      onNoPress={() => {
        InappReviewAnalytics.notReviewPress();
        // Without this, remounting the home would ask again.
        dispatch(updateModalVisibility(false));
        dispatch(setModalIdToClose(INAPP_REVIEW));
      }}
      onYesPress={() => {
        dispatch(updateLastDateReview());
        dispatch(setModalIdToClose(INAPP_REVIEW));
      }}
    />
  );
}
