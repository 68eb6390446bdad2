import { useRef, useState } from 'react';
import { Platform } from 'react-native';

import { ZOVNoLocationStripe } from './ZOVNoLocationStripe';

// Closed once, it stays closed on every screen. A press opens the phone's settings; browsers have no such page.
let isDismissed = Platform.OS === 'web';

/** The stripe about a refused location, as screens show it: until the customer closes it. */
export function LocationNotice({ absoluteOnTop }: { readonly absoluteOnTop?: boolean }) {
  const [isClosed] = useState(isDismissed);
  const wasVisible = useRef(false);
  const note = (isVisible: boolean) => {
    if (wasVisible.current && !isVisible) isDismissed = true;
    wasVisible.current = isVisible;
  };
  return isClosed ? null : <ZOVNoLocationStripe absoluteOnTop={absoluteOnTop} onChangeVisibility={note} />;
}
