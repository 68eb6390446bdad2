/*
 * Wraps an element and shows a hint bubble below it for a moment after mounting. A phase moves
 * from waiting to shown to gone, driven by two timers started together, and a press on the bubble
 * ends it early. With a `onceKey`, `useTutorial` decides whether the hint is shown at all. The
 * children are rendered in every phase.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { useTutorial } from '../hooks/useTutorial';
import { ZOVText } from '../text/ZOVText';

interface Props {
  /** Element that the hint points to. */
  readonly children: ReactNode;
  /** Text key or text. */
  readonly description: string;
  /**
   * Read only on mount; changing it later neither shows nor hides the hint.
   */
  readonly visible?: boolean;
  readonly arrow?: boolean;
  /** "bottom-left" aligns the right edges of bubble and `children`. */
  readonly position?: 'bottom' | 'bottom-left';
  /** Distance between those edges for "bottom-left". */
  readonly inset?: number;
  /** Duration in milliseconds. */
  readonly timing?: number;
  /** Storage key that limits the hint to once per device. */
  readonly onceKey?: string;
}

/**
 * Time between mounting and showing; `timing` is counted from its end.
 */
const DELAY_MS = 2000;

/** Hint below an element, shown once for a moment. */
export function ZOVToolTip({
  children,
  description,
  visible = true,
  arrow = false,
  position = 'bottom',
  inset = 0,
  timing = 2000,
  onceKey,
}: Props) {
  // Never returns to `waiting`, so one mount shows the hint at most once.
  const [phase, setPhase] = useState<'waiting' | 'shown' | 'gone'>(visible ? 'waiting' : 'gone');
  // Acts only on a waiting hint, so a call that arrives after the hint is gone can't bring it
  // back.
  const show = useCallback(() => setPhase((now) => (now === 'waiting' ? 'shown' : now)), []);
  // Hooks must run on every render, so this is called without a `onceKey` too; its result is then
  // unused.
  const showOnce = useTutorial(onceKey ?? '', show);
  useEffect(() => {
    if (!visible) return undefined;
    // Both timers count from mounting: by default the hint appears at 2000 ms and goes at 4000 ms.
    // If `showOnce` calls `show` late, the hint is visible for less time, because the end doesn't
    // move.
    const timers = [
      setTimeout(() => void (onceKey ? showOnce() : show()), DELAY_MS),
      setTimeout(() => setPhase('gone'), DELAY_MS + timing),
    ];
    // Unmounting within the delay cancels both timers, so the hint isn't recorded or shown
    // afterwards.
    return () => timers.forEach(clearTimeout);
    // Runs only once: a later change of `timing` doesn't show the hint again.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  // `inset` is used only in this position; a centred bubble ignores it.
  const isLeft = position === 'bottom-left';
  return (
    <View style={styles.anchor}>
      {children}
      {phase === 'shown' && (
        <Motion
          play="popIn"
          durationMs={400}
          style={[styles.place, isLeft ? [styles.left, { right: inset }] : styles.centred]}
        >
          <ZOVTouchable
            onPress={() => setPhase('gone')}
            accessibilityLabel={description}
            style={[styles.bubble, isLeft && styles.wide]}
          >
            {arrow && <View style={[styles.arrow, isLeft ? styles.arrowRight : styles.arrowCentred]} />}
            <ZOVText v4 accessible={false} textKey={description} style={styles.text} />
          </ZOVTouchable>
        </Motion>
      )}
    </View>
  );
}

/**
 * `place` is absolute, so the hint covers what lies below without moving it. Its width of 290 and
 * the margin of -145 belong together: half the width pulls the box back from `left: '50%'` to the
 * centre. The arrow is a square turned by 45 degrees, whose top and left borders form the tip
 * above the bubble's edge.
 */
const styles = createStyles({
  anchor: { zIndex: 1 },
  place: { position: 'absolute', top: '100%', width: 290 },
  left: { alignItems: 'flex-end' },
  centred: { left: '50%', marginLeft: -145, alignItems: 'center' },
  bubble: {
    marginTop: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: '$defaultBorderRadius',
    borderColor: '$lightLineSeparator',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  wide: { minWidth: 70 },
  arrow: {
    position: 'absolute',
    top: -7,
    width: 12,
    height: 12,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: '$lightLineSeparator',
    backgroundColor: '$secondaryBackgroundColor',
    transform: [{ rotate: '45deg' }],
  },
  arrowRight: { right: 15 },
  arrowCentred: { left: '50%' },
  text: { fontSize: 14, lineHeight: 20, color: '$primaryFontColor' },
});
