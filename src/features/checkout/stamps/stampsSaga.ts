/*
 * Looks for a campaign when `checkStamps` is dispatched and reports the result to the reducer.
 * Store, delivery option and basket are read from the state at that moment, so the action needs no
 * payload. A newer check cancels one that is still running.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { whichDelivery } from '@/core/models/delivery';
import { Stamps } from '@/core/models/Stamps';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';

import { ACTION_CHECK_STAMPS, checkStampsFailed, checkStampsSuccess } from './actions';
import { StampsService } from './StampsService';

const service = new StampsService();
/**
 * The space belongs to the separator: 'A| B|C' gives the lines 'A' and 'B|C'.
 */
const BETWEEN_LINES = '| ';

function* findCampaign() {
  const currentStore = yield* select(selectCurrentStore);
  const servedBy = whichDelivery(currentStore, yield* select(selectDeliveryOption));
  const cart = yield* select(selectBasketGroup);
  const { content } = yield* call([service, service.checkStamps], {
    storeId: servedBy?.storeId,
    basket_total: cart?.totalPricePromotion,
  });
  // Only the first campaign counts. An empty list leaves it undefined, which the next condition
  // treats like a campaign without text.
  const [campaign] = content;
  // Only an option closes the campaign: without any it would block the payment.
  if (!campaign?.text || !campaign.options?.length) {
    yield* put(checkStampsFailed());
    return;
  }
  yield* put(checkStampsSuccess(new Stamps({ ...campaign, texts: campaign.text.split(BETWEEN_LINES) })));
}

export function* stampsSaga() {
  yield* takeLatest(ACTION_CHECK_STAMPS, guarded(findCampaign, checkStampsFailed));
}
