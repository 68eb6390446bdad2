/*
 * Shows the stored back of the document for confirmation and then leads to the instructions for
 * the selfie, the last of the three photos.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { pushToSelfieWithDocumentWarning } from '@/core/navigation/loginStack';

import { previewScreen } from '../components/previewScreen';

export const DocumentBackPreviewScreen = previewScreen({
  question: 'identification-review:preview-screen:text',
  photo: ZOVStorageEnum.BACK_PHOTO,
  photoLabel: 'identification-review:preview-back-screen:accessibility-text',
  next: pushToSelfieWithDocumentWarning,
  testID: 'preview-verse-step:button:continue',
});
