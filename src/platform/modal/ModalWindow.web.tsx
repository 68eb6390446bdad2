import { useState } from 'react';
import { Modal } from 'react-native';

import { useBackButton } from '../backButton/useBackButton';
import type { ModalWindowProps } from './ModalWindow';

/**
 * Traps the focus and restores it on closing. The window itself gets it first, so that no button has a focus ring; after
 * that only its content can have it. The window opened last is on top.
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
