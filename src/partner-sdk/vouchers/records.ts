import type { VariantOption } from '../components/variantSummary';

/** A prize that was exchanged through the bag, as the back-end tells it. */
export interface OrderItem {
  readonly ProductNumber?: string;
  readonly SkuId?: string;
  /** Only once the partner has a voucher for it. */
  readonly VoucherNumber?: string | null;
  readonly TransactionPartnerID?: string;
  readonly StatusCode?: string | null;
  /** The status as members read it. */
  readonly VoucherCustomStatus?: string | null;
  readonly AlreadyRequestedCancellation?: boolean | null;
  readonly Description?: string | null;
  /** HTML, or the text "null". */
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
  /** What the partner's till wants to see. */
  readonly VoucherPartnerID?: string | null;
  /** What the programme's support asks for. */
  readonly SerialNumber?: string | null;
}

/** All that was exchanged at a time. */
export interface Order {
  readonly OrderNumber?: string;
  /** Shown in place of the other number. */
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
  /** Some lists write it so. */
  readonly productNumber?: string;
  readonly TransactionPartnerID_c?: string;
  readonly Description?: string | null;
  readonly StatusCode?: string | null;
  /** The status as members read it. */
  readonly VoucherCustomStatus?: string | null;
  readonly VoucherImage_c?: string | null;
  readonly VoucherPartnerID_c?: string | null;
  /** The support's code: lists and details name it differently. */
  readonly Serial_c?: string | null;
  readonly SerialNumber?: string | null;
  readonly CurrencyAmount?: number;
  readonly CreationDate?: string;
  readonly ExpirationDate_c?: string | null;
}

export const AVAILABLE = 'ORA_VOUC_STATUS_AVLBL';

/** The prize behind a voucher, as its partner offers it. */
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
