// Lookup index of the programme's functions. Code inside the app imports the files themselves.
export { ValuePx } from '../utils/ValuePx';
export { formatToCPF, isValidCPF } from '../utils/cpf';
export { formatToThousand } from '../utils/formatToThousand';
export { getProductDetailStatus, getProductDetailStatusNotCart } from '../components/orderStatus';
export { isBetweenDates } from '../utils/dates';
export { thisRouteExists } from '../utils/thisRouteExists';
export { useRNUxcam } from '../providers/RNUxcamProvider';
