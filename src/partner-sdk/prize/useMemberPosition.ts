import { isAlone } from '../config/environments';
import { useParams } from '../entry/ParamsProvider';
import { useGeolocation } from '../home/GeolocationProvider';

/** Where the member is: the programme's own app asks the device, a host hands it in. 0 stands for unknown. */
export function useMemberPosition() {
  const { userLatitude, userLongitude } = useParams();
  const { latitude = 0, longitude = 0 } = useGeolocation();
  return isAlone ? { latitude, longitude } : { latitude: userLatitude, longitude: userLongitude };
}
