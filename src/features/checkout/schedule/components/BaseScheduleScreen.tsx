/*
 * Draws the screen where a customer picks a delivery day and hour. The choice lives in the
 * schedule state of the store: presses are dispatched as `selectDay` and `selectHour`, and the new
 * state comes back through `selectSchedule`. `useSlots` returns the function that loads the slots,
 * which also serves as the retry, and reports an empty result through `setEmpty`. A skeleton or a
 * failure notice takes the place of the content until there are slots to show. The footer button
 * either reschedules a placed order or keeps the slot for the basket and goes back.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { FootBar } from '@/components/layout/FootBar';
import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVInfo } from '@/components/popups/ZOVInfo';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { goBack } from '@/core/navigation/navigate';
import type { ScheduleParams } from '@/core/navigation/shopParams';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { IS_KE } from '@/environments/brand';
import { saveScheduleDelivery } from '@/features/checkout/cart/actions';
import { resetToDeliveryScreen } from '@/features/checkout/deliveryOptions/actions';
import { selectBarrelMessage } from '@/features/checkout/deliveryOptions/settings';
import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
import { clearStampsData } from '@/features/checkout/stamps/actions';
import { reschedulePurchase } from '@/features/orders/myOrders/actions';
import { selectMyOrders } from '@/features/orders/myOrders/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { useStoreText } from '@/theme/storeColors';

import { selectDay, selectHour } from '../actions';
import { selectSchedule } from '../selectors';
import { useSlots } from '../useSlots';
import { ZOVScheduleSelector } from './ZOVScheduleSelector';

/**
 * Read once, when the module is first imported. A toggle that changes later has no effect on
 * screens opened in the same session.
 */
const isNalActive = NALToggleService.isActive();

/** Selects a day and an hour, for a basket or to reschedule a placed order. */
export function BaseScheduleScreen({
  footerButtonText = 'schedule:footer-button:schedule',
  isReschedule,
  order,
  selectedBasketId,
  deliveryInfo,
}: ScheduleParams) {
  const dispatch = useAppDispatch();
  // Can be null while no store is open, hence the `?? undefined` below.
  const running = useAppSelector(selectCurrentRunning);
  const storeColor = getStoreColor(running ?? undefined);
  // Shows the button as loading while a reschedule is under way. The screen stays open during that
  // time because `confirm` doesn't go back in that case.
  const { orderIsBeingRescheduled: isSending } = useAppSelector(selectMyOrders);
  // `day` also guards the footer button: while it is an empty string the button is disabled, so
  // `confirm` can't run without a day.
  const { days, day, hours, hour, isLoading, hasFailed } = useAppSelector(selectSchedule);
  // Opens the alert about an empty schedule. It is local state because it concerns this visit
  // alone; `leave` sets it back.
  const [isEmpty, setEmpty] = useState(false);
  // Only the grocery store saves a slot for each basket.
  const isSlotSaved = isNalActive && !checkIsDepartment(running);

  // The order is handed on only when rescheduling. `loadSlots` then asks with the basket and
  // postal code of that order; without one it asks for the selected delivery option.
  const load = useSlots({ isNal: deliveryInfo?.isNal, order: isReschedule ? order : undefined, onEmpty: setEmpty });
  // `void` drops what `dispatch` returns, since React would take a returned value for the effect's
  // clean-up function.
  useEffect(() => void dispatch(clearStampsData()), [dispatch]);

  // Runs on the footer button. Rescheduling ends with the dispatch, and the outcome is left to the
  // orders state. In the other case the slot is already in the schedule state, so at most the
  // saving for one basket remains before going back.
  const confirm = () => {
    if (isReschedule) {
      // Sends the day as the "DD/MM/YYYY" string and the whole hour object, just as the schedule
      // state holds them.
      dispatch(reschedulePurchase(order, { day, hour }));
      return;
    }
    // Must come before `goBack`, which doesn't wait for the saving to finish. Department stores,
    // and all stores while the toggle is off, skip this step and just close the screen.
    if (isSlotSaved) dispatch(saveScheduleDelivery({ basketGroupId: selectedBasketId }));
    goBack();
  };
  // Runs when the customer accepts the alert. The flag is cleared first so that the alert is
  // closed before the screen changes. Someone who is rescheduling returns to the previous screen;
  // in a checkout the delivery has to be chosen again.
  const leave = () => {
    setEmpty(false);
    if (isReschedule) goBack();
    else dispatch(resetToDeliveryScreen());
  };

  // These early returns must stay below the hooks, because React needs the same hooks in the same
  // order on each render. Loading is tested first, so the skeleton wins if both flags are set.
  if (isLoading) return <OpeningSlots />;
  // Retrying calls the same function that `useSlots` returned, so it repeats the request with the
  // same order or delivery.
  if (hasFailed) return <LoadFailed reason="error:connection" onRetry={load} />;
  return (
    <>
      <ZOVAlert
        v4
        isVisible={isEmpty}
        title="schedule:alert:empty-schedule-title"
        text="schedule:alert:empty-schedule-text"
        onConfirm={leave}
        onConfirmText="common:ok"
        actionsTextStyle={{ color: styleText(storeColor) }}
      />
      <ZOVScrollView contentContainerStyle={styles.page}>
        <Heading order={order} description={isSlotSaved ? (deliveryInfo ?? order)?.deliveryDescription : null} />
        <ZOVScheduleSelector
          days={days}
          day={day}
          hours={hours}
          hour={hour}
          onDayPress={(one) => dispatch(selectDay(one))}
          onHourPress={(one) => dispatch(selectHour(one))}
          storeColor={storeColor}
        />
      </ZOVScrollView>
      <FootBar>
        <ZOVButton
          large
          color={storeColor}
          rightIcon="chevron-right"
          text={footerButtonText}
          onPress={confirm}
          disabled={!day}
          loading={isSending}
          containerStyle={styles.button}
          testID={`checkout:${footerButtonText}`}
        />
      </FootBar>
    </>
  );
}

interface HeadingProps extends Pick<ScheduleParams, 'order'> {
  /**
   * Null, undefined and an empty string all lead to the fixed title, because the heading tests it
   * with `||`.
   */
  readonly description: string | null | undefined;
}

/** Names the delivery that the slot is for. */
function Heading({ order, description }: HeadingProps) {
  // The notice above the title is left out when there is no message.
  const barrelMessage = useAppSelector(selectBarrelMessage);
  // Decides between the wording for a pick-up and the one for a delivery.
  const isDriveThru = useIsDriveThruDelivery(order);
  // The default applies when the palette leaves this colour undefined, as it may for a store
  // without its own palette.
  const { primaryDarkColor = '$primaryDarkColorV2Colors' } = useDepartmentPalette();
  const color = useStoreText(IS_KE ? '$secondaryColorV2Colors' : primaryDarkColor);
  return (
    <View style={styles.head}>
      {barrelMessage && <ZOVInfo v4 icon="info" description={barrelMessage} wrapperStyle={styles.info} />}
      <ZOVText
        v4
        bold
        center
        accessibilityRole="header"
        textKey={description || 'scheduled-purchase:form-screen:step-3'}
        style={[styles.title, { color }]}
      />
      <ZOVTextBlock
        v4
        texts={[
          {
            textKey: isDriveThru
              ? 'schedule:warning:select-schedule-withdraw'
              : 'schedule:warning:select-schedule-delivery',
          },
          { semiBold: true, textKey: 'schedule:warning:from-brand' },
        ]}
        commonTextStyle={styles.text}
        textContainerStyle={styles.centered}
      />
    </View>
  );
}

/** Skeleton: a row of days above the hours. */
const OpeningSlots = () => (
  <Skeleton style={styles.opening}>
    <Bone width="60%" height={20} style={styles.middle} />
    <Bone width="80%" style={styles.middle} />
    <View style={styles.days}>
      {[0, 1, 2, 3].map((day) => (
        <Bone key={day} width={110} height={75} style={styles.day} />
      ))}
    </View>
    {[0, 1, 2, 3, 4].map((hour) => (
      <Bone key={hour} height={63} style={styles.day} />
    ))}
  </Skeleton>
);

/**
 * Page and button fill a narrow screen. Beyond 600 and 568 they stop growing, and `alignSelf`
 * keeps them in the middle.
 */
const styles = createStyles({
  opening: { flex: 1, gap: 8, padding: PAGE_MARGIN, paddingTop: 24, overflow: 'hidden' },
  middle: { alignSelf: 'center' },
  days: { flexDirection: 'row', gap: 8, marginVertical: 12 },
  day: { borderRadius: '$defaultBorderRadiusV2Borders' },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingBottom: 24 },
  head: { paddingTop: 24, paddingBottom: 20, paddingHorizontal: PAGE_MARGIN },
  info: { marginBottom: 16, backgroundColor: '$silverV2Colors' },
  title: { fontSize: 18, lineHeight: 24 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  centered: { marginTop: 4, textAlign: 'center' },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center', margin: 0 },
});
