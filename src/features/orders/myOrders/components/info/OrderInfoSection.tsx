/*
 * Stacks the detail blocks of an order in a fixed sequence: general facts, addresses, payment and
 * summary. Each gets the whole order and picks its own fields.
 */
import type { OrderModel } from '@/core/models/OrderModel';
import type { StyleVariable } from '@/theme/styleVariables';
import { plannedDay } from '@/utils/dates';

import { OrderAddressesInfo } from './OrderAddressesInfo';
import { OrderGeneralInfo } from './OrderGeneralInfo';
import { OrderPaymentInfo } from './OrderPaymentInfo';
import { OrderSummaryInfo } from './OrderSummaryInfo';

interface Props {
  readonly order: OrderModel;
  /**
   * Passed apart from `order` and shown as the purchase number.
   */
  readonly basketGroupBaseId: OrderModel['basketGroupBaseId'];
  /**
   * Reaches the summary only.
   */
  readonly primaryColor: StyleVariable;
}

export const OrderInfoSection = ({ order, basketGroupBaseId, primaryColor }: Props) => (
  <>
    <OrderGeneralInfo order={order} orderId={basketGroupBaseId} formattedDayChoosed={plannedDay(order.dayChoosed)} />
    <OrderAddressesInfo order={order} />
    <OrderPaymentInfo order={order} />
    <OrderSummaryInfo order={order} mainColor={primaryColor} />
  </>
);
