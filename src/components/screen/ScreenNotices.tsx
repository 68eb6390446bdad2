import { useRef, useState } from 'react';
import { Platform } from 'react-native';

import { ZOVNoConnectionStripe } from '../notices/ZOVNoConnectionStripe';
import { ZOVNoLocationStripe } from '../notices/ZOVNoLocationStripe';

interface ScreenNoticesProps {
  /** Under a top bar they take room of their own: over it they would cover the way back. */
  isUnderBar: boolean;
  hasLocationStripe: boolean;
}

// Who has closed it on one screen need not do so on the next. It leads to the phone's settings; a browser opens none.
let isLocationStripeClosed = Platform.OS === 'web';

/** What is amiss with the phone, at the top of a screen. */
export function ScreenNotices({ isUnderBar, hasLocationStripe }: ScreenNoticesProps) {
  const [isClosed] = useState(isLocationStripeClosed);
  const wasVisible = useRef(false);
  const note = (isVisible: boolean) => {
    if (wasVisible.current && !isVisible) isLocationStripeClosed = true;
    wasVisible.current = isVisible;
  };
  return (
    <>
      {hasLocationStripe && !isClosed && <ZOVNoLocationStripe absoluteOnTop={!isUnderBar} onChangeVisibility={note} />}
      <ZOVNoConnectionStripe />
    </>
  );
}
