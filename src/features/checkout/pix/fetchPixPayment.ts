/*
 * Asks one of two back-end services for a basket group's Pix payment, depending on the shop that
 * is running when the saga gets here.
 */
import { call } from 'typed-redux-saga';

import { requireValue } from '@/core/http/requireValue';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { legacyService, marketplaceService } from '@/features/checkout/payment/services';

/** Returns the code and the status of an ordered basket group's payment. */
export function* fetchPixPayment(basketId: string | number) {
  const isDepartment = checkIsDepartment(yield* select(selectCurrentRunning));
  const service = isDepartment ? legacyService : marketplaceService;
  // The service goes along as the context, so that the method keeps its `this`.
  const { content } = yield* call([service, service.fetchPixQrCode], basketId);
  return requireValue(content, 'content');
}
