// What the pages of the partner programme share. For looking a name up; code inside the app takes the file itself.
export { CopyToast } from './CopyToast';
export { ErrorApi } from './ErrorApi';
export { ErrorPrize } from './ErrorPrize';
export { InfoModal } from './InfoModal';
export { LoadingSticks } from './LoadingSticks';
export { PriceResume } from './PriceResume';
export { ProductItem } from './ProductItem';
