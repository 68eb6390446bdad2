/*
 * Announces the photo of the back of the document and opens its camera. It only fills in
 * WarningPage and wraps it in the shared frame.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToDocumentBackCapture } from '@/core/navigation/loginStack';

import { reviewFrame } from '../components/ReviewPage';
import { WarningPage } from '../components/WarningPage';

/**
 * The arrow function keeps whatever the button passes to onPress out of the push call.
 */
const DocumentBackWarning = () => (
  <WarningPage
    title="identification-review:back-warning-screen:info-title-text"
    texts={['identification-review:back-warning-screen:info-text']}
    icon="identity-back"
    iconLabel="identification-review:warning-back-screen:icon-accessibility-text"
    button="identification-review:back-warning-screen:button-text"
    onPress={() => pushToDocumentBackCapture()}
    testID="send-document-verse-step:take-picture"
  />
);

export const DocumentBackWarningScreen = withBaseScreen(
  DocumentBackWarning,
  reviewFrame('identification-review:warning-screen:screen-title'),
);
