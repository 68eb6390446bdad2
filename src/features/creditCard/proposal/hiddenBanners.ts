/*
 * Remembers per customer that the banners are hidden. One saga writes the flag to expiring storage
 * and the store, the other restores it from storage into the store.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { select } from '@/core/state';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { selectUser } from '@/features/account/customer/selectors';

import { updateHideBanners } from './actions';

/**
 * 45 days, or 3,888,000 seconds.
 */
const HIDDEN_SECONDS = 45 * 24 * 60 * 60;

/** Returns the storage key of "banners hidden". It contains the customer's id, so it can survive a sign-out. */
function* selectBannersKey() {
  const user = yield* select(selectUser);
  return `${ZOVStorageEnum.NUR_HIDE_BANNERS}_${user?.id ?? ''}`;
}

/**
 * The write isn't awaited and its failure is ignored, so the banners disappear at once even if
 * nothing was saved.
 */
export function* handleSetHideBanners() {
  const key = yield* selectBannersKey();
  void StorageExpireService.setItem(key, true, HIDDEN_SECONDS).catch(() => {});
  yield* put(updateHideBanners(true));
}

/**
 * A missing entry becomes false, which shows the banners.
 */
export function* handleFetchHideBanners() {
  const key = yield* selectBannersKey();
  const isHidden = yield* call(() => StorageExpireService.getItem<boolean>(key));
  yield* put(updateHideBanners(!!isHidden));
}
