/*
 * Builds the page for an item of an order from the data it was given, without loading the item
 * itself. One tab holds the product, progress, codes and actions, the other the payment, and the
 * link to the order's information appears in both. The cancellation row needs a voucher number as
 * well as the ready status. The copy state is created here and shared, so that the frame's toast
 * and the code block's error message reflect the same copy action.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { MenuRow } from '../../components/MenuRow';
import { useCopy } from '../../components/useCopy';
import { Separator } from '../../design-system/Separator';
import { push } from '../../services/navigation';
import type { Order, OrderItem } from '../records';
import { CancelItemEntry } from './CancelItemEntry';
import { CodeBlock } from './CodeBlock';
import { DetailFrame } from './DetailFrame';
import { ExpirySentence } from './ExpirySentence';
import { ItemEntries } from './ItemEntries';
import { PaymentTab } from './PaymentTab';
import { READY, Steps } from './Steps';
import { VoucherCard } from './VoucherCard';

interface Props {
  /**
   * Its CurrencyAmount serves both as the price and as the points paid, so the payment section is
   * missing if that is undefined.
   */
  readonly item: OrderItem;
  /** Hides the progress steps. */
  readonly done: boolean;
  readonly order?: Order | undefined;
}

/**
 * The keys also become part of the analytics names, so renaming one changes what is reported.
 */
const tabs = { detalhes: 'Detalhes', pagamento: 'Pagamento' };

/** Page of a prize that was exchanged through the bag. */
export function VoucherDetailMultiItems({ item, done, order }: Props) {
  const [tab, setTab] = useState<keyof typeof tabs>('detalhes');
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const copying = useCopy();
  // An effect event reads the current order and tab without making the order a dependency, so new
  // order data alone sends no further screen view. For order number 123 the first report is
  // detalhe-troca-123/detalhes.
  const report = useEffectEvent(() =>
    trackScreenView('ScreenView', `detalhe-troca-${order?.OrderNumber ?? ''}/${tab}`),
  );
  useEffect(() => report(), [tab]);

  // Built once and placed in whichever tab is active. Without an order number there is no link.
  const orderInfo = order?.OrderNumber ? (
    <MenuRow
      title="Informações do pedido"
      onPress={() => {
        // The active tab is part of the label, which tells apart presses on this row in the two
        // tabs.
        trackLogEvent(`detalhe-troca:${tab}`, 'clique:botao', 'informacoes-do-pedido');
        // Pushed, so that "back" returns to this item, also if the page was opened from another one of the order.
        push('OrderInfo', { order, TransactionPartnerID: item.TransactionPartnerID });
      }}
    />
  ) : null;
  return (
    <DetailFrame title="Status da troca" tabs={tabs} tab={tab} onTab={setTab} isCopied={copying.isCopied}>
      {tab === 'detalhes' ? (
        <>
          <Details item={item} done={done} copying={copying} />
          {orderInfo}
          <ItemEntries item={item} />
          {item.VoucherNumber && item.StatusCode === READY ? (
            <CancelItemEntry item={item} done={done} order={order} />
          ) : null}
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

/**
 * Upper part of the details tab. Progress is left out for a finished exchange, and the expiry date
 * needs the ready status in addition, so a finished item shows neither.
 */
function Details({ item, done, copying }: Props & { readonly copying: ReturnType<typeof useCopy> }) {
  // A partner code is enough for the code block, whatever the status. With a serial number alone,
  // the block is hidden if the status contains CANCELLED, as in CANCELLED_SELLER.
  const { StatusCode, VoucherPartnerID, SerialNumber } = item;
  // After a cancellation the member still needs the codes when asking support for help.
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

const styles = StyleSheet.create({ progress: { paddingHorizontal: 16, paddingVertical: 24 } });
