/*
 * Shows the purchases page by page. Mounting requests the first page and unmounting clears the
 * state, so each visit starts fresh. The pager and the cards dispatch requests, and the results
 * come back through the scanOrders state, which picks between skeleton, cards, empty notice and
 * error page.
 */
import { useEffect } from 'react';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { PaginationLabels } from '@/components/lists/PaginationLabels';
import { ZOVPagination } from '@/components/lists/ZOVPagination';
import { EmptyState } from '@/components/notices/EmptyState';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { fetchScanGoOrderDetail, fetchScanGoOrders, type OrdersPage, resetOrdersState } from '../actions';
import { OrderCard } from '../components/OrderCard';
import { OrdersContentLoader } from '../components/OrdersContentLoader';

function ScanAndGoOrders({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  const { orders, pagination, isLoadingOrders, hasError } = useAppSelector(({ scanOrders }) => scanOrders);
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);
  // The reset on leaving also removes an old error, which would otherwise be the first thing seen
  // on the next visit.
  useEffect(() => {
    dispatch(fetchScanGoOrders(0));
    return () => void dispatch(resetOrdersState());
  }, [dispatch]);

  // Ignores presses while a page is loading, as a second request would cancel the first.
  const open = (page: number) => {
    if (!isLoadingOrders) dispatch(fetchScanGoOrders(page));
  };
  // Has to stay below the hooks, which React needs in the same order on each render. A retry
  // starts from the first page, whichever page failed.
  if (hasError) return <LoadFailed reason="scan-and-go:orders:error" onRetry={() => open(0)} />;

  // Undefined until a page has arrived. This keeps "nothing loaded yet" apart from "no purchases",
  // so the empty notice doesn't flash up before the first answer.
  const page = 'number' in pagination ? (pagination as OrdersPage) : undefined;
  // The pager counts from 0, so 3 pages give 2 as the last one. It is hidden when there are no
  // purchases at all, and then the empty notice takes its place once loading ends.
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      {!!page?.totalElements && (
        <ZOVPagination
          color={styleText('$primaryColorV2Colors')}
          pagination={{ currentPage: page.number, initialPage: 0, totalPages: page.totalPages - 1 }}
          getLabel={() => PaginationLabels.TOTAL_ELEMENTS(page)}
          onPrevious={open}
          onNext={open}
        />
      )}
      {isLoadingOrders && <OrdersContentLoader />}
      {orders.map((order) => (
        <OrderCard key={order.orderId} order={order} onPress={(one) => dispatch(fetchScanGoOrderDetail(one))} />
      ))}
      {!isLoadingOrders && page && orders.length === 0 && (
        <EmptyState text="scan-and-go:orders:no-cards" button="common:goback" onPress={goBack} />
      )}
    </ZOVScrollView>
  );
}

export const ScanAndGoOrdersScreenConnected = withBaseScreen(ScanAndGoOrders);

const styles = createStyles({
  page: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', gap: 12, padding: PAGE_MARGIN },
});
