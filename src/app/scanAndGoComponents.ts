// Components of the visits in which customers scan their goods. For looking a name up; code inside the app takes the file itself.
export { ZOVCameraCardProduct } from '@/features/scan/scanProduct/preview/ZOVCameraCardProduct';
export { ZOVCartHeader } from '@/features/scan/frame/ZOVCartHeader';
export { ZOVCoffeeCardProduct } from '@/features/scan/scanMenuCoffee/components/ZOVCoffeeCardProduct';
export { ZOVCoffeeSlider } from '@/features/scan/scanMenuCoffee/components/ZOVCoffeeSlider';
export { ZOVOrderResume } from '@/features/scan/summary/ZOVOrderResume';
export { ZOVPaymentCardComponent } from '@/features/scan/scanMyCards/ZOVPaymentCardComponent';
export { ZOVProductsListCard } from '@/features/scan/summary/ZOVProductsListCard';
export { ZOVScanAndGoStomp } from '@/features/scan/scanCart/live/ZOVScanAndGoStomp';
export { ZOVScanCardProduct } from '@/features/scan/scanCart/lines/ZOVScanCardProduct';
export { ZOVScanCartFooterBar } from '@/features/scan/scanCart/bars/ZOVScanCartFooterBar';
export { ZOVScanFloatingModal } from '@/features/scan/frame/ZOVScanFloatingModal';
export { ZOVScanFooterButton } from '@/features/scan/scanCart/bars/ZOVScanFooterButton';
export { ZOVScanGoFooter } from '@/features/scan/footerMenu/ZOVScanGoFooter';
export { ZOVScanHeader } from '@/features/scan/frame/ZOVScanHeader';
export { ZOVValidatePaymentStep } from '@/features/scan/scanPayment/ZOVValidatePaymentStep';
