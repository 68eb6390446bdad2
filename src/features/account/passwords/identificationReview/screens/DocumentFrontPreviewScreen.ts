/*
 * Shows the stored front of the document for confirmation and then leads to the instructions for
 * photographing the back.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { pushToDocumentBackWarning } from '@/core/navigation/loginStack';

import { previewScreen } from '../components/previewScreen';

export const DocumentFrontPreviewScreen = previewScreen({
  question: 'identification-review:preview-screen:text',
  photo: ZOVStorageEnum.FRONT_PHOTO,
  photoLabel: 'identification-review:preview-front-screen:accessibility-text',
  next: pushToDocumentBackWarning,
  testID: 'preview-front-step:button:continue',
});
