/*
 * Makes field content pressable, to open an alert with the reason why it can't be edited.
 */
import { type ReactNode, useState } from 'react';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVAlert } from '../popups/ZOVAlert';

interface ReadOnlyFieldProps {
  label: string;
  /** Explains why the field is read-only. */
  message: string | undefined;
  children: ReactNode;
}

export function ReadOnlyField({ label, message, children }: ReadOnlyFieldProps) {
  const [isExplained, setExplained] = useState(false);
  // Serves both the press on the field, which opens the alert, and the confirm button, which
  // closes it again.
  const toggle = () => setExplained(!isExplained);
  return (
    <>
      <ZOVTouchable onPress={toggle} accessibilityLabel={label}>
        {children}
      </ZOVTouchable>
      <ZOVAlert
        v4
        isVisible={isExplained}
        text={message}
        onConfirm={toggle}
        onConfirmText="tax-coupon:card:unavaible:confirm"
      />
    </>
  );
}
