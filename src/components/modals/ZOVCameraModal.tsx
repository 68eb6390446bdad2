import type { ComponentType, ReactNode } from 'react';
import { Modal } from 'react-native';

import { getText } from '@/core/getText';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import { ZOVBarCodeReader, type ZOVBarCodeReaderProps } from '../camera/ZOVBarCodeReader';
import { ZOVCamera } from '../camera/ZOVCamera';
import { ZOVQrCodeReader } from '../camera/ZOVQrCodeReader';
import { ZOVSafeAreaView } from '../layout/ZOVSafeAreaView';

/** What is no option of the modal is one of its camera. */
export interface ZOVCameraModalProps extends Partial<ZOVBarCodeReaderProps> {
  visible: boolean;
  onBackButtonPress: () => void;
  /** One of `ZOVCameraModal.cameraComponent`. */
  CameraComponent?: ComponentType<ZOVBarCodeReaderProps> | undefined;
  /** Drawn over the camera, such as an alert. */
  children?: ReactNode;
}

/** One of the kit's cameras over the whole screen. */
export function ZOVCameraModal({
  visible,
  onBackButtonPress,
  CameraComponent = ZOVCamera,
  children,
  ...camera
}: ZOVCameraModalProps) {
  return (
    <Modal
      visible={visible}
      animationType={prefersReducedMotion() ? 'none' : 'slide'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBackButtonPress}
      aria-label={getText(camera.text)}
    >
      <ZOVSafeAreaView forceInset={{ bottom: 'never' }} style={styles.screen}>
        <CameraComponent {...(camera as ZOVBarCodeReaderProps)} />
      </ZOVSafeAreaView>
      {children}
    </Modal>
  );
}

ZOVCameraModal.cameraComponent = { qrCode: ZOVQrCodeReader, barCode: ZOVBarCodeReader, camera: ZOVCamera };

const styles = sheet({ screen: { backgroundColor: '$black' } });
