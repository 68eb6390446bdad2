import { isAlone } from '../config/environments';
import { useGeolocation } from '../providers/GeolocationProvider';
import { useParams } from '../providers/ParamsProvider';

/** Where the member is: the programme's own app asks the device, a host hands it in. 0 stands for unknown. */
export function useMemberPosition() {
  const { userLatitude, userLongitude } = useParams();
  const { latitude = 0, longitude = 0 } = useGeolocation();
  return isAlone ? { latitude, longitude } : { latitude: userLatitude, longitude: userLongitude };
}
