import { useState } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVUserInfoStatusEnum } from '@/core/enums/ZOVUserInfoStatusEnum';
import { pushToUpdateData } from '@/core/navigation/loginStack';
import { useAppSelector } from '@/core/state';

import { RecoveryLink } from './RecoveryLink';

/**
 * Link to the review of an identity document, for customers without access to their phone and e-mail. Shows an alert
 * while a review is pending.
 */
export function LostAccessLink({ text }: { readonly text: string }) {
  const isOffered = useAppSelector(({ appSettings }) => appSettings.settings?.features?.identificationReview?.isActive);
  const isReviewPending = useAppSelector(
    ({ login }) => login.userInfoStatus === ZOVUserInfoStatusEnum.PENDING_RESET_BY_PHOTO_REVIEW,
  );
  const [isAlertOpen, setAlertOpen] = useState(false);

  if (!isOffered) return null;
  return (
    <>
      <RecoveryLink text={text} onPress={isReviewPending ? () => setAlertOpen(true) : pushToUpdateData} />
      <ZOVAlert
        v4
        isVisible={isAlertOpen}
        title="login:reset-password:alert-title"
        text="login:reset-password:alert-message"
        onConfirmText="login:reset-password:alert-confirm"
        onConfirm={() => setAlertOpen(false)}
      />
    </>
  );
}
