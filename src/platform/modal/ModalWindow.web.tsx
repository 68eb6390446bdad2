import { useEffect, useRef } from 'react';
import { Modal } from 'react-native';

import { followBackButton } from '../backButton/backButton';
import type { ModalWindowProps } from './ModalWindow';

/** Keeps the focus inside and gives it back. The window opened last is on top, and the back button is its own. */
export function ModalWindow({ children, onRequestClose, label }: ModalWindowProps) {
  const close = useRef(onRequestClose);
  useEffect(() => {
    close.current = onRequestClose;
  });
  useEffect(
    () =>
      followBackButton(() => {
        close.current?.();
        return true;
      }),
    [],
  );

  return (
    <Modal transparent animationType="none" onRequestClose={onRequestClose} aria-label={label}>
      {children}
    </Modal>
  );
}
