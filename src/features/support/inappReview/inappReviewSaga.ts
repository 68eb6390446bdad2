/*
 * Decides on each counted start whether to show the review question, and handles a "yes". Until a
 * date is saved, starts are counted in storage; from then on only the days since that date matter.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { guarded } from '@/core/saga';
import { StorageService } from '@/core/storage/StorageService';
import { dayjs } from '@/utils/dayjs';

import { UPDATE_LAST_DATE_REVIEW_INFO, UPDATE_REVIEW_INFO, updateModalVisibility } from './actions';
import { configs, isFeatureActive } from './configs';
import { InappReviewService } from './InappReviewService';

const { INAPP_REVIEW_LAST_DATE, INAPP_REVIEW_SECTIONS } = ZOVStorageEnum;

const saveReviewDate = () => StorageService.setObject(INAPP_REVIEW_LAST_DATE, new Date().toISOString());

/**
 * Counts a start and returns whether to ask now: customers who have already said yes after some days, all others after
 * some starts.
 */
async function countStart() {
  const { numberOfSections, daysAfterLastReview = 0 } = configs();
  const lastDate = await StorageService.getObject<string>(INAPP_REVIEW_LAST_DATE);
  if (lastDate) {
    // Strictly later, by calendar day. With 30 days and a date of 1 March, 31 March gives false
    // and 1 April gives true.
    const isTime = dayjs().subtract(daysAfterLastReview, 'day').isAfter(lastDate, 'day');
    // Asking renews the date, so the next question waits the full time whatever the answer.
    if (isTime) await saveReviewDate();
    return isTime;
  }
  const starts = ((await StorageService.getObject<number>(INAPP_REVIEW_SECTIONS)) ?? 0) + 1;
  // Without a configured number it doesn't ask, but starts are still counted.
  const isTime = numberOfSections !== undefined && starts >= numberOfSections;
  await StorageService.setObject(INAPP_REVIEW_SECTIONS, isTime ? 0 : starts);
  return isTime;
}

function* handleReviewInfo() {
  if (isFeatureActive() && (yield* call(countStart))) yield* put(updateModalVisibility(true));
}

function* handleLike() {
  yield* put(updateModalVisibility(false));
  yield* call(saveReviewDate);
  // Not awaited: the dialog's outcome changes nothing here.
  InappReviewService.triggerUI();
}

export function* inappReviewSaga() {
  yield* takeLatest(UPDATE_REVIEW_INFO, guarded(handleReviewInfo));
  yield* takeLatest(UPDATE_LAST_DATE_REVIEW_INFO, guarded(handleLike));
}
