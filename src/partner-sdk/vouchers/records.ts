import type { VariantOption } from '../components/variantSummary';

/** A prize that was exchanged through the bag, as the back-end sends it. */
export interface OrderItem {
  readonly ProductNumber?: string;
  readonly SkuId?: string;
  /** Null until the partner has issued a voucher. */
  readonly VoucherNumber?: string | null;
  readonly TransactionPartnerID?: string;
  readonly StatusCode?: string | null;
  /** Status text for display. */
  readonly VoucherCustomStatus?: string | null;
  readonly AlreadyRequestedCancellation?: boolean | null;
  readonly Description?: string | null;
  /** HTML, or the string "null". */
  readonly LongDescription?: string | null;
  readonly HowToUse?: string | null;
  readonly RedemptionRules?: string | null;
  readonly VoucherImage?: string | null;
  readonly PartnerName?: string | null;
  readonly Variant?: readonly VariantOption[] | null;
  readonly CurrencyAmount?: number;
  readonly DiscountValue?: number | string | null;
  readonly CreationDate?: string;
  readonly ExpirationDate?: string | null;
  /** Code that is shown at the partner's till. */
  readonly VoucherPartnerID?: string | null;
  /** Code that the programme's support asks for. */
  readonly SerialNumber?: string | null;
}

/** Prizes that were exchanged together. */
export interface Order {
  readonly OrderNumber?: string;
  /** Shown instead of `OrderNumber` if present. */
  readonly occOrderId?: string | null;
  readonly CreationDate?: string;
  readonly totalItems?: number;
  readonly totalCurrencyAmount?: number;
  readonly Items?: readonly OrderItem[] | null;
}

/** A prize that was exchanged without the bag. */
export interface MemberVoucher {
  readonly VoucherNumber: string;
  readonly ProductNumber?: string | undefined;
  /** Spelling used by some lists. */
  readonly productNumber?: string;
  readonly TransactionPartnerID_c?: string;
  readonly Description?: string | null;
  readonly StatusCode?: string | null;
  /** Status text for display. */
  readonly VoucherCustomStatus?: string | null;
  readonly VoucherImage_c?: string | null;
  readonly VoucherPartnerID_c?: string | null;
  /** Code for support: `Serial_c` in lists, `SerialNumber` in details. */
  readonly Serial_c?: string | null;
  readonly SerialNumber?: string | null;
  readonly CurrencyAmount?: number;
  readonly CreationDate?: string;
  readonly ExpirationDate_c?: string | null;
}

/** Either kind of exchanged prize. */
export type ExchangedItem = OrderItem & Omit<Partial<MemberVoucher>, keyof OrderItem>;

export const AVAILABLE = 'ORA_VOUC_STATUS_AVLBL';

/** The voucher's SKU with its partner's terms. */
export interface SkuDetails {
  readonly repositoryId?: string;
  readonly seller?: string;
  readonly partnerCode?: string;
  readonly isCancellable?: boolean;
  /** HTML. */
  readonly cancellationRules?: string | null;
  readonly productVariantOptions?: readonly VariantOption[];
  readonly parentProducts?: readonly {
    readonly showLocations?: boolean;
    readonly redemptionRules?: string | null;
    readonly howToUse?: string | null;
  }[];
}

export interface PointsTransaction {
  readonly status?: string;
  readonly points?: number;
  readonly date?: string;
}
