import { Modal } from 'react-native';

import type { ModalWindowProps } from './ModalWindow';

/** Keeps the focus inside and gives it back. The window opened last is on top. */
export const ModalWindow = ({ children, onRequestClose, label }: ModalWindowProps) => (
  <Modal transparent animationType="none" onRequestClose={onRequestClose} aria-label={label}>
    {children}
  </Modal>
);
