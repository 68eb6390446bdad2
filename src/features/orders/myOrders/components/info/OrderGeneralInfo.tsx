/*
 * Lists the basic facts of a purchase: its number, the delivery estimate, the delivery type and
 * the purchase date. Most of the logic picks the source of the estimate, which `deliveryEstimate`
 * then turns into text.
 */
import type { OrderModel } from '@/core/models/OrderModel';
import { createStyles } from '@/theme/createStyles';

import { deliveryEstimate } from '../../orderFacts';
import { InfoContainer } from './InfoContainer';
import { LabelAndData } from './LabelAndData';

interface Props {
  readonly order: OrderModel;
  /** Number of the purchase, which may consist of several orders. */
  readonly orderId: OrderModel['basketGroupBaseId'];
  /**
   * Already formatted by the caller; used only as input for the estimate.
   */
  readonly formattedDayChoosed: string;
}

/** Order number and delivery estimate. */
export function OrderGeneralInfo({ order, orderId, formattedDayChoosed }: Props) {
  const { needReschedule, sellerOut, fromCdNal, deliveryEstimateBusinessDays, timeChoosed } = order;
  const sellerFreight = sellerOut?.sellerFreight;
  // The seller's freight comes first, then `fromCdNal`, and otherwise there are no business days.
  // A seller freight without a number of days doesn't fall back to the order's own. Spreading a
  // missing `timeChoosed` adds nothing.
  const estimate = deliveryEstimate({
    businessDays: sellerFreight
      ? sellerFreight.sellerDeliveryEstimateDays
      : fromCdNal
        ? deliveryEstimateBusinessDays
        : undefined,
    day: formattedDayChoosed,
    ...timeChoosed,
  });
  // `needReschedule` hides the estimate and also removes the line below the block. An order with
  // seller freight shows the marketplace text as its delivery type, even when it has a
  // `deliveryType`.
  return (
    <InfoContainer
      title="order-tracking:general-data:title"
      icon="shopping-cart"
      mainColor="$graphiteV2Colors"
      containerStyle={needReschedule && styles.open}
    >
      <LabelAndData label="order-tracking:order:id" data={orderId} />
      {!needReschedule && !!estimate && (
        <LabelAndData label="order-tracking:general-data:estimate-date-delivery" data={estimate} />
      )}
      {(!!sellerFreight || !!order.deliveryType) && (
        <LabelAndData
          label="order-tracking:general-data:delivery-type"
          data={sellerFreight ? 'order-tracking:general-data:delivery-type:marketplace-value' : order.deliveryType}
        />
      )}
      <LabelAndData label="order-tracking:general-data:bought-date" data={order.soldDate} />
    </InfoContainer>
  );
}

const styles = createStyles({ open: { borderBottomWidth: 0 } });
