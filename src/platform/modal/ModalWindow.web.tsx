import { useLayoutEffect, useRef, useState } from 'react';
import { Modal } from 'react-native';

import { useBackButton } from '../backButton/useBackButton';
import type { ModalWindowProps } from './ModalWindow';

/** The last one is on top. */
const open: { close?: (() => void) | undefined }[] = [];

/**
 * Escape closes the window on top, from the moment that it can be seen: react-native-web's own listener follows later,
 * on a busy phone much later.
 */
function useEscape(close: (() => void) | undefined) {
  const entry = useRef<(typeof open)[number]>({});
  useLayoutEffect(() => {
    entry.current.close = close;
  });
  useLayoutEffect(() => {
    const own = entry.current;
    const listen = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && open.at(-1) === own) own.close?.();
    };
    open.push(own);
    document.addEventListener('keyup', listen);
    return () => {
      open.splice(open.indexOf(own), 1);
      document.removeEventListener('keyup', listen);
    };
  }, []);
}

/**
 * Traps the focus and restores it on closing. The window itself gets it first, so that no button has a focus ring; after
 * that only its content can have it. The window opened last is on top.
 */
export function ModalWindow({ children, onRequestClose, label }: ModalWindowProps) {
  const [isNew, setNew] = useState(true);
  useBackButton(onRequestClose);
  useEscape(onRequestClose);

  return (
    <Modal
      transparent
      animationType="none"
      aria-label={label}
      tabIndex={isNew ? -1 : undefined}
      onBlur={() => setNew(false)}
    >
      {children}
    </Modal>
  );
}
