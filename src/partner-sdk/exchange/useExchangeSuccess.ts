import { useEffect, useState } from 'react';

import settings from '#settings';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone } from '../config/environments';
import { useParams } from '../providers/ParamsProvider';
import { resetTo } from '../services/navigation';
import type { Outcome } from './outcome';
import { useStoreRate } from './StoreRateProvider';
import { useSuccessPage } from './useSuccessPage';
import { useVoucher } from './VoucherProvider';

type Params = Readonly<Record<string, unknown>>;

interface Reports {
  /** For e-commerce analytics. */
  readonly purchase: Params;
  /** For the host's analytics. */
  readonly ofHost: Params;
}

/** For the success pages of an exchange: reports it, and returns its outcome and the buttons' handlers. */
export function useExchangeSuccess(reports: (exchange: Outcome) => Reports, onLeave?: () => void) {
  const { trackScreenView, trackLogExtraEvent, trackLogPurchaseRDEvent, trackAdjustEvent, trackLogEvent } =
    useAnalytics();
  const { onGoPartnerHome } = useParams();
  const { rateInApp } = useStoreRate();
  const { voucher, clearVoucher } = useVoucher();
  // A copy, since leaving clears the provider while this page is still visible.
  const [exchange] = useState(voucher);

  useEffect(() => {
    const { purchase, ofHost } = reports(exchange);
    const named = { transaction_id: exchange.voucherNumber, currency: 'BRL' };
    trackScreenView('page-view', 'confirmar-troca-sucesso');
    trackLogExtraEvent('purchase', { ...named, ...purchase });
    trackLogPurchaseRDEvent({ ...named, ...ofHost });
    trackAdjustEvent(settings.ORBY_EXCHANGE_EVENT);
    if (isStandalone) void rateInApp();
    // oxlint-disable-next-line react/exhaustive-deps -- an exchange is reported once
  }, []);

  const end = (go: () => void) => () => {
    onLeave?.();
    clearVoucher();
    go();
  };
  useSuccessPage(end(() => resetTo('Home')));

  /** Wraps a button's handler to report the press. */
  const press = (label: string, go: () => void) => () => {
    trackLogEvent('confirmar-troca-sucesso', 'clique:botao', label);
    go();
  };
  const goToExchanges = end(() => resetTo('MyExchanges'));
  const goToStart = end(() => (!isStandalone && onGoPartnerHome ? onGoPartnerHome() : resetTo('Home')));
  return { exchange, press, goToExchanges, goToStart };
}
