/*
 * Collects the details of a placed purchase, first for the screens and then for analytics. Two
 * builders bring different answers into the same shape: a store purchase can hold several orders,
 * while a department purchase becomes a list of one. The store builder also fills gaps in the
 * answer from the cart, the slot and the delivery option still in the state. The saga at the end
 * stores the result only while that purchase is the concluded one, but reports it even if the
 * customer has moved on.
 */
import { all, call, put } from 'typed-redux-saga';

import { CheckoutAnalytics } from '@/analytics/events/CheckoutAnalytics';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { inShop } from '@/features/checkout/cart/shop';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { MyOrdersService } from '@/features/orders/myOrders/MyOrdersService';
import { plannedDay } from '@/utils/dates';

import { type fetchConcludedOrderResume, fetchConcludedOrderResumeComplete } from '../actions';
import { selectConcludedOrder } from '../selectors';
import { marketplaceService } from '../services';
import type { OrderResume, PlacedOrder } from './OrderResume';

type Id = string | number;
const ordersService = new MyOrdersService();

function* buildStoreOrderResume(purchase: Id) {
  // Read before the request: the next cart replaces them at once.
  const baskets = (yield* select(selectBasketGroup))?.baskets ?? [];
  const { day, hour } = yield* select(selectSchedule);
  const option = yield* select(selectDeliveryOption);

  const answer = yield* call([marketplaceService, marketplaceService.getOrderResume], purchase);
  const raw = requireValue(answer.content, 'content');
  const orders = raw.map((order): PlacedOrder => {
    const { sellerId, sellerName, sellerFreight } = order.sellerOut ?? {};
    // Only the first delivery counts; without one all four fields are undefined and the fallbacks
    // below apply.
    const { dayChoosed, ini, end, name } = order.deliveryOutList?.[0] ?? {};
    const basket = baskets.find(({ id }) => id === order.basketId);
    const own = { dayChoosed: plannedDay(dayChoosed), ini, end, name };
    // The selected slot is for the groceries, not for goods from the distribution centre.
    const isInSlot = !sellerId && order.creationType !== ZOVCreationTypeEnum.CHECKOUT_CD_NAL;
    // Later spreads win over `own`, and each slot field falls back by itself: an order with `ini`
    // 8 and no `end`, in a selected slot from 10 to 12, shows 8 to 12. A seller's order skips both
    // spreads and keeps just what the back-end sent.
    return {
      id: order.id,
      sellerId,
      sellerName,
      sellerFreight,
      creationType: order.creationType,
      deliveryInfo: {
        ...own,
        ...(isInSlot && {
          dayChoosed: own.dayChoosed || plannedDay(day),
          ini: ini || hour.ini,
          end: end || hour.end,
        }),
        ...(!sellerId && {
          name: name || option?.name,
          intelipostDays: basket?.schedule?.intelipostDeliveryEstimateBusinessDays ?? null,
        }),
      },
    };
  });
  // An empty answer keeps the requested number and yields no orders.
  return { id: raw[0]?.basketGroupOut?.baseId ?? purchase, orders } satisfies OrderResume;
}

function* buildDepartmentOrderResume(purchase: Id) {
  const order = requireValue((yield* call([ordersService, ordersService.getOrder], purchase)).content, 'content');
  const { dayChoosed, ini, end, name } = order.deliveryList?.[0] ?? {};
  // The wine store also has goods of other sellers.
  const { sellerId, sellerName, sellerFreight } = order.sellerOut ?? {};
  const placed: PlacedOrder = {
    // The number that customers see in their orders.
    id: requireValue(order.baseId ?? order.id, 'id'),
    creationType: order.creationType as PlacedOrder['creationType'],
    sellerId,
    sellerName,
    sellerFreight,
    deliveryInfo: { dayChoosed: plannedDay(dayChoosed), ini, end, name },
  };
  // Falls back to the requested number when the order names no group.
  return { id: order.basketGroupBaseId ?? purchase, orders: [placed] } satisfies OrderResume;
}

/** Loads the purchase's orders for the screens, and reports the purchase to analytics, once. */
export function* fetchConcludedOrderResumeSaga({
  payload: { basketGroupId, isReported },
}: ReturnType<typeof fetchConcludedOrderResume>) {
  const resume = yield* inShop<OrderResume>(
    call(buildStoreOrderResume, basketGroupId),
    call(buildDepartmentOrderResume, basketGroupId),
  );
  // The customer may have started the next purchase meanwhile.
  if ((yield* select(selectConcludedOrder)).data?.id === basketGroupId) {
    // The ids match for the current purchase because `finishOrder` stores the number before it
    // dispatches the action with the same one.
    yield* put(fetchConcludedOrderResumeComplete(resume));
  }
  // True for an order resumed with a saved number; reporting it again would count the purchase
  // twice.
  if (isReported) return;
  // Only analytics need the details, so the screen doesn't wait for them.
  const { orders } = requireValue(resume, 'orders');
  // Requests run in parallel and the results keep the order of `orders`. If one fails, `all` fails
  // too and nothing is reported, though the screen already has its data.
  const details = yield* all(orders.map(({ id }) => call([ordersService, ordersService.getOrder], id)));
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  CheckoutAnalytics.onFinishCheckout(details, isWineStore ? ZOVAppProductEnum.ADEGA : ZOVAppProductEnum.ECOM);
}
