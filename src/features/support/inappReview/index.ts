/*
 * Bundles the review question's reducer and saga into one hub object.
 */
import { type Hub, runAll } from '@/core/hub';

import { InappReviewReducer } from './InappReviewReducer';
import { inappReviewSaga } from './inappReviewSaga';

export const inappReview: Hub = {
  reducers: { inappReview: InappReviewReducer },
  runSagas: runAll(() => [inappReviewSaga]),
};
