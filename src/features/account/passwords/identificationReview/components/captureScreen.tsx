/*
 * Builds a camera screen for one photo from its label, its save action and its next step. A
 * picture goes to the store as an action, and the screen moves on only when the saga reports that
 * it was saved. Call it at module level: each call makes a new component type, which would remount
 * if it were created while rendering.
 */
import { type ScreenFrame, type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVPageTypeEnum } from '@/core/enums/ZOVPageTypeEnum';
import type { TextKey } from '@/core/getText';
import { pushToAllPhotosReview, type PhotoParams } from '@/core/navigation/loginStack';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/state';

import type { addBackPhoto, addFrontPhoto, addSelfie } from '../actions';
import { BaseCaptureScreen } from './BaseCaptureScreen';

interface Step {
  readonly label: TextKey;
  readonly add: typeof addFrontPhoto | typeof addBackPhoto | typeof addSelfie;
  readonly pushToPreview: () => void;
  readonly isSelfieWithDocument?: boolean;
}

/**
 * The layout adds no insets and the status bar is translucent, so the black screen reaches the
 * edges. Controls must keep clear of the insets themselves, as ShutterRow does.
 */
const frame: ScreenFrame = {
  reportsOpening: { pageType: ZOVPageTypeEnum.auth },
  topBar: { visible: false },
  layout: {
    backgroundColor: 'black',
    forceSafeAreaViewInset: { top: 'never', bottom: 'never' },
    statusBar: { color: 'transparent', barStyle: 'light-content', translucent: true },
  },
};

/** Creates the screen that takes one of the photos. */
export function captureScreen({ label, add, pushToPreview, isSelfieWithDocument }: Step) {
  function CaptureScreen({ route }: ScreenProps<PhotoParams>) {
    const dispatch = useAppDispatch();
    // Params can be absent. When a photo is retaken from the overview of all photos, both saving
    // and going back lead there instead of to the preview.
    const isFromReview = !!route.params?.fromReview;

    // The saga answers through the callback in the action, with true or false, and this turns the
    // answer into a promise. After false the camera stays open for another try.
    const savePhoto = async (base64: string) => {
      const isSaved = await new Promise<boolean>((resolve) => dispatch(add(base64, resolve)));
      if (isSaved) (isFromReview ? pushToAllPhotosReview : pushToPreview)();
      return isSaved;
    };
    return (
      <BaseCaptureScreen
        cameraLabel={label}
        isSelfieWithDocument={isSelfieWithDocument}
        onTakePicture={({ base64 }) => savePhoto(base64)}
        goBack={isFromReview ? pushToAllPhotosReview : goBack}
      />
    );
  }
  return withBaseScreen(CaptureScreen, frame);
}
