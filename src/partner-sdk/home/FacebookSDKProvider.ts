import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';

/** The social network's tools, which start only after the member has accepted its data policy. */
export const [FacebookSDKProvider, useFacebookSDK] = createProvider(() => {
  const { FBSettings } = useParams();
  /** The home has dealt with the member's answer during this visit. */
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
