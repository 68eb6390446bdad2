/*
 * Builds the screen that shows a stored photo and asks the customer to confirm it. The photo is
 * not passed along by the camera: it is read from storage by its key. Like captureScreen, it has
 * to be called once at module level, not while rendering.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import type { TextKey } from '@/core/getText';
import { useAppSelector } from '@/core/state';

import { selectIsSendingPhotos } from '../selectors';
import { BasePreviewPhotoScreen } from './BasePreviewPhotoScreen';
import { reviewFrame } from './ReviewPage';
import { usePhoto } from './usePhoto';

interface Step {
  readonly question: TextKey;
  readonly photo: string;
  /**
   * Left out for the selfie, which then passes no image description.
   */
  readonly photoLabel?: TextKey;
  readonly next: () => void;
  readonly isSelfieWithDocument?: boolean;
  readonly testID: string;
}

/** Creates the screen that shows one of the photos after it was taken. */
export function previewScreen({ question, photo, photoLabel, next, isSelfieWithDocument = false, testID }: Step) {
  function PreviewScreen() {
    // Read again on each focus, so a photo that was retaken on a later screen replaces the older
    // one here.
    const base64 = usePhoto(photo);
    // Photos can only be sent after the last of these screens.
    const isSending = useAppSelector(selectIsSendingPhotos) && isSelfieWithDocument;

    return (
      <BasePreviewPhotoScreen
        titleText={question}
        imageBase64={base64}
        accessibilityImageText={photoLabel}
        nextScreenCallback={next}
        isSelfieWithDocument={isSelfieWithDocument}
        isLoading={isSending}
        testID={testID}
      />
    );
  }
  return withBaseScreen(PreviewScreen, reviewFrame('identification-review:preview-screen-title'));
}
