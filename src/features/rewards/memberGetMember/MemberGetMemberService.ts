import type { ZOVMgmHistoricItemType } from '@/core/enums/ZOVMgmHistoricItemType';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { BRAND } from '@/environments/brand';

/** The customer's invitation: its code, its texts, and the vouchers earned with it. */
export interface PromoInfo {
  /** Entered by invited friends when they sign up. */
  readonly code: string;
  /** Formatted balance of the vouchers, such as "R$ 40,00". */
  readonly balance: string;
  /** HTML that explains how the programme works. */
  readonly about: string;
  /** HTML that describes the offer. */
  readonly description: string;
  readonly shareMessage: string;
  /** Voucher earned for each friend, in reais. */
  readonly value: number;
  /** Banner on the home. */
  readonly buttonImage: string;
  readonly image: string;
}

/** Voucher movements of one day. */
export interface VoucherDay {
  readonly day: string;
  readonly statement: readonly VoucherEntry[];
}

export interface VoucherEntry {
  readonly uniqueKey: string;
  readonly status: ZOVMgmHistoricItemType;
  /** In reais; negative when spent. */
  readonly value: number;
  /** Name of the invited friend. */
  readonly name: string;
}

/** Invitations to friends and the vouchers they earn. */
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
    return this.get<readonly VoucherDay[] | null>('v2/statements');
  }
}
