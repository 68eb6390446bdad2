import type { Area } from '../navigation/Area';
import { MemberVoucherProvider } from './MemberVoucherProvider';
import { OrderProvider } from './OrderProvider';

export const vouchers: Area = { providers: { MemberVoucherProvider, OrderProvider } };
