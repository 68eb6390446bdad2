/*
 * Requests the customer's cashback data under a base path that contains the brand. A voucher takes
 * two calls: requestVoucherRedeem starts it and returns a redeemId, with which verifyVoucherRedeem
 * then asks for the status.
 */
import { ZOVCashbackOrderEnum } from '@/core/enums/ZOVCashbackOrderEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { BRAND } from '@/environments/brand';

import type { CashbackTransaction } from './cashback';

/** The customer's cashback, and the vouchers made of it. */
export class CashbackService extends BaseService {
  constructor() {
    super(`${API.CASHBACK}/${BRAND}`);
  }

  getBalance() {
    return this.get<{ readonly value?: number | null }>('wallet/balance');
  }

  /** @param page starts at 1 */
  async getTransactions(page = 1, status?: string, size = 15, order: ZOVCashbackOrderEnum = ZOVCashbackOrderEnum.ASC) {
    // With the defaults, page 1 holds up to 15 transactions and page 2 starts at the 16th.
    const query = { page, status, size, order };
    const path = 'wallet/balance/transactions-pagination';
    // Without any, some back-ends send null or an empty response.
    return (await this.get<readonly CashbackTransaction[] | '' | null>(path, query)) || [];
  }

  requestVoucherRedeem(value: number) {
    return this.post<{ readonly redeemId?: string | number }>('redeem', { product: 'giftcard', value });
  }

  async verifyVoucherRedeem(redeemId: string | number) {
    const { status, value } = await this.get<{ readonly status: string; readonly value?: number | null }>(
      `redeem/${redeemId}`,
    );
    // The value may be missing or null whatever the status, so callers must check it separately.
    return { redeemStatus: status, value };
  }
}
