import type { ReactElement, ReactNode } from 'react';

export interface ModalWindowProps {
  children: ReactNode;
  /** The back button, and Escape on the web. */
  onRequestClose: (() => void) | undefined;
  /** Accessibility label. */
  label?: string | undefined;
  /** Shows also where the window of another overlay is open, whoever opened it. */
  isAboveAll?: boolean | undefined;
}

/** The system's own see-through window over the whole screen. */
export function ModalWindow(props: ModalWindowProps): ReactElement;
