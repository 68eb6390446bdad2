import { useState } from 'react';

import { createProvider } from '../providers/createProvider';

/** Number of credit bureau checks during this visit. */
export const [SerasaProvider, useSerasa] = createProvider(() => {
  const [serasaCounter, setSerasaCounter] = useState(0);
  return { serasaCounter, setSerasaCounter };
});
