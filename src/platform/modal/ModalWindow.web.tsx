import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { Modal, type View } from 'react-native';

import { useBackButton } from '../backButton/useBackButton';
import { animateExit } from './animateExit';
import type { ModalWindowProps } from './ModalWindow';

/** Open windows, the topmost one last. */
const open: { close?: (() => void) | undefined }[] = [];

/**
 * Closes the topmost window on Escape as soon as it is visible: react-native-web adds its own listener later, much
 * later on a busy phone.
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
 * Traps the focus and restores it on closing. The window itself is focused first, so that no button starts with a focus
 * ring; afterwards only its content can be focused. The window opened last is on top.
 */
export function ModalWindow({ children, onRequestClose, label }: ModalWindowProps) {
  const [isNew, setNew] = useState(true);
  const dialog = useRef<ComponentRef<typeof View>>(null);
  useBackButton(onRequestClose);
  useEscape(onRequestClose);
  useLayoutEffect(() => {
    const layer = (dialog.current as unknown as HTMLElement | null)?.closest<HTMLElement>('body > *');
    return () => {
      if (layer) animateExit(layer);
    };
  }, []);

  return (
    <Modal
      ref={dialog}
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
