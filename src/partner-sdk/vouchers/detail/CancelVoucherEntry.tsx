/*
 * Offers the cancellation of a single voucher. A press is reported as a click and as a screen view
 * before the flow starts, and continuing is reported as a step of its own. The dialog's state
 * comes from the cancellation hook.
 */
import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { MenuRow } from '../../components/MenuRow';
import { navigate } from '../../services/navigation';
import { useMembreVoucher } from '../MemberVoucherProvider';
import type { MemberVoucher } from '../records';
import { useCancellation } from './useCancellation';
import { VoucherDialog } from './VoucherDialog';

interface CancelVoucherEntryProps {
  readonly voucher: MemberVoucher;
  /** The voucher's entry in the list. */
  readonly item: MemberVoucher;
  readonly done: boolean;
}

/** Row that starts the cancellation of a single voucher. */
export function CancelVoucherEntry({ voucher, item, done }: CancelVoucherEntryProps) {
  const { skuDetails } = useMembreVoucher();
  const { analyticsRDEvent } = useAnalytics();
  const { begin, dialog } = useCancellation({
    // The voucher provider already holds the product details, so the getter only wraps them in a
    // promise. The row therefore needs no busy state, unlike the one for an order's item.
    getTerms: async () => skuDetails,
    onContinue: () =>
      analyticsRDEvent('interaction', {
        eventCategory: 'cancelamento',
        eventAction: 'clicou',
        eventLabel: 'step_1',
      }),
    // The loaded voucher is sent as data, while productDetails carries its entry from the list.
    cancel: () => navigate('CancelItem', { data: voucher, productDetails: { item, done } }),
  });
  const press = () => {
    analyticsRDEvent('interaction', {
      eventCategory: 'pedido',
      eventAction: 'clicou',
      eventLabel: 'cancelar_pedido',
    });
    analyticsRDEvent('screenView', {
      screenName: `/orby/minhas-trocas/${item.VoucherNumber}/cancelamento-step1`,
    });
    begin();
  };
  return (
    <>
      <MenuRow title="Quero cancelar este item" onPress={press} />
      <VoucherDialog {...dialog} />
    </>
  );
}
