import { useState } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVUserInfoStatusEnum } from '@/core/enums/ZOVUserInfoStatusEnum';
import { pushToUpdateData } from '@/core/navigation/loginStack';
import { useAppSelector } from '@/core/state';

import { RecoveryLink } from './RecoveryLink';

/** Leads those who can't be reached any more to the review of their identity document, unless one is under way. */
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
