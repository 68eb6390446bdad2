import { useEffect, useState } from 'react';

import { screenReader } from './screenReader';

/** Returns whether the phone's screen reader is active. */
export function useScreenReader() {
  const [isActive, setActive] = useState(false);
  useEffect(() => {
    void screenReader.isEnabled().then(setActive);
    return screenReader.listen(setActive);
  }, []);
  return isActive;
}
