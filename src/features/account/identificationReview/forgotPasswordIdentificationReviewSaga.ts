/*
 * Deletes the three identity photos from the device's storage on request, then reports success. A
 * new request cancels a running one and starts again from the first photo.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { guarded } from '@/core/saga';
import { StorageService } from '@/core/storage/StorageService';

import {
  ACTION_REMOVE_PHOTOS_FROM_STORAGE,
  removePhotosFromStorageFailed,
  removePhotosFromStorageSuccess,
} from './actions';

const { FRONT_PHOTO, BACK_PHOTO, SELFIE } = ZOVStorageEnum;

function* removePhotos() {
  // Removes one photo after another; an error ends the loop before success is reported.
  for (const key of [FRONT_PHOTO, BACK_PHOTO, SELFIE]) yield* call(() => StorageService.remove(key));
  yield* put(removePhotosFromStorageSuccess());
}

export function* forgotPasswordIdentificationReviewSaga() {
  yield* takeLatest(ACTION_REMOVE_PHOTOS_FROM_STORAGE, guarded(removePhotos, removePhotosFromStorageFailed));
}
