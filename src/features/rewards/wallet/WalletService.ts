/*
 * Reads redeemed prizes through GraphQL queries that are assembled from shared field lists. Each
 * kind of prize has its own query, but aliases give the answers common names, so that one
 * PrizeDetail type fits them all. Every query goes through ask, which returns the envelope
 * unopened: callers must look at errors as well as data.
 */
import type { ZOVPrizeRedeemTypeEnum } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import type { ZOVPrizeTypeEnum } from '@/core/enums/ZOVPrizeTypeEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/**
 * GraphQL can report a failure inside an ordinary response, so a call that doesn't throw may still
 * have failed.
 */
export interface Envelope<Data> {
  readonly data?: Data | null;
  /** Not empty when the request has failed. */
  readonly errors?: readonly { readonly customMessage?: string }[] | null;
}

/** Which fields are set depends on the prize's type. */
export interface PrizeDetail {
  readonly id?: string;
  /**
   * The id that sendRedeem sends and files pending redeems under; except for a bonus, it is
   * requested separately from id.
   */
  readonly prizeId?: string;
  readonly currency?: ZOVPrizeRedeemTypeEnum;
  readonly prizeName?: string;
  readonly image?: string;
  readonly instructions?: string;
  readonly regulation?: string;
  readonly code?: string;
  readonly password?: string;
  readonly integrationType?: string;
  readonly activatedAt?: string | null;
  readonly redeemedAt?: string | null;
  readonly validUntil?: string | null;
  readonly cancelledAt?: string | null;
  readonly type?: ZOVPrizeTypeEnum;
  /**
   * If the currency is COINS, sendRedeem takes this as the price of one prize in points.
   */
  readonly value?: number;
  readonly isRedeemable?: boolean;
  readonly isCancelable?: boolean;
  readonly updateData?: unknown;
}

interface HistoryEntry {
  readonly type: string;
  readonly description: string;
  readonly activatedAt: string | null;
  readonly validUntil: string | null;
  readonly redeemAt: string | null;
  readonly value: number;
  readonly currency: ZOVPrizeRedeemTypeEnum;
}

/**
 * In an alias the name before the colon is the key in the answer: the back-end's description
 * arrives as prizeName.
 */
const shown = 'prizeName: description image instructions type';
const dates = 'activatedAt: activated_at redeemedAt: redeem_at validUntil: valid_until';
const common = `id prizeId currency ${shown} regulation ${dates} value isRedeemable updateData`;

/**
 * For bonusWalletDetail this gives "query bonusWalletDetail($id: String!)" with the result under
 * prizeDetail, the key that queryDetail's type expects whatever the field. The id travels as a
 * variable and never becomes part of the query text.
 */
const detail = (field: string, fields: string) => `query ${field}($id: String!) {
  prizeDetail: ${field}(id: $id) { ${fields} }
}`;

const LIST = `query walletList($types: [String]!) {
  walletList(types: $types) { id name type value image currency date }
}`;
const HISTORY = `{
  walletHistoryDetail {
    type description activatedAt: activated_at validUntil: valid_until redeemAt: redeem_at value currency
  }
}`;

/** Prizes that customers have redeemed. */
export class WalletService extends BaseService {
  constructor() {
    super(`${API.MY_PRIZES}/graphql`);
  }

  getWalletPrizes(types: readonly string[]) {
    return this.ask<{ readonly walletList: readonly object[] | null }>(LIST, { types });
  }

  getWalletPrizeDetailProduct(id: string) {
    return this.queryDetail(
      'productWalletDetail',
      `${common} cancelledAt: cancelled_at isCancelable: isCancellable`,
      id,
    );
  }

  getWalletPrizeDetailVoucher(id: string) {
    return this.queryDetail('voucherWalletDetail', common, id);
  }

  getWalletPrizeDetailPartner(id: string) {
    const access = 'code: integrationCode password: integrationPassword integrationType';
    return this.queryDetail('partnerWalletDetail', `${common} ${access}`, id);
  }

  getWalletPrizeDetailBonus(id: string) {
    // Fills prizeId from the bonus's own id and isRedeemable from isActivable. sendRedeem needs
    // both: the first to send the redeem, the second to find out after a lost response whether the
    // bonus was used.
    const own = 'prizeId: id currency code value isRedeemable: isActivable';
    return this.queryDetail('bonusWalletDetail', `${own} ${shown} ${dates}`, id);
  }

  getWalletPrizeDetailMGM(id: string) {
    // Requests neither prizeId nor value nor isRedeemable, so such a detail can't be passed to
    // sendRedeem, which throws without a prizeId.
    return this.queryDetail('mgmWalletDetail', `${shown} ${dates}`, id);
  }

  fetchPrizesHistory() {
    return this.ask<{ readonly walletHistoryDetail: readonly HistoryEntry[] }>(HISTORY);
  }

  private queryDetail(field: string, fields: string, id: string) {
    return this.ask<{ readonly prizeDetail: PrizeDetail }>(detail(field, fields), { id });
  }

  private ask<Data>(query: string, variables?: object) {
    return this.post<Envelope<Data>>('', { query, variables });
  }
}
