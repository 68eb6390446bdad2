/*
 * Connects the actions of the review to their handlers, each wrapped in guarded. Photos and
 * validation use takeLatest, where a newer action cancels the handler still running for the older
 * one.
 */
import { takeLatest, takeLeading } from 'typed-redux-saga';

import { START_APP } from '@/core/app/actions';
import { guarded } from '@/core/saga';

import { ACTION_FETCH_LOGGED_USER_SUCCESS } from '../../customer/actions';
import {
  ACTION_ADD_BACK_PHOTO,
  ACTION_ADD_FRONT_PHOTO,
  ACTION_ADD_SELFIE,
  ACTION_REMOVE_PHOTOS_FROM_STORAGE,
  ACTION_SEND_PHOTOS_TO_SAP,
  ACTION_VALIDATE_USER_DATA,
  removePhotosFromStorageFailed,
} from './actions';
import { handleAddBackPhoto, handleAddFrontPhoto, handleAddSelfie, removePhotos } from './photoSagas';
import { handleSendPhotosToSap, handleValidateUserData } from './reviewSagas';

/** A restart or a sign-in ends the review. */
const PHOTOS_END_WITH = [ACTION_REMOVE_PHOTOS_FROM_STORAGE, START_APP, ACTION_FETCH_LOGGED_USER_SUCCESS];

/**
 * The helpers fork their watchers, so the lines don't wait for each other, and cancelling this
 * saga stops them all.
 */
export function* forgotPasswordIdentificationReviewSaga() {
  yield* takeLatest(ACTION_ADD_FRONT_PHOTO, guarded(handleAddFrontPhoto));
  yield* takeLatest(ACTION_ADD_BACK_PHOTO, guarded(handleAddBackPhoto));
  yield* takeLatest(ACTION_ADD_SELFIE, guarded(handleAddSelfie));
  yield* takeLatest(PHOTOS_END_WITH, guarded(removePhotos, removePhotosFromStorageFailed));
  yield* takeLatest(ACTION_VALIDATE_USER_DATA, guarded(handleValidateUserData));
  // Presses during a running request are ignored, so two quick ones send the photos once.
  yield* takeLeading(ACTION_SEND_PHOTOS_TO_SAP, guarded(handleSendPhotosToSap));
}
