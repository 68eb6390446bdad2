import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const STAY_MS = 250;

let show = () => {};

/** Must be called when a modal has closed. */
export const notifyModalClosed = () => show();

/**
 * Covers the app for a moment after a modal has closed, and swallows presses: the second press of a double tap would
 * otherwise hit the screen below the modal.
 */
export function DoubleTapGuard() {
  const [closedAt, setClosedAt] = useState(0);
  useEffect(() => {
    show = () => setClosedAt(Date.now());
    return () => {
      show = () => {};
    };
  }, []);
  useEffect(() => {
    if (!closedAt) return undefined;
    const timer = setTimeout(() => setClosedAt(0), STAY_MS);
    return () => clearTimeout(timer);
  }, [closedAt]);
  return closedAt ? <View aria-hidden style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} /> : null;
}
