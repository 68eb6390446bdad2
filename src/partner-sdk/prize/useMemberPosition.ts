import { isStandalone } from '../config/environments';
import { useGeolocation } from '../providers/GeolocationProvider';
import { useParams } from '../providers/ParamsProvider';

/** The member's position: from the device in the standalone app, from the host otherwise. 0 if unknown. */
export function useMemberPosition() {
  const { userLatitude, userLongitude } = useParams();
  const { latitude = 0, longitude = 0 } = useGeolocation();
  return isStandalone ? { latitude, longitude } : { latitude: userLatitude, longitude: userLongitude };
}
