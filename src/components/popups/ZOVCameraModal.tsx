/*
 * Opens a window with a camera component that slides in, as long as `visible` is set and the
 * screen has focus. Otherwise it renders null, which unmounts the camera instead of just hiding
 * it.
 */
import type { ComponentType, ReactNode } from 'react';

import { getText } from '@/core/getText';
import { ModalWindow } from '@/platform/modal/ModalWindow';
import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { ZOVSafeAreaView } from '../layout/ZOVSafeAreaView';
import { ZOVBarCodeReader, type ZOVBarCodeReaderProps } from '../media/ZOVBarCodeReader';
import { ZOVCamera } from '../media/ZOVCamera';
import { ZOVQrCodeReader } from '../media/ZOVQrCodeReader';

/** Props unknown to the modal are passed to the camera. */
export interface ZOVCameraModalProps extends Partial<ZOVBarCodeReaderProps> {
  visible: boolean;
  onBackButtonPress: () => void;
  /** One of `ZOVCameraModal.cameraComponent`. */
  CameraComponent?: ComponentType<ZOVBarCodeReaderProps> | undefined;
  /** Rendered on top of the camera, for example an alert. */
  children?: ReactNode;
}

/** Full-screen camera. Disappears while its screen is covered, like `ZOVModal`. */
export function ZOVCameraModal({
  visible,
  onBackButtonPress,
  CameraComponent = ZOVCamera,
  children,
  ...camera
}: ZOVCameraModalProps) {
  // Called before the early return, since hooks must run on every render.
  const isScreenFocused = useIsScreenFocused();
  if (!visible || !isScreenFocused) return null;
  // `children` stand outside `Motion`, so they don't slide along, and after it, so they lie on
  // top. The cast is needed because the camera's props are optional here; callers must pass those
  // that the chosen component requires.
  return (
    <ModalWindow onRequestClose={onBackButtonPress} label={getText(camera.text)}>
      <Motion play="slideInUp" style={styles.fill}>
        <ZOVSafeAreaView forceInset={{ bottom: 'never' }} style={styles.screen}>
          <CameraComponent {...(camera as ZOVBarCodeReaderProps)} />
        </ZOVSafeAreaView>
      </Motion>
      {children}
    </ModalWindow>
  );
}

// Lets callers choose a reader through the modal alone, as in
// `CameraComponent={ZOVCameraModal.cameraComponent.qrCode}`.
ZOVCameraModal.cameraComponent = { qrCode: ZOVQrCodeReader, barCode: ZOVBarCodeReader, camera: ZOVCamera };

const styles = createStyles({ fill: { flex: 1 }, screen: { backgroundColor: '$black' } });
