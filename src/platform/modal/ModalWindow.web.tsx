import { useState } from 'react';
import { Modal } from 'react-native';

import { useBackButton } from '../backButton/useBackButton';
import type { ModalWindowProps } from './ModalWindow';

/**
 * Keeps the focus inside and gives it back. The window itself has it first, so that no button looks chosen; from then
 * on only its content can have it. The window opened last is on top.
 */
export function ModalWindow({ children, onRequestClose, label }: ModalWindowProps) {
  const [isNew, setNew] = useState(true);
  useBackButton(onRequestClose);

  return (
    <Modal
      transparent
      animationType="none"
      onRequestClose={onRequestClose}
      aria-label={label}
      tabIndex={isNew ? -1 : undefined}
      onBlur={() => setNew(false)}
    >
      {children}
    </Modal>
  );
}
