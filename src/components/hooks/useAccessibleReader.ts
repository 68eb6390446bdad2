import { useEffect, useState } from 'react';

import { AccessibilityInfoService } from '@/utils/AccessibilityInfoService';

/** Whether a screen reader was on when the screen was opened. */
export function useAccessibleReader() {
  const [isAccessibleReaderEnabled, setEnabled] = useState(false);
  useEffect(() => {
    AccessibilityInfoService.getIsScreenReaderEnabled().then(setEnabled, () => {});
  }, []);
  return { isAccessibleReaderEnabled };
}
