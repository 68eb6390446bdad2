// The partner programme's functions. For looking a name up; code inside the app takes the file itself.
export { ValuePx } from '../utils/ValuePx';
export { formatToCPF, isValidCPF } from '../utils/cpf';
export { formatToThousand } from '../utils/formatToThousand';
export {
  getBaseURL,
  getPaymentKeyPrivate,
  getPaymentKeyPublic,
  getSubscriptionKey,
  getZovoZiveOcpApimSubscriptionKey,
} from '../config/environments';
export { getProductDetailStatus, getProductDetailStatusNotCart } from '../components/orderStatus';
export { isBetweenDates } from '../utils/dates';
export { thisRouteExists } from '../utils/thisRouteExists';
export { useRNUxcam } from '../providers/RNUxcamProvider';
