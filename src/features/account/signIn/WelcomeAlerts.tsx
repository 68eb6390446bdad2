import { useState } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { selectProvided } from '@/core/provided';
import { cleanError } from '@/core/shop/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { completeFlowModal } from '../passwords/identificationReview/actions';
import { selectIsReviewComplete } from '../passwords/identificationReview/selectors';

/** Alerts on the welcome screen about events on other screens. */
export function WelcomeAlerts() {
  const dispatch = useAppDispatch();
  const hasProductError = useAppSelector(selectProvided('hasProductError'));
  // Shown only by a new welcome screen: this one may still be mounted below the review while the photos are sent.
  const isReviewComplete = useAppSelector(selectIsReviewComplete);
  const [isReviewTold, setReviewTold] = useState(isReviewComplete);

  const closeReview = () => {
    dispatch(completeFlowModal());
    setReviewTold(true);
  };
  return (
    <>
      <ZOVAlert
        v4
        isVisible={hasProductError}
        title="camera:alert:productnotfound:title"
        text="camera:alert:productnotfound:body"
        onConfirmText="camera:alert:productnotfound:agree"
        onConfirm={() => dispatch(cleanError())}
      />
      <ZOVAlert
        v4
        isVisible={!isReviewTold}
        title="reset-password-photo-review:conclusion-modal-title"
        text="reset-password-photo-review:conclusion-modal-description"
        onConfirmText="reset-password-photo-review:conclusion-modal-confirm-button"
        onConfirm={closeReview}
      />
    </>
  );
}
