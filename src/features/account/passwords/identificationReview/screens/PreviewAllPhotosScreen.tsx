import { useState } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import {
  pushToDocumentBackCapture,
  pushToDocumentFrontCapture,
  pushToSelfieWithDocument,
} from '@/core/navigation/loginStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { sendPhotosToSap } from '../actions';
import { Preview } from '../components/Preview';
import { ReviewButton } from '../components/ReviewButton';
import { reviewFrame, ReviewPage } from '../components/ReviewPage';
import { usePhoto } from '../components/usePhoto';
import { selectIsSendingPhotos } from '../selectors';

const { FRONT_PHOTO, BACK_PHOTO, SELFIE } = ZOVStorageEnum;
const fromReview = { fromReview: true };

/** Shows all photos before they are sent. */
function PreviewAllPhotos() {
  const dispatch = useAppDispatch();
  const isSending = useAppSelector(selectIsSendingPhotos);
  const [isFrontConfirmed, setFrontConfirmed] = useState(false);
  const [isBackConfirmed, setBackConfirmed] = useState(false);
  const [isSelfieConfirmed, setSelfieConfirmed] = useState(false);
  const [front, back, selfie] = [usePhoto(FRONT_PHOTO), usePhoto(BACK_PHOTO), usePhoto(SELFIE)];

  return (
    <ReviewPage
      testID="scroll:confirm:photo"
      action={
        <ReviewButton
          text="reset-password-photo-review:preview-all-screen:screen-confirm"
          disabled={!(isFrontConfirmed && isBackConfirmed && isSelfieConfirmed)}
          isLoading={isSending}
          onPress={() => dispatch(sendPhotosToSap())}
          testID="send-document:button-confirm"
        />
      }
    >
      <ZOVText v4 medium textKey="reset-password-photo-review:preview-all-screen:title" style={styles.title} />
      <ZOVText v4 textKey="reset-password-photo-review:preview-all-screen:subtitle" style={styles.text} />
      <Preview
        title="reset-password-photo-review:preview-all-screen:front-document-section"
        check={isFrontConfirmed}
        setCheck={() => setFrontConfirmed(!isFrontConfirmed)}
        imageBase64={front}
        takeNewPhoto={() => pushToDocumentFrontCapture(fromReview)}
      />
      <Preview
        title="reset-password-photo-review:preview-all-screen:back-document-section"
        check={isBackConfirmed}
        setCheck={() => setBackConfirmed(!isBackConfirmed)}
        imageBase64={back}
        takeNewPhoto={() => pushToDocumentBackCapture(fromReview)}
      />
      <Preview
        title="reset-password-photo-review:preview-all-screen:selfie-document-section"
        check={isSelfieConfirmed}
        setCheck={() => setSelfieConfirmed(!isSelfieConfirmed)}
        imageBase64={selfie}
        takeNewPhoto={() => pushToSelfieWithDocument(fromReview)}
      />
    </ReviewPage>
  );
}

export const PreviewAllPhotosScreen = withBaseScreen(
  PreviewAllPhotos,
  reviewFrame('reset-password-photo-review:preview-all-screen:header-title'),
);

const styles = createStyles({
  title: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  text: { marginTop: 8, marginBottom: 20, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
