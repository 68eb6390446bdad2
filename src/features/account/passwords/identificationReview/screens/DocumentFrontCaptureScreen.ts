/*
 * Sets up the camera for the front of the document, the first photo, which goes on to its preview.
 */
import { pushToDocumentFrontPreview } from '@/core/navigation/loginStack';

import { addFrontPhoto } from '../actions';
import { captureScreen } from '../components/captureScreen';

export const DocumentFrontCaptureScreen = captureScreen({
  label: 'document-front-capture-screen:camera-label',
  add: addFrontPhoto,
  pushToPreview: pushToDocumentFrontPreview,
});
