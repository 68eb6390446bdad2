import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { LoadingSticks } from '../../components/LoadingSticks';
import { useCopy } from '../../components/useCopy';
import { isAlone } from '../../config/environments';
import { Separator } from '../../design-system/Separator';
import { type ColorName, Text } from '../../design-system/Text';
import { useLocations } from '../../prize/LocationsProvider';
import { NearestStore } from '../../prize/NearestStore';
import { navigate, thisVisit } from '../../services/navigation';
import { useHelpCentre } from '../../services/useHelpCentre';
import { useMembreVoucher } from '../MemberVoucherProvider';
import { AVAILABLE, type MemberVoucher } from '../records';
import { CodeBlock } from './CodeBlock';
import { DetailFrame } from './DetailFrame';
import { Entry } from './Entry';
import { PaymentTab } from './PaymentTab';
import { useCancellation } from './useCancellation';
import { VoucherDialog } from './VoucherDialog';
import { VoucherItem } from './VoucherItem';
import { VoucherProgress } from './VoucherProgress';

interface Props {
  /** As the list had it. */
  readonly item: MemberVoucher;
  readonly done: boolean;
}

const tabs = { status: 'Status', detalhes: 'Detalhes' };
const openExchanges = () => (isAlone ? navigate('Home', { screen: 'MyExchanges' }) : navigate('MyExchanges'));

/** A prize that was exchanged by itself. */
export function VoucherDetailNoCart({ item, done }: Props) {
  const { VoucherNumber } = item;
  const { voucherDetails, transactionDetails, getVoucherDetails } = useMembreVoucher();
  const { setLocations } = useLocations();
  const { isFocused } = useNavigation();
  const { analyticsRDEvent } = useAnalytics();
  const [tab, setTab] = useState<keyof typeof tabs>('status');

  const load = useEffectEvent(async () => {
    // Those of another prize.
    setLocations([]);
    const visit = thisVisit();
    const isLoaded = await getVoucherDetails(VoucherNumber);
    if (!isLoaded && isFocused()) visit.navigate('ErrorStatus', { redirect: openExchanges });
  });
  // Before the first frame, which would show the voucher of the last time.
  useLayoutEffect(() => void load(), []);

  const copying = useCopy();
  const report = useEffectEvent(() => {
    const path = tab === 'status' ? '' : 'detalhes/';
    analyticsRDEvent('screenView', { screenName: `/orby/minhastrocas/${path}${VoucherNumber}` });
  });
  useEffect(() => report(), [tab]);

  return (
    <DetailFrame title="Pedido" tabs={tabs} tab={tab} onTab={setTab} isCopied={copying.isCopied}>
      {!voucherDetails && <LoadingSticks />}
      {voucherDetails && tab === 'status' && (
        <Status voucher={voucherDetails} item={item} done={done} copying={copying} />
      )}
      {voucherDetails && tab === 'detalhes' && (
        <PaymentTab
          price={voucherDetails.CurrencyAmount}
          points={transactionDetails.points}
          date={transactionDetails.date}
        >
          <PaymentStatus status={transactionDetails.status} />
        </PaymentTab>
      )}
    </DetailFrame>
  );
}

interface StatusProps extends Props {
  readonly voucher: MemberVoucher;
  readonly copying: ReturnType<typeof useCopy>;
}

function Status({ voucher, item, done, copying }: StatusProps) {
  const { skuDetails } = useMembreVoucher();
  const { repositoryId = '', partnerCode = '' } = skuDetails;
  const { redemptionRules, howToUse, showLocations } = skuDetails.parentProducts?.[0] ?? {};
  const callRightNow = useHelpCentre();
  return (
    <>
      <VoucherItem data={voucher} sku={skuDetails} />
      <Separator big />
      <VoucherProgress voucher={voucher} />
      {showLocations && <NearestStore sku={{ repositoryId, partnerCode, active: true }} />}
      <Separator big />
      {voucher.VoucherPartnerID_c ? (
        <CodeBlock
          label="Código do cupom:"
          code={voucher.VoucherPartnerID_c}
          supportCode={isAlone ? voucher.SerialNumber : item.Serial_c}
          description={voucher.Description}
          copying={copying}
        />
      ) : null}
      {skuDetails.parentProducts && (
        <Entry
          title="Regras de utilização"
          onPress={() => navigate('UsageRules', { useRules: redemptionRules, howToUse })}
        />
      )}
      <Entry title="Preciso de ajuda" onPress={() => callRightNow('/orby/minhastrocas/')} />
      {voucher.StatusCode === AVAILABLE && <CancelEntry voucher={voucher} item={item} done={done} />}
    </>
  );
}

function CancelEntry({ voucher, item, done }: Props & { readonly voucher: MemberVoucher }) {
  const { skuDetails } = useMembreVoucher();
  const { analyticsRDEvent } = useAnalytics();
  const { begin, dialog } = useCancellation({
    getTerms: async () => skuDetails,
    onContinue: () =>
      analyticsRDEvent('interaction', {
        eventCategory: 'cancelamento',
        eventAction: 'clicou',
        eventLabel: 'step_1',
      }),
    cancel: () => navigate('CancelItem', { data: voucher, productDetails: { item, done }, skuDetails }),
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
      <Entry title="Quero cancelar este item" onPress={press} />
      <VoucherDialog {...dialog} />
    </>
  );
}

const payments = new Map<string | undefined, readonly [text: string, color: ColorName]>([
  ['ORA_TXN_STAT_PROCESSED', ['Transação aprovada', 'successDark']],
  ['ORA_TXN_STAT_CNCL', ['Transação cancelada', 'errorDark']],
  ['ORA_TXN_STAT_IN_PROG', ['Transação pendente', 'cautionDark']],
  ['ORA_TXN_STAT_QUEUED', ['Transação pendente', 'cautionDark']],
  ['ORA_TXN_STAT_REJ', ['Transação rejeitada', 'errorDark']],
]);

function PaymentStatus({ status }: { readonly status: string | undefined }) {
  const [text, color] = payments.get(status) ?? [];
  return text ? (
    <Text bold colorName={color}>
      {text}
    </Text>
  ) : null;
}
