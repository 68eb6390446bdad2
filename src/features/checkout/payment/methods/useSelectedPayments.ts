import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

import type { PaymentOptions } from './PaymentOption';
import type { SelectedPayments } from './SelectedPayment';

interface Selection {
  readonly selectedPayments: SelectedPayments;
  readonly paymentOptions: PaymentOptions;
}

/** Finds the selected cards and the voucher. A plain function, not a hook: sagas call it too. */
export function useSelectedPayments({ selectedPayments, paymentOptions }: Selection) {
  const payments = Object.values(selectedPayments);
  const optionOf = ({ data }: (typeof payments)[number]) => paymentOptions[data?.paymentOptionCode ?? ''];
  return {
    creditCard: payments.find((payment) => optionOf(payment)?.creditCard),
    foodCard: payments.find((payment) => optionOf(payment)?.foodCard),
    valeCompras: payments.find(({ data }) => data?.paymentOptionCode === ZOVPaymentMethodTypeEnum.VALE_COMPRAS),
  };
}
