import type { Balance } from '../../prize/actions';
import type { PrizeDetail } from '../../wallet/WalletService';

/** What the page of a redeemed prize gives to the card of its type. */
export interface PrizeCardProps extends PrizeDetail {
  balance: Balance | null;
  onRedeemPress: () => void;
  onCancelationPress: () => void;
  /** A redeem runs. */
  isProcessingPayment: boolean;
  /** A cancellation runs, or its reasons are on their way. */
  isProcessingCancelation: boolean;
  /** HTML: how inviting friends works. */
  aboutHtml: string;
}
