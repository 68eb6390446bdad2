import { useCallback, useEffect, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { firstAccessKey, partnerStorage } from '../services/partnerStorage';

/** Whether the standalone app runs for the first time. Stays true until the welcome page is left. */
export const [WelcomeProvider, useWelcome] = createProvider(() => {
  const [firstAccess, setFirstAccess] = useState(true);

  useEffect(() => {
    partnerStorage.get(firstAccessKey).then(
      (seen) => {
        if (seen !== null) setFirstAccess(false);
      },
      () => {},
    );
  }, []);

  const setStorageFirstAccess = useCallback(async () => {
    if (!firstAccess) return;
    setFirstAccess(false);
    await partnerStorage.set(firstAccessKey, 'false');
  }, [firstAccess]);

  return { firstAccess, setStorageFirstAccess };
});
