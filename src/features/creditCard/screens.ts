import { lazyScreen } from '@/components/screen/lazyScreen';

export const NURWebViewScreen = lazyScreen(
  async () => (await import('./offer/screens/NURWebViewScreen')).NURWebViewScreen,
);
export const NURPreApprovedScreen = lazyScreen(
  async () => (await import('./proposal/screens/NURPreApprovedScreen')).NURPreApprovedScreen,
);
