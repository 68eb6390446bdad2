import { Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { ModalWindowProps } from './ModalWindow';

export function ModalWindow({ children, onRequestClose, isAboveAll }: ModalWindowProps) {
  // iOS shows no second Modal of a screen while another one is open.
  if (isAboveAll && Platform.OS === 'ios') {
    return <FullWindowOverlay unstable_accessibilityContainerViewIsModal>{children}</FullWindowOverlay>;
  }
  return (
    <Modal
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      {children}
    </Modal>
  );
}
