import { useRef, useState } from 'react';
import { Platform } from 'react-native';

import { ZOVNoLocationStripe } from './ZOVNoLocationStripe';

// Shared by all screens, which no longer show the notice once it was closed. Always set in browsers, which have no
// settings page to open.
let isDismissed = Platform.OS === 'web';

/** Notice about a refused location permission, shown until the customer closes it. */
export function LocationNotice({ absoluteOnTop }: { readonly absoluteOnTop?: boolean }) {
  const [isClosed] = useState(isDismissed);
  const wasVisible = useRef(false);
  const note = (isVisible: boolean) => {
    if (wasVisible.current && !isVisible) isDismissed = true;
    wasVisible.current = isVisible;
  };
  return isClosed ? null : <ZOVNoLocationStripe absoluteOnTop={absoluteOnTop} onChangeVisibility={note} />;
}
