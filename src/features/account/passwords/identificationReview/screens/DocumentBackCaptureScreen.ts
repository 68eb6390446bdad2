/*
 * Sets up the camera for the back of the document, which goes on to its preview once saved.
 */
import { pushToDocumentBackPreview } from '@/core/navigation/loginStack';

import { addBackPhoto } from '../actions';
import { captureScreen } from '../components/captureScreen';

export const DocumentBackCaptureScreen = captureScreen({
  label: 'document-back-capture-screen:camera-label',
  add: addBackPhoto,
  pushToPreview: pushToDocumentBackPreview,
});
