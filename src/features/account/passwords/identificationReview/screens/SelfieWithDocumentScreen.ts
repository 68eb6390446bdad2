import { pushToSelfieWithDocumentPreview } from '@/core/navigation/loginStack';

import { addSelfie } from '../actions';
import { captureScreen } from '../components/captureScreen';

export const SelfieWithDocumentScreen = captureScreen({
  label: 'selfie-with-document-screen:camera-label',
  add: addSelfie,
  pushToPreview: pushToSelfieWithDocumentPreview,
  isSelfieWithDocument: true,
});
