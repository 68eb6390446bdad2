import type { Balance } from '../../prize/actions';
import type { PrizeDetail } from '../../wallet/WalletService';

/** Props that the page of a redeemed prize passes to the card of its type. */
export interface PrizeCardProps extends PrizeDetail {
  balance: Balance | null;
  onRedeemPress: () => void;
  onCancelationPress: () => void;
  /** Whether a redeem is running. */
  isProcessingPayment: boolean;
  /** Whether a cancellation is running or its reasons are loading. */
  isProcessingCancelation: boolean;
  /** HTML that explains how invitations work. */
  aboutHtml: string;
}
