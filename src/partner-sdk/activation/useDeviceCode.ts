import type { EnteredCode } from '../navigation/Area';
import { useParams } from '../providers/ParamsProvider';
import { getCurrentVisit } from '../services/navigation';
import { thisRouteExists } from '../utils/thisRouteExists';
import { useFraud } from './FraudProvider';

/**
 * Returns a function that verifies a code which belongs to no operation, but proves that the device is the member's.
 */
export function useDeviceCode() {
  const { initialRoute } = useParams();
  const { sendFingerPrintValidation } = useFraud();
  return async ({ code, token, transactionId, capability, params }: EnteredCode) => {
    const visit = getCurrentVisit();
    const response = await sendFingerPrintValidation(code, token, transactionId, params.idDevice, capability);
    if (!response?.Authorized && !response?.data?.authorized) return false;
    visit.navigate(thisRouteExists(initialRoute) ? initialRoute : 'Home');
    return true;
  };
}
