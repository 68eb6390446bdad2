/*
 * Sums up a basket's delivery in a card's header. A basket that needs a slot and has none gets a
 * button to select one, with an alert beneath it on request, and a line with the delivery's name.
 * A basket with dynamic delivery gets its quotation instead, except in a department. Expanding the
 * card hides these texts but leaves the button.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppSelector } from '@/core/state';
import { IS_RU } from '@/environments/brand';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { useDeliveryCustomName } from '@/features/checkout/deliveryOptions/useDeliveryCustomName';
import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { createStyles, styleText } from '@/theme/createStyles';

import { withSellerContext } from '../contexts';
import { useDeliveryEstimateTextProps } from '../useDeliveryEstimateTextProps';
import { selectSellerDelivery, useBasketSlot, useOpenSlots } from './sellerDelivery';
import { ZOVQuotationOptionSection } from './ZOVQuotationOptionSection';

interface Own {
  /**
   * Set by the parent, and used below in place of an id from the seller context.
   */
  readonly basketId: string | number;
  readonly isReadOnly?: boolean;
  /**
   * Hides the delivery's name and the quotation, not the button for the slot.
   */
  readonly cardIsExpanded?: boolean;
  /** The customer tried to continue without a slot. */
  readonly isShowingAlert?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

/** Delivery time in the header of a seller's card, or the button to select one. */
export const SellerDeliverySummaryCard = withSellerContext<ReturnType<typeof selectSellerDelivery>, Own>(
  function DeliverySummary({
    isReadOnly = false,
    cardIsExpanded = false,
    isShowingAlert = false,
    wrapperStyle,
    basketId,
    ...basket
  }) {
    const { isDynamicDelivery } = basket;
    // Joins the id from the props with the slot from the context, so both hooks work on the basket
    // that the card was given.
    const slot = useBasketSlot({ id: basketId, schedule: basket.schedule });
    const isDepartment = checkIsDepartment(useAppSelector(selectCurrentRunning));
    const { day, hour } = useAppSelector(selectSchedule);
    const isCollected = useIsDriveThruDelivery();
    const deliveryName = useDeliveryCustomName(useAppSelector(selectDeliveryOption));
    // The button takes the support color if `IS_RU` is set or the palette has a text color to go
    // with it, otherwise the secondary color.
    const palette = useDepartmentPalette();
    const openSlots = useOpenSlots({ ...basket, id: basketId });
    // No freight days are passed here, so the text depends on the selected day and hours alone.
    const when = useDeliveryEstimateTextProps({
      selectedDeliveryDay: day,
      selectedInitialHour: hour.ini,
      selectedEndHour: hour.end,
    });
    // A department goes by the day selected in the store, other stores by the slot on the basket.
    // So if a day is selected but the basket has no slot, a department counts as settled, while
    // elsewhere the button stays. Dynamic delivery never needs a slot.
    const isWithoutSlot = !isDynamicDelivery && !(isDepartment ? day : slot?.barrelDay);

    // The button and the quotation exclude each other, since a missing slot implies that the
    // delivery isn't dynamic. The alert sits inside the button's block and so can't appear in
    // read-only mode. The name stands alone without an estimate; with one, a colon and the time
    // follow it.
    return (
      <View style={wrapperStyle}>
        {isWithoutSlot && !isReadOnly && (
          <View style={styles.block}>
            <ZOVButton
              large
              text={
                isCollected ? 'cart:seller-card:define-drive-thru-pickup-time' : 'cart:seller-card:define-delivery-time'
              }
              color={IS_RU || palette.onSupportColor ? palette.supportColor : '$secondaryColor'}
              textStyle={palette.onSupportColor && { color: styleText(palette.onSupportColor) }}
              onPress={openSlots}
              containerStyle={styles.button}
              testID="checkout:card:button:setTime"
            />
            {isShowingAlert && (
              <ZOVText
                v4
                center
                accessibilityRole="alert"
                textKey={
                  isCollected
                    ? 'cart:order-schedule-missing-alert:pickup'
                    : 'cart:order-schedule-missing-alert:delivery'
                }
                style={styles.alert}
              />
            )}
          </View>
        )}
        {isWithoutSlot && !cardIsExpanded && (
          <ZOVTextBlock
            v4
            texts={[{ textKey: deliveryName, bold: true }, when && { textKey: ': ', bold: true }, when]}
            textContainerStyle={styles.block}
            commonTextStyle={styles.text}
          />
        )}
        {!isDepartment && isDynamicDelivery && !cardIsExpanded && (
          <View style={styles.block}>
            <ZOVText v4 semiBold textKey="cart:delivery:new-delivery-estimate" style={styles.text} />
            <ZOVQuotationOptionSection isReadOnly={isReadOnly} basketId={basketId} />
          </View>
        )}
      </View>
    );
  },
  selectSellerDelivery,
);

const styles = createStyles({
  block: { marginTop: 12 },
  button: { margin: 0 },
  alert: { marginTop: 8, fontSize: 12, lineHeight: 16, color: '$errorRed' },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
