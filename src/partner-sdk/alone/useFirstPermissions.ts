import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { partnerInitials } from '../config/environments';
import { useGeolocation } from '../providers/GeolocationProvider';
import { useParams } from '../providers/ParamsProvider';
import { partnerStorage } from '../services/partnerStorage';
import { usePushIOManager } from './PushIOManagerProvider';
import { registerForPush } from './pushManager';

const ASKED = '@notification-permission-v2';
/** From this version on the iPhone itself asks whether the member may be followed. */
const IOS_WITH_TRACKING_QUESTION = 14;

const savePolicy = (isAccepted: boolean) => partnerStorage.set('@facebookPolicy', `Onboarding_${isAccepted}`);

/**
 * Asks what the programme's own app would like to be allowed: the position, messages, and to let the social network know.
 * The last is a question of the page where the phone has none: `isAsking` until its `answer`.
 */
export function useFirstPermissions() {
  const { partner, RNPermissionRequest, PERMISSIONS } = useParams();
  const { PushIOManager } = usePushIOManager();
  const { getGeolocation } = useGeolocation();
  const { trackScreenView } = useAnalytics();
  const [isAsking, setAsking] = useState(false);

  const ask = useEffectEvent(async (isNew: boolean) => {
    if (isNew && partner === partnerInitials.ORBY) trackScreenView('page_view', 'onboarding/permissoes');
    if (Platform.OS === 'ios') getGeolocation();
    if (PushIOManager) registerForPush(PushIOManager);
    await partnerStorage.set(ASKED, 'true');
    const hasOwnQuestion = Platform.OS === 'ios' && parseInt(Platform.Version, 10) >= IOS_WITH_TRACKING_QUESTION;
    if (!hasOwnQuestion || !RNPermissionRequest) return setAsking(true);
    const status: unknown = await RNPermissionRequest.request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY);
    return savePolicy(status === 'granted');
  });
  useEffect(() => {
    partnerStorage
      .get(ASKED)
      .then((before) => ask(before === null))
      // What can't be asked stays forbidden.
      .catch(() => {});
  }, []);

  useFocusEffect(useCallback(() => trackScreenView('page_view', 'onboarding/5'), [trackScreenView]));

  const answer = useCallback((isAccepted: boolean) => {
    setAsking(false);
    savePolicy(isAccepted).catch(() => {});
  }, []);
  return { isAsking, answer };
}
