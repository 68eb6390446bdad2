import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const STAY_MS = 250;
/** For pages that customers must see before they press anything. Slow double taps take that long. */
const LONG_STAY_MS = 600;

let show = (_stayMs: number) => {};

/** Must be called when a modal has closed. */
export const notifyModalClosed = () => show(STAY_MS);

/**
 * For pages on which one press spends something: their button may lie where the customer has pressed the one that opened
 * the page. A layout effect, since slow phones may handle the second press right after the first frame.
 */
export const useSpendingPageGuard = () => useLayoutEffect(() => show(LONG_STAY_MS), []);

/**
 * Must be called before the outcome of a press appears: the second press of a double tap would leave it unseen, or pay a
 * total that has changed.
 */
export const notifyOutcome = () => show(LONG_STAY_MS);

/** Covers the app for a moment, and swallows the second press of a double tap, which was meant for the screen before. */
export function DoubleTapGuard() {
  const [cover, setCover] = useState<{ readonly stayMs: number }>();
  useEffect(() => {
    // A modal that closes as the page opens doesn't shorten the page's cover.
    show = (stayMs) => setCover((current) => (current && current.stayMs > stayMs ? current : { stayMs }));
    return () => {
      show = () => {};
    };
  }, []);
  useEffect(() => {
    if (!cover) return undefined;
    const timer = setTimeout(() => setCover(undefined), cover.stayMs);
    return () => clearTimeout(timer);
  }, [cover]);
  return cover ? <Cover /> : null;
}

/**
 * Covers its parent for a moment after it has appeared. For a button in a sheet that spends something: sheets open above
 * the app's own cover.
 */
export function SheetButtonGuard() {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), LONG_STAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <Cover />;
}

const Cover = () => <View aria-hidden style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} />;
