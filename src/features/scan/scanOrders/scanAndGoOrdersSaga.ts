/*
 * Loads purchases in answer to the two request actions and puts the results into the state as
 * models. The list is fetched in place, whereas a detail opens its screen first and loads behind
 * it. Both workers simply throw on an unusable answer; the failure handler given to guarded
 * supplies the action that ends the loading.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { requireList, requireValue } from '@/core/http/requireValue';
import { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { ScanGoOrderDetailModel } from '@/core/models/ScanGoOrderDetailModel';
import { ScanGoOrderListModel } from '@/core/models/ScanGoOrderListModel';
import { getCurrentRoute, goBack } from '@/core/navigation/navigate';
import { pushToLastPurchaseDetails, SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { guarded } from '@/core/saga';
import { normalize } from '@/features/scan/scanCart/normalize';
import { readNumbers } from '@/utils/readNumber';
import { withoutNulls } from '@/utils/withoutNulls';

import {
  FETCH_ORDER_DETAIL,
  FETCH_ORDERS,
  type fetchScanGoOrderDetail,
  fetchScanGoOrderDetailFailed,
  fetchScanGoOrderDetailSuccess,
  type fetchScanGoOrders,
  fetchScanGoOrdersFailed,
  fetchScanGoOrdersSuccess,
} from './actions';
import { ScanGoMyOrdersService } from './ScanGoMyOrdersService';

const service = new ScanGoMyOrdersService();

function* fetchOrders({ payload }: ReturnType<typeof fetchScanGoOrders>) {
  const answer = yield* call(() => service.getMyOrders(payload.page));
  // The answer nests two things called content: the outer one is the page, the inner one its
  // purchases. What remains after taking out the list is the pagination.
  const { content, ...page } = requireValue(answer.content, 'purchases');
  const orders = requireList(content, 'purchases').map((order) => new ScanGoOrderListModel(withoutNulls(order)));
  yield* put(fetchScanGoOrdersSuccess(orders, readNumbers(page)));
}

function* fetchDetail({ payload }: ReturnType<typeof fetchScanGoOrderDetail>) {
  // Opens the screen before the request. The reducer has already stored the fields from the list,
  // so there is something to show meanwhile.
  yield* call(pushToLastPurchaseDetails);
  // Passing the service along with the method keeps "this" bound, which getOrder needs for its own
  // request.
  const { content } = yield* call([service, service.getOrder], payload.preFetchedOrder.orderId ?? '');
  // A missing product list counts as a failure, but an empty one passes and gives a purchase
  // without products.
  if (!content?.products) throw new Error('the answer holds no purchase');
  // The picture arrives as imagePath and is copied to thumbPath before normalize sees the product.
  const products = content.products.map(
    (product) => new ScanAndGoProduct(normalize({ ...product, thumbPath: product.imagePath })),
  );
  // products comes last so that the models replace the raw products contained in content.
  yield* put(fetchScanGoOrderDetailSuccess(new ScanGoOrderDetailModel({ ...withoutNulls(content), products })));
}

function detailFailed() {
  // Leaves the customer where they are if they have already gone back.
  if (getCurrentRoute()?.name === SCAN_AND_GO_STACK.SCREEN.LAST_PURCHASES_DETAILS) {
    goBack();
    ToastrService.show('scan-and-go:purchased-order-detail:error');
  }
  // Returned in both cases, since the loading flag has to fall even if the customer has left the
  // screen.
  return fetchScanGoOrderDetailFailed();
}

/**
 * takeLatest drops a running request when a newer one of the same kind comes, so a slow answer
 * can't overwrite a later page or purchase.
 */
export function* scanAndGoOrdersSaga() {
  yield* takeLatest(FETCH_ORDERS, guarded(fetchOrders, fetchScanGoOrdersFailed));
  yield* takeLatest(FETCH_ORDER_DETAIL, guarded(fetchDetail, detailFailed));
}
