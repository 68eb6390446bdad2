// The partner programme's functions. For looking a name up; code inside the app takes the file itself.
export { ValuePx } from './ValuePx';
export { formatToCPF, isValidCPF } from './cpf';
export { formatToThousand } from './formatToThousand';
export { getProductDetailStatus, getProductDetailStatusNotCart } from './orderStatus';
export { isBetweenDates } from './dates';
export { thisRouteExists } from './thisRouteExists';
