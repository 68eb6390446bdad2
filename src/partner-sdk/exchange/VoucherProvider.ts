import { createProvider } from '../providers/createProvider';

export interface Exchange {
  /** What became of the last exchange. */
  voucher: Readonly<Record<string, any>>;
  /** Where a prize for a phone number goes. */
  cellPhone: string;
  isLoading: boolean;
  /** Exchanges points for the one prize that is shown. */
  getVoucher(sku: string, code?: string, token?: string, transactionId?: string, capability?: string): Promise<unknown>;
  /** Exchanges points for the bag. */
  sendPayment(
    coupons: readonly string[],
    code?: string,
    token?: string,
    transactionId?: string,
    capability?: string,
  ): Promise<unknown>;
  setCellPhone(phone: string): void;
  clearVoucher(): void;
}

export const [VoucherProvider, useVoucher] = createProvider((): Partial<Exchange> => ({}));
