import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { useParams } from '../providers/ParamsProvider';
import { useUser } from '../providers/UserProvider';
import { partnerStorage } from '../services/partnerStorage';
import { useOrbySelector } from '../store/hooks';
import { FacebookModal } from './FacebookModal';
import { useFacebookSDK } from './FacebookSDKProvider';

const KEY = '@facebookPolicy';
/** First iOS version with a system dialog for tracking permission. */
const IOS_ASKS_ITSELF = 14;

/** Asks members of the standalone app once to accept the social network's data policy, and saves the answer. */
export function FacebookPolicy() {
  const { RNPermissionRequest, PERMISSIONS } = useParams();
  const { user, changeUser } = useUser();
  const balance = useOrbySelector((state) => state.balance.balance);
  const { trackLogEvent } = useAnalytics();
  const { updateFacebookOnce, setUpdateFacebookOnce, setFacebookPolicyStorage, initializeFBSDK } = useFacebookSDK();
  const [isAsking, setAsking] = useState(false);

  const facebookPolicyAccept = async (isAccepted: boolean) => {
    setUpdateFacebookOnce(true);
    setAsking(false);
    trackLogEvent('home', 'clique:botao:home', 'aceito-politicas-facebook');
    if (!(await changeUser({ AcceptFacebookPolicy_c: isAccepted }))) return;
    if (isAccepted) initializeFBSDK();
    await partnerStorage.set(KEY, String(isAccepted));
    setFacebookPolicyStorage(String(isAccepted));
  };

  const ask = async () => {
    if (Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) < IOS_ASKS_ITSELF || !RNPermissionRequest) {
      setAsking(true);
      return;
    }
    const answer = await RNPermissionRequest.request(PERMISSIONS?.IOS?.APP_TRACKING_TRANSPARENCY);
    await facebookPolicyAccept(answer === 'granted');
  };

  const proceed = useEffectEvent(async (stored: string | null) => {
    setFacebookPolicyStorage(stored);
    if (stored === null) await ask();
    // Answered on the welcome page, before there was a member to save it for.
    else if (stored.includes('Onboarding')) await facebookPolicyAccept(stored.includes('true'));
    else if (stored === 'true') {
      setUpdateFacebookOnce(true);
      initializeFBSDK();
    }
  });
  const isReady = !!user.MemberNumber && balance !== 0 && !updateFacebookOnce;
  useEffect(() => {
    // If storage or the permission request fails, nothing is shared and the next start asks again.
    if (!isReady) return;
    partnerStorage
      .get(KEY)
      .then((stored) => proceed(stored))
      .catch(() => {});
  }, [isReady]);

  return (
    <FacebookModal
      visibleFacebookPermission={isAsking}
      facebookPolicyAccept={(isAccepted) => void facebookPolicyAccept(isAccepted).catch(() => {})}
    />
  );
}
