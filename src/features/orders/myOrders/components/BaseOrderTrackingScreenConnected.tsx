/*
 * Draws a single order with its status, details, products and buttons. The id goes to
 * useTrackedOrder, and the order itself is read back from the shared orders state. An unknown
 * order, a failed request and a pending one are settled by early returns, so the code below them
 * can count on `order` being there. Two of the alerts are governed by local state, while the share
 * alert and the cancel button are governed by the caller through props. The other actions are
 * dispatched to the store, apart from openHelp, which is called directly.
 */
import { type Ref, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ViewShotHandle, ZOVViewShot } from '@/components/media/ZOVViewShot';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { IS_KE } from '@/environments/brand';
import { selectUser } from '@/features/account/customer/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { plannedDay } from '@/utils/dates';

import { fetchOrder, type Id, navigateToRescheduleScreen, redoPurchase } from '../actions';
import { openHelp } from '../openHelp';
import { selectMyOrders } from '../selectors';
import { useTrackedOrder } from '../useTrackedOrder';
import { OrderInfoSection } from './info/OrderInfoSection';
import { ProductListSection } from './info/ProductListSection';
import { RescheduleWarning } from './info/RescheduleWarning';
import { EmptyPage } from './NoOrders';
import { OrderStatusSection } from './OrderStatusSection';

export interface BaseOrderTrackingProps {
  /**
   * May be undefined; the screen then offers no retry, as there is no id to request again.
   */
  readonly orderId: Id | undefined;
  /** Receives the handle that captures the order as an image. */
  readonly viewShotRef?: Ref<ViewShotHandle>;
  readonly primaryColor: StyleVariable;
  readonly secondaryColor: StyleVariable;
  /**
   * Together with hideRedoPurchaseButton this decides the footer: either one being true removes
   * the redo button and may let the help button take its place.
   */
  readonly isTrackingOrderFromHome?: boolean;
  readonly hideRedoPurchaseButton?: boolean | undefined;
  /**
   * The caller owns this flag. Confirming the alert only calls changeShareAlertState, so the alert
   * stays until the caller sets the flag to false.
   */
  readonly isShareAlertStateVisible?: boolean;
  readonly changeShareAlertState?: () => void;
  /**
   * Independent of the footer button: when both are drawn, the cancel button comes second.
   */
  readonly showCancelableButton?: boolean;
  readonly onCancellationPress?: () => void;
}

const { REQUESTED, REFUSED } = ZOVOrderCancellationStatusEnum;
/**
 * Cancellation states for which help is offered. Typed as unknown so that `includes` accepts the
 * status of an order without a cancellation, which is undefined and simply doesn't match.
 */
const helped: readonly unknown[] = [REQUESTED, REFUSED];
/**
 * Kept outside the component, so each render passes the same object. `as const` keeps 'base64' a
 * literal type instead of a plain string.
 */
const capture = { result: 'base64', snapshotContentContainer: true } as const;

/** Status and details of a delivery, with the actions available for it. */
export function BaseOrderTrackingScreenConnected({
  orderId,
  viewShotRef,
  primaryColor,
  secondaryColor,
  isTrackingOrderFromHome = false,
  hideRedoPurchaseButton = false,
  isShareAlertStateVisible = false,
  changeShareAlertState = () => {},
  showCancelableButton = false,
  onCancellationPress = () => {},
}: BaseOrderTrackingProps) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  // Takes the whole orders state, since the reschedule and cancellation flags are needed besides
  // the order. Changes to other fields of that state therefore draw this screen again too.
  const state = useAppSelector(selectMyOrders);
  const { trackedOrder: order, isFetchingOrder, hasOrderFailed, isOrderUnknown } = state;
  const [isRedoPurchaseAlertVisible, setRedoPurchaseAlertVisible] = useState(false);
  // Remembers that the customer closed the alert. The order keeps its automaticRescheduled flag,
  // so without this the alert would stay open; it lasts only while the screen is mounted.
  const [isAutomaticallyRescheduledAlertDisregarded, setDisregarded] = useState(false);
  // Must stay above the early returns: React needs the same hooks to run in each render.
  useTrackedOrder(orderId);

  // Comes before the failure check, so an order that is unknown is reported as not found, without
  // a retry, even if the failure flag is also set.
  if (isOrderUnknown) return <EmptyPage iconName="holder-search" title="order-tracking:not-found" />;
  if (hasOrderFailed && orderId !== undefined) return <LoadFailed onRetry={() => dispatch(fetchOrder({ orderId }))} />;
  // While an order is being fetched, one already in the state is hidden as well, so old details
  // aren't shown during the wait. This check also narrows `order` for the functions below.
  if (isFetchingOrder || !order) return <OrderSkeleton />;

  // Closes the alert before the dispatch, so it doesn't stay over whatever follows. It uses the id
  // of the loaded order, not the orderId prop, and does nothing more if that id is missing. The
  // seller may be undefined.
  const handleRedoPurchaseAlertConfirm = () => {
    setRedoPurchaseAlertVisible(false);
    if (order.id) dispatch(redoPurchase(order.id, order.sellerOut?.sellerId));
  };
  // Gives one button or none. Opened from elsewhere than home, with redo allowed, it is the redo
  // button, even if a cancellation was requested. Opened from home, an order whose cancellation
  // was refused gets the help button, and an order without a cancellation gets nothing.
  const renderFooterButton = () => {
    if (!isTrackingOrderFromHome && !hideRedoPurchaseButton) {
      return (
        <ZOVButton
          large
          color={primaryColor}
          text="order-tracking:button:redo-purchase"
          onPress={() => setRedoPurchaseAlertVisible(true)}
          containerStyle={styles.button}
        />
      );
    }
    // Reached only when the redo button is ruled out.
    if (!helped.includes(order.statusCancel?.status)) return null;
    return (
      <ZOVButton
        large
        secondary
        color="$gunPowderV2Colors"
        leftIcon="chat"
        text="common:need-help"
        onPress={openHelp}
        containerStyle={styles.button}
      />
    );
  };

  // What stands inside ZOVViewShot belongs to the shared image, the buttons included; the scroll
  // view is outside it. Place new content according to whether it should appear in the image.
  return (
    // A delivered order may have nothing focusable; with `tabIndex` the keyboard can scroll the page.
    <ZOVScrollView tabIndex={0} style={styles.ground}>
      <ZOVViewShot refCallback={viewShotRef} options={capture} style={styles.page}>
        {order.needReschedule && (
          <RescheduleWarning
            order={order}
            isBeingCancelled={state.orderIsBeingCancelled}
            isBeingRescheduled={state.orderIsBeingRescheduled}
            formattedDayChoosed={plannedDay(order.dayChoosed)}
            mainColor={primaryColor}
            onPress={() => dispatch(navigateToRescheduleScreen({ order }))}
          />
        )}
        <OrderStatusSection orderData={order} mainColor={IS_KE ? secondaryColor : primaryColor} />
        <View style={styles.details}>
          <OrderInfoSection order={order} basketGroupBaseId={order.basketGroupBaseId} primaryColor={primaryColor} />
          <ZOVAlert
            v4
            isVisible={isRedoPurchaseAlertVisible}
            text="order-tracking:redo-purchase:description"
            onConfirm={handleRedoPurchaseAlertConfirm}
            onCancel={() => setRedoPurchaseAlertVisible(false)}
            actionsTextStyle={{ color: styleText(primaryColor) }}
          />
          <ZOVAlert
            v4
            isVisible={isShareAlertStateVisible}
            title="order-tracking:sharealert:title"
            text="order-tracking:sharealert:body"
            textParams={{ userName: user?.nick || user?.firstName || '' }}
            onConfirm={changeShareAlertState}
            onConfirmText="order-tracking:sharealert:ok"
          />
          <ZOVAlert
            v4
            isVisible={!!order.automaticRescheduled && !isAutomaticallyRescheduledAlertDisregarded}
            title="order-tracking:automatically-rescheduled-alert:title"
            text="order-tracking:automatically-rescheduled-alert:text"
            onConfirm={() => setDisregarded(true)}
            onConfirmText="order-tracking:automatically-rescheduled-alert:confirm-button-text"
          />
          <ProductListSection products={order.productList ?? []}>
            {renderFooterButton()}
            {showCancelableButton && (
              <ZOVButton
                large
                secondary
                color={IS_KE ? '$supportColorNegativeV2Colors' : '$cancelButtonFontColor'}
                text="order-tracking:button:cancel-purchase"
                onPress={onCancellationPress}
                containerStyle={styles.button}
              />
            )}
          </ProductListSection>
        </View>
      </ZOVViewShot>
    </ZOVScrollView>
  );
}

/**
 * Imitates the loaded page, with a heading and badge, five status steps, a dividing band and lines
 * of details, so that the layout shifts less when the order arrives.
 */
const OrderSkeleton = () => (
  <Skeleton style={styles.opening}>
    <Bone width="20%" />
    <Bone width="65%" height={20} />
    <Bone width={200} height={32} style={styles.badge} />
    {[0, 1, 2, 3, 4].map((step) => (
      <View key={step} style={styles.step}>
        <Bone width={12} height={12} style={styles.dot} />
        <Bone width="55%" />
      </View>
    ))}
    <View style={styles.rule} />
    <Bone width="50%" />
    <Bone width="80%" />
    <Bone width="70%" />
  </Skeleton>
);

/**
 * `page` repeats the background of `ground` because the captured view doesn't include the scroll
 * view behind it. In the skeleton, the margin of -16 on `rule` cancels the padding of 16 in
 * `opening`, so the band reaches both edges. `dot` is a circle: its radius of 6 is half its size
 * of 12.
 */
const styles = createStyles({
  opening: { flex: 1, gap: 12, padding: 16, paddingTop: 24, backgroundColor: '$secondaryBackgroundColor' },
  badge: { marginBottom: 12, borderRadius: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 40, height: 36, paddingLeft: 21 },
  dot: { borderRadius: 6 },
  rule: { height: 8, marginVertical: 8, marginHorizontal: -16, backgroundColor: '$silverV2Colors' },
  ground: { backgroundColor: '$secondaryBackgroundColor' },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', backgroundColor: '$secondaryBackgroundColor' },
  details: { padding: 16, paddingTop: 8, paddingBottom: 24 },
  button: { margin: 0, marginTop: 16 },
});
