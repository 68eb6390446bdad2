/*
 * Offers the cancellation of one item of an order. A press is logged and then handed to the
 * cancellation hook, which supplies the state of the dialog rendered next to the row. The row
 * shows as busy while the hook is checking.
 */
import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { MenuRow } from '../../components/MenuRow';
import { navigate } from '../../services/navigation';
import type { Order, OrderItem } from '../records';
import { useCancellation } from './useCancellation';
import { useTermsOf } from './useTermsOf';
import { VoucherDialog } from './VoucherDialog';

interface CancelItemEntryProps {
  readonly item: OrderItem;
  readonly done: boolean;
  readonly order?: Order | undefined;
}

/** Row that starts the cancellation of an order's item. */
export function CancelItemEntry({ item, done, order }: CancelItemEntryProps) {
  const { trackLogEvent } = useAnalytics();
  const { begin, isChecking, dialog } = useCancellation({
    getTerms: useTermsOf(item),
    onContinue: () => trackLogEvent(`cancelar-item:${order?.OrderNumber}`, 'clique:botao', 'continuar'),
    // The item goes along twice, as data and inside productDetails. The row for a single voucher
    // uses the same two places, but fills them with different objects.
    cancel: () => navigate('CancelItem', { data: item, productDetails: { item, done, order } }),
  });
  const press = () => {
    trackLogEvent('detalhe-troca:detalhes', 'clique:botao', 'quero-cancelar-este-item');
    begin();
  };
  return (
    <>
      <MenuRow title="Quero cancelar este item" isBusy={isChecking} onPress={press} />
      <VoucherDialog {...dialog} />
    </>
  );
}
