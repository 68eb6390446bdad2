import { useCallback, useEffect, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { firstAccessKey, partnerStorage } from '../services/partnerStorage';

/** Whether the programme's own app runs for the first time, until the member has been welcomed. */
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
