import { goBack } from '@/core/navigation/navigate';
import { NUR_OPEN_BANKING_STACK } from '@/core/navigation/nurOpenBankingStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = NUR_OPEN_BANKING_STACK;

export const NurOpenBankingNavigator = withBaseNavigator(SCREEN.HOME, [
  {
    name: SCREEN.HOME,
    component: screenOf('HomeScreenConnected'),
    initialParams: { topBar: { onBackButtonPress: goBack } },
  },
  { name: SCREEN.BENEFITS, component: screenOf('BenefitsScreenConnected') },
  { name: SCREEN.LOGIN, component: screenOf('InfoLoginScreenConnected') },
  { name: SCREEN.INVOICE, component: screenOf('InvoiceScreenConnected'), initialParams: titled('invoice:page-name') },
  {
    name: SCREEN.INVOICE_PAYMENT,
    component: screenOf('InvoicePaymentScreenConnected'),
    initialParams: titled('invoice:payment:page-name'),
  },
  {
    name: SCREEN.ATTENDANCE,
    component: screenOf('AttendanceScreenConnected'),
    initialParams: titled('attendance:page-name'),
  },
  { name: SCREEN.DOUBT, component: screenOf('DoubtScreenConnected'), initialParams: titled('common:doubt') },
]);
