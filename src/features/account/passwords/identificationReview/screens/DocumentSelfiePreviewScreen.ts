/*
 * Shows the stored selfie for confirmation and leads to the overview of all photos; as the last
 * preview, it can show that sending is in progress.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { pushToAllPhotosReview } from '@/core/navigation/loginStack';

import { previewScreen } from '../components/previewScreen';

export const DocumentSelfiePreviewScreen = previewScreen({
  question: 'identification-review:preview-screen:selfie:text',
  photo: ZOVStorageEnum.SELFIE,
  next: pushToAllPhotosReview,
  isSelfieWithDocument: true,
  testID: 'preview-selfie-step:button:continue',
});
