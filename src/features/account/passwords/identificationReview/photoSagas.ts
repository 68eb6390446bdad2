/*
 * Keeps the three photos of the review in storage, not in the store: the handlers save one each,
 * removePhotos deletes them together and readPhotos collects them for sending. Each photo has a
 * fixed key, so a retaken one takes the place of the older one.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';

import {
  type addBackPhoto,
  type addFrontPhoto,
  addPhotoFailed,
  type addSelfie,
  removePhotosFromStorageSuccess,
} from './actions';

const { FRONT_PHOTO, BACK_PHOTO, SELFIE } = ZOVStorageEnum;

/** Saves a photo. The storage removes the older one first, so it never replaces one that could not be saved. */
function* savePhoto(key: string, base64: string, onSaved?: (isSaved: boolean) => void) {
  try {
    yield* call(() => StorageService.setString(key, base64));
    onSaved?.(true);
  } catch (error) {
    ToastrService.show('base-capture-screen:photo-failed');
    yield* put(addPhotoFailed());
    onSaved?.(false);
    // Thrown again after the customer and the waiting screen were told, so that the guarded
    // wrapper still gets the error.
    throw error;
  }
}

export function* handleAddFrontPhoto({ payload }: ReturnType<typeof addFrontPhoto>) {
  yield* savePhoto(FRONT_PHOTO, payload.frontPhotoBase64, payload.onSaved);
}
export function* handleAddBackPhoto({ payload }: ReturnType<typeof addBackPhoto>) {
  yield* savePhoto(BACK_PHOTO, payload.backPhotoBase64, payload.onSaved);
}
export function* handleAddSelfie({ payload }: ReturnType<typeof addSelfie>) {
  yield* savePhoto(SELFIE, payload.selfieBase64, payload.onSaved);
}

/**
 * Deletes one key after the other and reports success only after the last one. Keys without a
 * photo don't need a check here.
 */
export function* removePhotos() {
  for (const key of [FRONT_PHOTO, BACK_PHOTO, SELFIE]) yield* call(() => StorageService.remove(key));
  yield* put(removePhotosFromStorageSuccess());
}

/**
 * Reads the photos in parallel. Promise.all keeps the order of the keys, which the destructuring
 * relies on.
 */
export async function readPhotos() {
  const [photoDocumentFront, photoDocumentBack, photoDocumentSelfie] = await Promise.all(
    [FRONT_PHOTO, BACK_PHOTO, SELFIE].map((key) => StorageService.getString(key)),
  );
  // A missing or empty photo is sent as null, so this doesn't fail when a step was left out.
  return {
    photoDocumentFront: photoDocumentFront || null,
    photoDocumentBack: photoDocumentBack || null,
    photoDocumentSelfie: photoDocumentSelfie || null,
  };
}
