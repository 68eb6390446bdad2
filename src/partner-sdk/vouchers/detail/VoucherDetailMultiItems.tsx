import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { useCopy } from '../../components/useCopy';
import { Separator } from '../../design-system/Separator';
import { navigate } from '../../services/navigation';
import { useHelpCentre } from '../../services/useHelpCentre';
import type { Order, OrderItem } from '../records';
import { CodeBlock } from './CodeBlock';
import { DetailFrame } from './DetailFrame';
import { Entry } from './Entry';
import { ExpirySentence } from './ExpirySentence';
import { PaymentTab } from './PaymentTab';
import { Steps } from './Steps';
import { useCancellation } from './useCancellation';
import { useTermsOf } from './useTermsOf';
import { VoucherCard } from './VoucherCard';
import { VoucherDialog } from './VoucherDialog';

interface Props {
  readonly item: OrderItem;
  /** Leaves the steps out. */
  readonly done: boolean;
  readonly order?: Order | undefined;
}

const tabs = { detalhes: 'Detalhes', pagamento: 'Pagamento' };
const READY = 'DELIVERY_IN_PROGRESS';

/** A prize that was exchanged through the bag. */
export function VoucherDetailMultiItems({ item, done, order }: Props) {
  const [tab, setTab] = useState<keyof typeof tabs>('detalhes');
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const copying = useCopy();
  const report = useEffectEvent(() =>
    trackScreenView('ScreenView', `detalhe-troca-${order?.OrderNumber ?? ''}/${tab}`),
  );
  useEffect(() => report(), [tab]);

  const orderInfo = order?.OrderNumber ? (
    <Entry
      title="Informações do pedido"
      onPress={() => {
        trackLogEvent(`detalhe-troca:${tab}`, 'clique:botao', 'informacoes-do-pedido');
        navigate('OrderInfo', { order, TransactionPartnerID: item.TransactionPartnerID });
      }}
    />
  ) : null;
  return (
    <DetailFrame title="Status da troca" tabs={tabs} tab={tab} onTab={setTab} isCopied={copying.isCopied}>
      {tab === 'detalhes' ? (
        <>
          <Details item={item} done={done} copying={copying} />
          {orderInfo}
          <Entries item={item} done={done} order={order} />
        </>
      ) : (
        <>
          <PaymentTab
            price={item.CurrencyAmount}
            discount={item.DiscountValue}
            points={item.CurrencyAmount}
            date={item.CreationDate}
          />
          {orderInfo}
        </>
      )}
    </DetailFrame>
  );
}

function Details({ item, done, copying }: Props & { readonly copying: ReturnType<typeof useCopy> }) {
  const { StatusCode, VoucherPartnerID, SerialNumber } = item;
  // Who has cancelled a prize still needs its code when asking for help.
  const hasCode = VoucherPartnerID || (SerialNumber && !StatusCode?.includes('CANCELLED'));
  return (
    <>
      <VoucherCard
        description={item.Description}
        imgUrl={item.VoucherImage}
        partner={item.PartnerName}
        sku={item.Variant}
        price={item.CurrencyAmount}
      />
      <Separator big />
      {!done && (
        <>
          <View style={styles.progress}>
            {StatusCode === READY && <ExpirySentence date={item.ExpirationDate} />}
            <Steps statusCode={StatusCode} />
          </View>
          <Separator big />
        </>
      )}
      {hasCode ? (
        <CodeBlock
          label="Código do item:"
          code={VoucherPartnerID}
          supportCode={SerialNumber}
          description={item.Description}
          copying={copying}
        />
      ) : null}
    </>
  );
}

function Entries({ item, done, order }: Props) {
  const { ProductNumber, StatusCode, VoucherNumber, LongDescription, RedemptionRules, HowToUse } = item;
  const { trackLogEvent } = useAnalytics();
  const callRightNow = useHelpCentre();
  const { begin, isChecking, dialog } = useCancellation({
    getTerms: useTermsOf(item),
    onContinue: () => trackLogEvent(`cancelar-item:${order?.OrderNumber}`, 'clique:botao', 'continuar'),
    cancel: () => navigate('CancelItem', { data: item, productDetails: { item, done, order } }),
  });
  const reported = (label: string, act: () => void) => () => {
    trackLogEvent('detalhe-troca:detalhes', 'clique:botao', label);
    act();
  };
  const describe = () =>
    LongDescription && LongDescription !== 'null'
      ? navigate('ProductDetailDescription', { longDescription: LongDescription })
      : navigate('ProductDetail', { id: ProductNumber });
  return (
    <>
      {RedemptionRules ? (
        <Entry
          title="Regras de utilização"
          onPress={reported('regras-de-utilizacao', () =>
            navigate('UsageRules', { useRules: RedemptionRules, howToUse: HowToUse }),
          )}
        />
      ) : null}
      <Entry title="Detalhes do produto" onPress={reported('detalhes-do-produto', describe)} />
      <Entry title="Preciso de ajuda" onPress={reported('preciso-de-ajuda', callRightNow)} />
      {VoucherNumber && StatusCode === READY ? (
        <Entry
          title="Quero cancelar este item"
          isBusy={isChecking}
          onPress={reported('quero-cancelar-este-item', begin)}
        />
      ) : null}
      <VoucherDialog {...dialog} />
    </>
  );
}

const styles = StyleSheet.create({ progress: { paddingHorizontal: 16, paddingVertical: 24 } });
