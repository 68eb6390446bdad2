/*
 * Shares the bag's token, which is empty until getTokenOCC first obtains one; a renewal that
 * yields nothing keeps the earlier token.
 */
import { useCallback, useState } from 'react';

import { renewCartToken } from '../services/cartToken';
import { createProvider } from './createProvider';

/** Token of the bag. */
export const [AuthOccProvider, useAuthOcc] = createProvider(() => {
  const [tokenOCC, setTokenOCC] = useState('');
  const getTokenOCC = useCallback(async () => {
    const token = await renewCartToken();
    if (token) setTokenOCC(token);
  }, []);
  return { tokenOCC, getTokenOCC };
});
