import type { TopBarParams } from '@/components/screen/ScreenParams';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { ZOVPaymentSecurityHeaderIcon } from '@/features/scan/scanPayment/ZOVPaymentSecurityHeaderIcon';

import { ScanAndGoMenu } from './ScanAndGoMenu';
import { titled } from './titled';

/** Params of a route whose top bar has the scan and go menu. */
export const withMenu = (title: string, topBar?: TopBarParams) =>
  titled(title, { rightButtons: [{ component: ScanAndGoMenu }], ...topBar });

/** Same as `withMenu`, for the first screens: going back leaves scan and go. */
export const asFirstScreen = (title: string, topBar?: TopBarParams) =>
  withMenu(title, { onBackButtonPress: () => replaceToHome(), ...topBar });

export const withSecurityIcon = (title: string, topBar?: TopBarParams) =>
  titled(title, { rightButtons: [{ component: ZOVPaymentSecurityHeaderIcon }], ...topBar });
