import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const STAY_MS = 250;

let show = () => {};

/** Called when a modal has closed. */
export const notifyModalClosed = () => show();

/**
 * Lies over the whole app for a moment after a modal has closed, and takes the presses: the second of two quick ones would
 * otherwise land on what lay below the modal.
 */
export function PaneAfterModal() {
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
