import type { StyleProp, ViewStyle } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

/** Contents of a payment method's card. */
interface MethodCard {
  /** Key of the payment among the selected ones, or the token of a saved card. */
  readonly identifier: string;
  /** Code of the payment option. */
  readonly code?: string | undefined;
  readonly LogoComponent?: Drawing | undefined;
  /** A name or a text key. */
  readonly name?: string | undefined;
  /** Masked card number. */
  readonly number?: string | undefined;
  readonly securityCode?: string | undefined;
  readonly securityCodeLength?: number | undefined;
  readonly securityCodeInvalid?: boolean | undefined;
  readonly expired?: boolean | undefined;
  readonly expiry?: string | undefined;
  readonly tokenId?: string | undefined;
  /** For the provisional card only: expiry as an ISO date, limit in reais, number of purchases left. */
  readonly expirationDate?: string | undefined;
  readonly limit?: number | undefined;
  readonly transactionLimit?: number | undefined;
}

export interface PaymentMethodCardProps {
  readonly card: MethodCard;
  readonly isFocused?: boolean;
  readonly disabled?: boolean;
  /** Whether it can be pressed while it isn't focused. */
  readonly interactable?: boolean;
  readonly requiresSecurityCodeFulfillment?: boolean;
  readonly requiresInstallmentOptionSelection?: boolean;
  /** The customer enters the amount that it pays. */
  readonly requiresPaymentMethodValueFulfillment?: boolean;
  readonly hideSecurityCode?: boolean;
  /** Shows amount, security code and installments while focused. */
  readonly shouldRenderInstallment?: boolean;
  /** Shows, while focused, that the voucher can't be combined with this method. */
  readonly shouldShowVoucherMessage?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
  readonly testID?: string;
  readonly onPressCard?: (card: MethodCard) => void;
  readonly onChangeSecurityCode?: (code: string) => void;
}
