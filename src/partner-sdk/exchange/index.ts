import type { Area } from '../navigation/Area';
import { VoucherProvider } from './VoucherProvider';

export const exchange: Area = { providers: { VoucherProvider } };
