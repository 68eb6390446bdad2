import type { ReactElement, ReactNode } from 'react';

export interface ModalWindowProps {
  children: ReactNode;
  /** Called by the back button, and by Escape in a browser. */
  onRequestClose: (() => void) | undefined;
  label?: string | undefined;
  /** Whether it also appears above an overlay that is already open. */
  isAboveAll?: boolean | undefined;
}

/** A transparent system window over the whole screen. */
export function ModalWindow(props: ModalWindowProps): ReactElement;
