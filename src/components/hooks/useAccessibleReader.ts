import { useEffect, useState } from 'react';

import { AccessibilityInfoService } from '@/core/accessibility/AccessibilityInfoService';

/** Returns whether a screen reader was on when the screen opened. */
export function useAccessibleReader() {
  const [isAccessibleReaderEnabled, setEnabled] = useState(false);
  useEffect(() => {
    AccessibilityInfoService.getIsScreenReaderEnabled().then(setEnabled, () => {});
  }, []);
  return { isAccessibleReaderEnabled };
}
