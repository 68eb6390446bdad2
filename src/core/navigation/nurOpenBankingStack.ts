/*
 * Names the screens of the Nur Open Banking tab and opens them. The prefixed route table is built
 * once, when the module loads, and the functions take their route names from it, so a renamed
 * route changes in one place.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { navigate, replace } from './navigate';
import { TAB } from './rootRoutes';

export const NUR_OPEN_BANKING_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.NUR_OPEN_BANKING, {
  NAME: 'nur-open-banking-stack',
  TAB_NAME: TAB.TAB_NUR_OPEN_BANKING,
  SCREEN: {
    HOME: 'Home',
    BENEFITS: 'BENEFITS',
    LOGIN: 'Login',
    INVOICE: 'Invoice',
    INVOICE_PAYMENT: 'Invoice Payment',
    ATTENDANCE: 'Attendance',
    DOUBT: 'Doubt',
  },
});
const { SCREEN } = NUR_OPEN_BANKING_STACK;

export interface DoubtParams {
  readonly question: string;
  readonly answer: string;
}
export interface InvoicePaymentParams {
  /** Id of the statement to pay. */
  readonly statement: string;
}

export const pushToAttendance = () => navigate(SCREEN.ATTENDANCE);
export const pushToBenefits = () => navigate(SCREEN.BENEFITS);
/**
 * If the doubt screen is already in the stack, navigate returns to it and overwrites both params.
 */
export const pushToDoubt = (params: DoubtParams) => navigate(SCREEN.DOUBT, params);
export const pushToInvoice = () => navigate(SCREEN.INVOICE);
export const pushToInvoicePayment = (statement: string) =>
  navigate(SCREEN.INVOICE_PAYMENT, { statement } satisfies InvoicePaymentParams);
export const pushToLogin = () => navigate(SCREEN.LOGIN);
/**
 * Puts home in place of the current route, so going back doesn't return to the screen that was
 * left.
 */
export const replaceToHome = () => replace(SCREEN.HOME);
