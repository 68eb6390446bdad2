import { useState } from 'react';

import { createProvider } from '../providers/createProvider';

/** How often the credit bureau was asked about the customer during this visit. */
export const [SerasaProvider, useSerasa] = createProvider(() => {
  const [serasaCounter, setSerasaCounter] = useState(0);
  return { serasaCounter, setSerasaCounter };
});
