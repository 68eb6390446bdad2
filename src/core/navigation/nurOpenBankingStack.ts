import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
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
