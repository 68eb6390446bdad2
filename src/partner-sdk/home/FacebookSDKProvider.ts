import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';

/** The social network's SDK. It must not start before the member has accepted the data policy. */
export const [FacebookSDKProvider, useFacebookSDK] = createProvider(() => {
  const { FBSettings } = useParams();
  /** Whether the answer was already handled during this visit. */
  const [updateFacebookOnce, setUpdateFacebookOnce] = useState(false);
  const [facebookPolicyStorage, setFacebookPolicyStorage] = useState<string | null>(null);
  const initializeFBSDK = useCallback(() => {
    FBSettings?.initializeSDK();
  }, [FBSettings]);

  return {
    updateFacebookOnce,
    setUpdateFacebookOnce,
    facebookPolicyStorage,
    setFacebookPolicyStorage,
    initializeFBSDK,
  };
});
