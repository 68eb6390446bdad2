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

const REQUESTED = '@notification-permission-v2';
/** First iOS version with a system dialog for tracking permission. */
const IOS_WITH_TRACKING_QUESTION = 14;

const savePolicy = (isAccepted: boolean) => partnerStorage.set('@facebookPolicy', `Onboarding_${isAccepted}`);

/**
 * Requests the permissions of the standalone app: location, push messages, and sharing data with the social network.
 * For the last one, phones without a system dialog show the page's own while `isPolicyOpen` is true.
 */
export function useFirstPermissions() {
  const { partner, RNPermissionRequest, PERMISSIONS } = useParams();
  const { PushIOManager } = usePushIOManager();
  const { getGeolocation } = useGeolocation();
  const { trackScreenView } = useAnalytics();
  const [isPolicyOpen, setPolicyOpen] = useState(false);

  const requestPermissions = useEffectEvent(async (isNew: boolean) => {
    if (isNew && partner === partnerInitials.ORBY) trackScreenView('page_view', 'onboarding/permissoes');
    if (Platform.OS === 'ios') getGeolocation();
    if (PushIOManager) registerForPush(PushIOManager);
    await partnerStorage.set(REQUESTED, 'true');
    const hasOwnQuestion = Platform.OS === 'ios' && parseInt(Platform.Version, 10) >= IOS_WITH_TRACKING_QUESTION;
    if (!hasOwnQuestion || !RNPermissionRequest) return setPolicyOpen(true);
    const status: unknown = await RNPermissionRequest.request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY);
    return savePolicy(status === 'granted');
  });
  useEffect(() => {
    partnerStorage
      .get(REQUESTED)
      .then((before) => requestPermissions(before === null))
      // A permission that can't be requested stays denied.
      .catch(() => {});
  }, []);

  useFocusEffect(useCallback(() => trackScreenView('page_view', 'onboarding/5'), [trackScreenView]));

  const answerPolicy = useCallback((isAccepted: boolean) => {
    setPolicyOpen(false);
    savePolicy(isAccepted).catch(() => {});
  }, []);
  return { isPolicyOpen, answerPolicy };
}
