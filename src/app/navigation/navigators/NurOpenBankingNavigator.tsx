/*
 * Builds the credit card stack, which opens on HOME and gives most of its routes a top bar title
 * through titled.
 */
import { goBack } from '@/core/navigation/navigate';
import { NUR_OPEN_BANKING_STACK } from '@/core/navigation/nurOpenBankingStack';
import {
  AttendanceScreenConnected,
  BenefitsScreenConnected,
  DoubtScreenConnected,
  HomeScreenConnected,
  InfoLoginScreenConnected,
  InvoicePaymentScreenConnected,
  InvoiceScreenConnected,
} from '@/features/creditCard/screens';

import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = NUR_OPEN_BANKING_STACK;

/**
 * React Navigation merges initialParams shallowly with the params given on opening. A caller that
 * passes its own topBar therefore replaces the whole object, including the title or, on HOME, the
 * goBack handler.
 */
export const NurOpenBankingNavigator = withBaseNavigator(SCREEN, 'HOME', {
  HOME: {
    component: HomeScreenConnected,
    initialParams: { topBar: { onBackButtonPress: goBack } },
  },
  BENEFITS: { component: BenefitsScreenConnected },
  LOGIN: { component: InfoLoginScreenConnected },
  INVOICE: { component: InvoiceScreenConnected, initialParams: titled('invoice:page-name') },
  INVOICE_PAYMENT: {
    component: InvoicePaymentScreenConnected,
    initialParams: titled('invoice:payment:page-name'),
  },
  ATTENDANCE: {
    component: AttendanceScreenConnected,
    initialParams: titled('attendance:page-name'),
  },
  DOUBT: { component: DoubtScreenConnected, initialParams: titled('common:doubt') },
});
