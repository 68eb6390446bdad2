/*
 * Draws the paged list of orders, or one of several pages in its place: a load failure, a
 * skeleton, no orders at all, or nothing found. The early returns run in a fixed order and the
 * first match wins, so moving one changes what the customer sees. The component keeps no state of
 * its own: it reads fields of the orders state and dispatches fetchMyOrders or searchOrder to have
 * them changed. A page chosen in Pages goes through showPage to the store, and the new record
 * comes back through the selectors.
 */
import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';

import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { PaginationLabels } from '@/components/lists/PaginationLabels';
import { ZOVPagination } from '@/components/lists/ZOVPagination';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

import { fetchMyOrders, fetchOrder, searchOrder } from '../actions';
import { groupOrdersByBasketGroup } from '../groupOrdersByBasketGroup';
import type { OrdersRecord } from '../MyOrdersReducer';
import { selectMyOrders } from '../selectors';
import { EmptyPage, NoOrderFoundSection, NoOrderMadeSection } from './NoOrders';
import { OrdersListSection, type OrdersStyle } from './OrdersListSection';

interface Props {
  readonly styleProps: OrdersStyle;
  readonly noBoughtIconName: IconName;
  readonly noOrderFoundIconName: IconName;
  /**
   * Reaches only the page shown for an empty search; left out, that page's button does nothing.
   */
  readonly onClearFilters?: (() => void) | undefined;
  readonly primaryColor: StyleVariable;
  /**
   * Handed on to OrdersListSection as it is; this component never dispatches it.
   */
  readonly onPressOrder?: typeof fetchOrder;
  readonly hideRedoPurchaseButton?: boolean;
  /** "fidelity" when shown in the loyalty area, above the tab bar. */
  readonly routeOrigin?: string | null;
}

/** Orders of the current store, paginated or filtered by a search. */
export function BaseMyOrdersScreenConnected({
  styleProps,
  noBoughtIconName,
  noOrderFoundIconName,
  onClearFilters,
  primaryColor,
  onPressOrder = fetchOrder,
  hideRedoPurchaseButton = false,
  routeOrigin = null,
}: Props) {
  const dispatch = useAppDispatch();
  // Single fields: opening an order changes others, and would draw this list again.
  const pagination = useAppSelector((state) => selectMyOrders(state).orders);
  // The last request, with its term or page. Empty means that nothing was requested yet.
  const askedFor = useAppSelector((state) => selectMyOrders(state).askedFor);
  const hasListFailed = useAppSelector((state) => selectMyOrders(state).hasListFailed);
  // While an order opens, the list must stay mounted, or it would lose its scroll position.
  const isLoading = useAppSelector(
    (state) => selectMyOrders(state).isLoading && !selectMyOrders(state).isFetchingOrder,
  );
  const { ordersList, isFetching, hasFiltered, totalElements } = pagination;
  // Pages count from 0. An undefined page also becomes 0, which the retry below relies on when no
  // page was recorded.
  const showPage = (page = 0) => dispatch(fetchMyOrders(null, false, page));

  // Buttons request the orders before they open the screen; a deep link doesn't.
  const isNotRequested = !askedFor;
  // Depends on the boolean, not on the askedFor object, so turning a page doesn't run it again. If
  // askedFor is emptied while the screen is mounted, the first page is requested anew.
  useEffect(() => {
    if (isNotRequested) dispatch(fetchMyOrders(null, false, 0));
  }, [dispatch, isNotRequested]);

  if (hasListFailed) {
    // Repeats what failed: a recorded term is searched again, otherwise the recorded page is
    // loaded. With page 2 and no term, showPage(2) runs.
    const retry = () => (askedFor?.term ? dispatch(searchOrder(askedFor.term)) : showPage(askedFor?.page));
    return <LoadFailed onRetry={retry} />;
  }
  // The effect above runs after the first draw. Without isNotRequested here, that draw would judge
  // a list nobody has asked for yet.
  if (isNotRequested || isLoading) return <OrdersSkeleton style={styles.opening} />;

  const look = { styleProps, isAboveTabBar: routeOrigin !== null };
  // Strictly 0: an undefined total is unknown, not "never ordered", and is left to the check
  // further down.
  if (totalElements === 0) {
    // In the loyalty area, "back" would lead to its home, not to a shop.
    const start = routeOrigin === null ? goBack : () => jumpToEcom();
    return <NoOrderMadeSection iconName={noBoughtIconName} onStart={start} {...look} />;
  }
  const isEmpty = ordersList.length === 0;
  // An empty page of an unfiltered list gets past this check if the total is known. With
  // totalElements 12 and no orders on the page, the page buttons are still drawn, so the customer
  // can move on.
  if (isEmpty && (hasFiltered || totalElements === undefined)) {
    return <NoOrderFoundSection iconName={noOrderFoundIconName} onClearFilters={onClearFilters} {...look} />;
  }
  return (
    <ZOVScrollView contentContainerStyle={[styles.page, hasFiltered && styles.found]}>
      {!hasFiltered && (
        <Pages
          pagination={pagination}
          color={primaryColor}
          onChange={(page) => {
            // The page buttons stay visible while a page loads; presses are ignored until then, so
            // that requests don't overlap.
            if (!isFetching) showPage(page);
          }}
        />
      )}
      {isFetching ? (
        <OrdersSkeleton style={styles.nextPage} />
      ) : isEmpty ? (
        // All orders on this page were filtered out; other pages may have some.
        <EmptyPage iconName={noBoughtIconName} title="productslistscreen:bought:noproducts:we-are-sorry" />
      ) : (
        <OrdersListSection
          orders={groupOrdersByBasketGroup(ordersList)}
          styleProps={styleProps}
          onPressOrder={onPressOrder}
          hideRedoPurchaseButton={hideRedoPurchaseButton}
          routeOrigin={routeOrigin}
        />
      )}
    </ZOVScrollView>
  );
}

/**
 * Serves both the first opening and a page change; the caller's style sets the padding, since only
 * the latter sits inside the padded scroll view.
 */
const OrdersSkeleton = ({ style }: { readonly style: ViewStyle }) => (
  <SkeletonCards lines={['45%', '25%', '70%', '55%', '80%', '100%']} buttons={2} style={style} />
);

interface PagesProps {
  readonly pagination: OrdersRecord;
  readonly color: string;
  readonly onChange: (page: number) => void;
}

/**
 * ZOVPagination gets the index of the last page, not the count: with 3 pages it receives 2, and
 * with the default of 1 it receives 0. Both directions share one handler, because the page itself
 * is passed.
 */
function Pages({ pagination, color, onChange }: PagesProps) {
  // The defaults fill in fields that are undefined, so the label and the page arithmetic work with
  // numbers.
  const { number = 0, size = 0, numberOfElements = 0, totalElements = 0, totalPages = 1 } = pagination;
  return (
    <View style={styles.pages}>
      <ZOVPagination
        pagination={{ currentPage: number, initialPage: 0, totalPages: totalPages - 1 }}
        getLabel={() => PaginationLabels.TOTAL_ELEMENTS({ number, size, numberOfElements, totalElements })}
        onNext={onChange}
        onPrevious={onChange}
        color={color.startsWith('$') ? styleText(color) : color}
      />
    </View>
  );
}

/**
 * `found` puts back 16 of top padding for search results, which have no row of page buttons above
 * them.
 */
const styles = createStyles({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    padding: 16,
    paddingTop: 0,
    paddingBottom: 24,
  },
  found: { paddingTop: 16 },
  pages: { minHeight: 56, justifyContent: 'center' },
  // Leaves room for the page number.
  opening: { paddingTop: 56 },
  nextPage: { padding: 0 },
});
