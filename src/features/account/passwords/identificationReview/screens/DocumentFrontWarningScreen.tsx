/*
 * Opens the photo part of the review: it announces the front of the document, offers a hint with
 * more information in a modal, and leads to the camera. It also owns the lifetime of the photos,
 * since leaving it dispatches their removal.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToDocumentFrontCapture } from '@/core/navigation/loginStack';
import { useAppDispatch } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { removePhotosFromStorage } from '../actions';
import { ModalInfo } from '../components/ModalInfo';
import { reviewFrame } from '../components/ReviewPage';
import { WarningPage } from '../components/WarningPage';

/** First step of the photos. It stays mounted below the others, so unmounting it ends the review. */
function DocumentFrontWarning() {
  const dispatch = useAppDispatch();
  // Local state is enough, as the modal is opened and closed only from this page.
  const [isModalOpen, setModalOpen] = useState(false);

  // The effect does nothing on mount and returns only a cleanup, which runs when the customer goes
  // back past this step. It must not depend on values that change while the page is mounted: the
  // cleanup would then run on each change and delete photos in the middle of the review.
  useEffect(() => () => void dispatch(removePhotosFromStorage()), [dispatch]);

  return (
    <WarningPage
      title="identification-review:front-warning-screen:info-title-text"
      texts={['identification-tutorial-step:upper-text', 'identification-review:front-warning-screen:reminder-text']}
      icon="identity-photo"
      iconLabel="identification-review:warning-front-screen:icon-accessibility-text"
      button="identification-review:front-warning-screen:button-text"
      onPress={() => pushToDocumentFrontCapture()}
      testID="send-document-front-step:button:take-picture"
    >
      <View style={styles.hint}>
        <ZOVText v4 textKey="identification-tutorial-step:bottom-text" style={styles.text} />
        <ZOVTouchable
          onPress={() => setModalOpen(true)}
          accessibilityLabel="forgot-password-identification-review:accessibility:info-button"
          style={styles.button}
        >
          <ZOVIcon name="info" size={19} style={styles.icon} />
        </ZOVTouchable>
      </View>
      <ModalInfo isVisible={isModalOpen} onPressCloseButton={() => setModalOpen(false)} />
    </WarningPage>
  );
}

export const DocumentFrontWarningScreen = withBaseScreen(
  DocumentFrontWarning,
  reviewFrame('identification-review:warning-screen:screen-title'),
);

/**
 * The text takes the width that the button leaves. The button is 44 by 44 around an icon of 19, so
 * it is easier to hit.
 */
const styles = createStyles({
  hint: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryColorV2Colors' },
});
