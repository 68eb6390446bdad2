// What the pages of the partner programme share. For looking a name up; code inside the app takes the file itself.
export { Avatar } from '../account/Avatar';
export { BrandCardCarousel } from './BrandCardCarousel';
export { BrandCategoryCarousel } from './BrandCategoryCarousel';
export { CopyToast } from './CopyToast';
export { Coursel } from './Coursel';
export { ErrorApi } from './ErrorApi';
export { ErrorPrize } from './ErrorPrize';
export { HTML } from './HTML';
export { ImageDescriptionFlex } from './ImageDescriptionFlex';
export { InfoAboutOrbyCardList } from './InfoAboutOrbyCardList';
export { InfoModal } from './InfoModal';
export { LoadingSticks } from './LoadingSticks';
export { PriceResume } from './PriceResume';
export { ProductItem } from './ProductItem';
export { Statusbar } from './Statusbar';
