import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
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
function* keep(key: string, base64: string, onKept?: (isKept: boolean) => void) {
  try {
    yield* call(() => StorageService.setString(key, base64));
    onKept?.(true);
  } catch (error) {
    ToastrService.show('base-capture-screen:photo-failed');
    yield* put(addPhotoFailed());
    onKept?.(false);
    throw error;
  }
}

export function* handleAddFrontPhoto({ payload }: ReturnType<typeof addFrontPhoto>) {
  yield* keep(FRONT_PHOTO, payload.frontPhotoBase64, payload.onKept);
}
export function* handleAddBackPhoto({ payload }: ReturnType<typeof addBackPhoto>) {
  yield* keep(BACK_PHOTO, payload.backPhotoBase64, payload.onKept);
}
export function* handleAddSelfie({ payload }: ReturnType<typeof addSelfie>) {
  yield* keep(SELFIE, payload.selfieBase64, payload.onKept);
}

export function* removePhotos() {
  for (const key of [FRONT_PHOTO, BACK_PHOTO, SELFIE]) yield* call(() => StorageService.remove(key));
  yield* put(removePhotosFromStorageSuccess());
}

export async function readPhotos() {
  const [photoDocumentFront, photoDocumentBack, photoDocumentSelfie] = await Promise.all(
    [FRONT_PHOTO, BACK_PHOTO, SELFIE].map((key) => StorageService.getString(key)),
  );
  return {
    photoDocumentFront: photoDocumentFront || null,
    photoDocumentBack: photoDocumentBack || null,
    photoDocumentSelfie: photoDocumentSelfie || null,
  };
}
