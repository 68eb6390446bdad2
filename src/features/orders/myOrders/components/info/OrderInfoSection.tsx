import type { OrderModel } from '@/models/OrderModel';
import { plannedDay } from '@/utils/dates';

import { OrderAddressesInfo } from './OrderAddressesInfo';
import { OrderGeneralInfo } from './OrderGeneralInfo';
import { OrderPaymentInfo } from './OrderPaymentInfo';
import { OrderSummaryInfo } from './OrderSummaryInfo';

interface Props {
  readonly order: OrderModel;
  readonly basketGroupBaseId: OrderModel['basketGroupBaseId'];
  /** The name of a style variable. */
  readonly primaryColor: string;
}

export const OrderInfoSection = ({ order, basketGroupBaseId, primaryColor }: Props) => (
  <>
    <OrderGeneralInfo order={order} orderId={basketGroupBaseId} formattedDayChoosed={plannedDay(order.dayChoosed)} />
    <OrderAddressesInfo order={order} />
    <OrderPaymentInfo order={order} />
    <OrderSummaryInfo order={order} mainColor={primaryColor} />
  </>
);
