/*
 * Shows a yes-or-no alert with fixed button texts; the parent supplies the title and text, decides
 * when it is visible and handles both answers.
 */
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import type { TextKey } from '@/core/getText';

interface Props {
  readonly title: TextKey;
  readonly text: TextKey;
  readonly isVisible: boolean;
  readonly onYes: () => void;
  readonly onNo: () => void;
}

/** Asks for confirmation before the appointment changes. */
export const Question = ({ onYes, onNo, ...texts }: Props) => (
  <ZOVAlert
    {...texts}
    v4
    onConfirm={onYes}
    onCancel={onNo}
    onConfirmText="express-cashier:alert-confirm-button"
    onCancelText="express-cashier:alert-cancel-button"
  />
);
