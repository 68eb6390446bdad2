/*
 * Shows an alert above everything else once the store says that an update is required. Confirming
 * opens the store page but leaves the alert up, since its visibility depends on local state that
 * is set to true and not set back.
 */
import { memo, useState } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { selectIsUpdateRequired } from '@/core/appSettings/selectIsUpdateRequired';
import { getText } from '@/core/getText';
import { pushToBrowser } from '@/core/navigation/openPage';
import { useAppSelector } from '@/core/state';
import { IS_IOS } from '@/utils/platform';

const openStorePage = () => void pushToBrowser(getText(IS_IOS ? 'appstore:link' : 'googleplay:link'));

/** Blocks an outdated app until it is restarted. */
export const ZOVAppLockedModal = memo(function ZOVAppLockedModal() {
  const isUpdateRequired = useAppSelector(selectIsUpdateRequired);
  const [isLocked, setLocked] = useState(false);
  // Setting state while rendering makes React render again at once, and the check of isLocked
  // keeps that from looping. The lock holds even if the selector later turns false.
  if (isUpdateRequired && !isLocked) setLocked(true);

  return (
    <ZOVAlert
      v4
      isAboveAll
      isVisible={isLocked}
      title="update:title"
      text="update:description"
      onConfirmText="update:confirmation"
      onConfirm={openStorePage}
    />
  );
});
