import { lazyScreen } from '@/components/screen/lazyScreen';

// All stores use the same screen, each under a name of its own.
const payment = async () => (await import('./screens/PixPaymentScreen')).PixPaymentScreen;
export const StorePixPaymentScreenConnected = lazyScreen(payment);
export const PixPaymentScreenConnected = lazyScreen(payment);
