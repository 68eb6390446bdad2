/*
 * Shows orders in two tabs, one card for each item, with data from the order provider. Loading
 * fetches the quantity and both lists, so the other tab is usually filled before it is opened.
 * Retrying and loading more concern only the current tab, whose name `statuses` translates for the
 * provider.
 */
import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { BagBottomMenu } from '../../components/BagBottomMenu';
import { isStandalone } from '../../config/environments';
import { navigate } from '../../services/navigation';
import { useOrbySelector } from '../../store/hooks';
import { useOrders } from '../OrderProvider';
import type { Order } from '../records';
import { ExchangesFrame } from './ExchangesFrame';
import { type Tab, useExchangesTab } from './useExchangesTab';
import { VoucherCard } from './VoucherCard';

/**
 * Has to agree with the choice of `list` below: "concluidas" requests "NOT_RECENT" and shows
 * `ordersFinished`. If they differed, a retry would reload the hidden tab.
 */
const statuses = { recentes: 'RECENT', concluidas: 'NOT_RECENT' } as const;
const noop = () => {};

/** Orders that were placed through the bag. */
export function MyExchangesMultiItems() {
  const { ordersRecent, ordersFinished, getOrders, getMoreOrders, getOrdersQuantity } = useOrders();
  // Always false in the standalone app, whatever the bag holds, so the bag menu never appears
  // there.
  const hasBag = useOrbySelector(({ bag }) => !isStandalone && bag.cartAmount > 0);
  // The three requests start together, and none waits for another or blocks the page.
  const load = () => {
    void getOrdersQuantity();
    void getOrders('RECENT');
    void getOrders('NOT_RECENT');
  };
  const [tab, setTab] = useExchangesTab(load, true);
  const list = tab === 'recentes' ? ordersRecent : ordersFinished;
  return (
    <ExchangesFrame
      tab={tab}
      onTab={setTab}
      list={list}
      rows={list.items?.map((order) => (
        <OrderGroup key={order.OrderNumber} order={order} tab={tab} />
      ))}
      onRetry={() => {
        // The quantity is requested again as well, since it is part of the first load.
        void getOrdersQuantity();
        void getOrders(statuses[tab]);
      }}
      onMore={() => void getMoreOrders(statuses[tab])}
      // In the standalone app this page is a tab.
      onBackKey={isStandalone ? noop : undefined}
      foot={hasBag && <BagBottomMenu origin="MyExchanges" />}
    />
  );
}

function OrderGroup({ order, tab }: { readonly order: Order; readonly tab: Tab }) {
  const { trackLogEvent } = useAnalytics();
  const { occOrderId, OrderNumber } = order;
  const items = order.Items ?? [];
  // An order without items gives no card. With three items, only the first shows the order number
  // and only the third is marked as the last, which makes the cards read as one group.
  return items.map((item, at) => (
    <VoucherCard
      // oxlint-disable-next-line react/no-array-index-key -- an order may hold the same prize twice
      key={at}
      description={item.Description ?? ''}
      statusCode={item.StatusCode}
      statusDescription={item.VoucherCustomStatus}
      imgUrl={item.VoucherImage}
      partner={item.PartnerName}
      orderCode={at === 0 ? occOrderId || OrderNumber : undefined}
      lastItem={at === items.length - 1}
      onPress={() => {
        trackLogEvent(
          `minhas-trocas:${tab}`,
          `clique:card:${item.PartnerName}`,
          `${item.Description}:${item.VoucherCustomStatus}`,
        );
        // Passes the whole order along with the item, so that the pages behind it can list the
        // other items without a request.
        navigate('VoucherDetail', { item, done: false, order });
      }}
    />
  ));
}
