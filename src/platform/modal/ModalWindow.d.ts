import type { ReactElement, ReactNode } from 'react';

export interface ModalWindowProps {
  children: ReactNode;
  /** The back button, and Escape on the web. */
  onRequestClose: (() => void) | undefined;
  /** Accessibility label. */
  label?: string | undefined;
  /** Also shows above another overlay that is already open. */
  isAboveAll?: boolean | undefined;
}

/** The system's own see-through window over the whole screen. */
export function ModalWindow(props: ModalWindowProps): ReactElement;
