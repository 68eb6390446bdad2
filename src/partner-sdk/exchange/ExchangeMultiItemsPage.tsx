/*
 * Confirms the exchange of the whole bag, which it reads from the store together with the total
 * and the balance. ConfirmPage supplies the frame and calls confirm, which logs the click and
 * starts the operation. useOperation sends the payment through the voucher context and leads on to
 * the success page or back here.
 */
import { useEffect } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Payment } from '../components/Payment';
import { PriceResume } from '../components/PriceResume';
import { isSoldOut, SoldOutBar } from '../components/SoldOutBar';
import { Separator } from '../design-system/Separator';
import type { Sku } from '../providers/prizeRecord';
import { navigate, type PageProps, resetTo } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { BagSummary } from './BagSummary';
import { ConfirmPage } from './ConfirmPage';
import { failure, unknown } from './outcomeTexts';
import { useOperation } from './useOperation';
import { useVoucher } from './VoucherProvider';

/**
 * Adds this route to the shared param types, which PageProps reads. The params may be missing
 * altogether, hence the default of an empty object in the page.
 */
declare module '../services/navigation' {
  interface RouteParams {
    /** SKU of the prize from which the bag was opened, if any. */
    ExchangeMultiItems: { readonly sku?: Sku | undefined } | undefined;
  }
}

/** Confirmation for exchanging the whole bag. */
export function ExchangeMultiItemsPage({ route: { params = {} } }: PageProps<'ExchangeMultiItems'>) {
  const { trackScreenView, trackLogEvent, trackAdjustEvent } = useAnalytics();
  const { sendPayment } = useVoucher();
  const { data, cartAmount } = useOrbySelector((state) => state.bag);
  const { balanceFormated } = useOrbySelector((state) => state.balance);

  useEffect(() => {
    trackScreenView('page-view', 'resumo');
    trackAdjustEvent('q3mzr7');
  }, [trackScreenView, trackAdjustEvent]);

  const exchange = useOperation({
    origin: 'payment',
    // Without entered data, the code, token, transaction and capability are all passed as
    // undefined.
    send: (entered) => sendPayment([], entered?.code, entered?.token, entered?.transactionId, entered?.capability),
    onDone: () => resetTo('SuccessExchangeMultiItems'),
    // Passes the same params again, so that the SKU for analytics isn't lost on the way back.
    goBack: () => navigate('ExchangeMultiItems', params),
    failure,
    unknown,
  });
  const confirm = () => {
    trackLogEvent('resumo', 'clique:botao', 'confirmar-troca');
    void exchange();
  };

  // One sold-out item blocks the whole bag. For an empty bag some() returns false, so the button
  // needs the separate check of the length.
  const hasSoldOut = data.some(isSoldOut);
  return (
    <ConfirmPage
      title="Confirme sua troca"
      sku={params.sku}
      disabled={data.length === 0 || hasSoldOut}
      onConfirm={confirm}
    >
      {hasSoldOut && <SoldOutBar />}
      <PriceResume cart={cartAmount} />
      <Payment points={cartAmount} details={[`Saldo orby atual: ${balanceFormated} orby`]} />
      <Separator big />
      <BagSummary items={data} />
    </ConfirmPage>
  );
}
