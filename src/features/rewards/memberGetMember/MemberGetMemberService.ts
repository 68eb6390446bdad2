import { BRAND } from '@/core/brand';
import type { ZOVMgmHistoricItemType } from '@/core/enums/ZOVMgmHistoricItemType';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** What the programme offers to whoever invites friends. */
export interface PromoInfo {
  /** With it friends sign up. */
  readonly code: string;
  /** What the vouchers still hold, written out. */
  readonly balance: string;
  /** HTML: how the programme works. */
  readonly about: string;
  /** HTML: what it offers. */
  readonly description: string;
  readonly shareMessage: string;
  /** What each friend brings, in reais. */
  readonly value: number;
  /** Of the banner on the home. */
  readonly buttonImage: string;
  readonly image: string;
}

/** What became of the vouchers on one day. */
export interface VoucherDay {
  readonly day: string;
  readonly statement: readonly VoucherEntry[];
}

export interface VoucherEntry {
  readonly uniqueKey: string;
  readonly status: ZOVMgmHistoricItemType;
  /** In reais; negative when it was spent. */
  readonly value: number;
  /** The invited friend's. */
  readonly name: string;
}

/** Friends who are invited, and what they bring. */
export class MemberGetMemberService extends BaseService {
  constructor() {
    super(API.MEMBER_GET_MEMBER);
  }

  getPromoInfo() {
    return this.get<PromoInfo>('member/detail');
  }

  validateCode(code: string) {
    return this.post<{ readonly message: string }>('validate-code', { code, vendor: BRAND });
  }

  getVoucherHistoric() {
    return this.get<readonly VoucherDay[]>('v2/statements');
  }
}
