import type { StyleProp, ViewStyle } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

/** What a payment method's card shows. */
interface MethodCard {
  /** The key of its payment among the selected ones, or the safe's name for the card. */
  readonly identifier: string;
  /** The payment option's. */
  readonly code?: string | undefined;
  readonly LogoComponent?: Drawing | undefined;
  /** A name or a text key. */
  readonly name?: string | undefined;
  /** Masked. */
  readonly number?: string | undefined;
  readonly securityCode?: string | undefined;
  readonly securityCodeLength?: number | undefined;
  readonly securityCodeInvalid?: boolean | undefined;
  readonly expired?: boolean | undefined;
  readonly expiry?: string | undefined;
  readonly tokenId?: string | undefined;
  /** Of the provisional card: an instant, an amount in reais, and how many purchases are left. */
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
  /** The customer says how much is paid with it. */
  readonly requiresPaymentMethodValueFulfillment?: boolean;
  readonly hideSecurityCode?: boolean;
  /** While focused it shows its amount, its security code and the installments. */
  readonly shouldRenderInstallment?: boolean;
  /** The voucher can't be used with it. */
  readonly shouldShowVoucherMessage?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
  readonly testID?: string;
  readonly onPressCard?: (card: MethodCard) => void;
  readonly onChangeSecurityCode?: (code: string) => void;
}
