import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCamera } from '@/components/media/ZOVCamera';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ToastrService } from '@/core/app/ToastrService';
import { goToSettings, PERMISSION_STATUS } from '@/core/device/permissions';
import type { TextKey } from '@/core/getText';
import { reportHandled } from '@/core/http/reportHandled';
import type { CameraShutter, CameraSide } from '@/platform/camera/camera';
import { createStyles } from '@/theme/createStyles';

import { CameraPermissionAlert } from './CameraPermissionAlert';
import { CaptureFrame } from './CaptureFrame';
import { ShutterRow } from './ShutterRow';
import { useCameraPermission } from './useCameraPermission';

/** Readable for a document, and small enough for slow connections. */
const QUALITY = 0.2;

interface Props {
  readonly goBack: () => void;
  /** Instruction above the frame. */
  readonly cameraLabel?: TextKey;
  /** Resolves to false when the photo can't be used, so that the camera resumes. */
  readonly onTakePicture: (picture: { readonly base64: string }) => Promise<boolean>;
  readonly isSelfieWithDocument?: boolean;
}

/** Camera screen for one photo. */
export function BaseCaptureScreen({ goBack, cameraLabel, onTakePicture, isSelfieWithDocument = false }: Props) {
  const { top } = useSafeAreaInsets();
  const permission = useCameraPermission();
  const [isAlertClosed, setAlertClosed] = useState(false);
  const [side, setSide] = useState<CameraSide>('back');
  const [isCapturing, setCapturing] = useState(false);
  const shutter = useRef<CameraShutter>(null);

  const capture = async () => {
    if (!shutter.current) return;
    setCapturing(true);
    try {
      const base64 = await shutter.current.take(QUALITY);
      if (!(await onTakePicture({ base64 }))) shutter.current?.resume();
    } catch (error) {
      reportHandled(error, 'photo of a document');
      ToastrService.show('base-capture-screen:photo-failed');
      shutter.current?.resume();
    } finally {
      setCapturing(false);
    }
  };
  const leave = () => {
    setAlertClosed(true);
    goBack();
  };
  const isBlocked = permission === PERMISSION_STATUS.BLOCKED;

  return (
    <View style={styles.screen}>
      {permission && !isBlocked && (
        <ZOVCamera type={side} shutter={shutter}>
          <CaptureFrame label={cameraLabel} isTall={isSelfieWithDocument} />
          <ShutterRow
            isCapturing={isCapturing}
            onCapture={() => void capture()}
            onSwitch={() => setSide(side === 'back' ? 'front' : 'back')}
          />
        </ZOVCamera>
      )}
      <ZOVTouchable onPress={goBack} accessibilityLabel="accessibility:back-button" style={[styles.back, { top }]}>
        <ZOVIcon name="chevron-left" size={30} style={styles.icon} />
      </ZOVTouchable>
      <CameraPermissionAlert
        isVisible={isBlocked && !isAlertClosed}
        onConfirm={() => {
          void goToSettings();
          leave();
        }}
        onCancel={leave}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$black' },
  back: { position: 'absolute', left: 0, width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$tertiaryFontColor' },
});
