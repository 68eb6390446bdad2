import { useEffect, useMemo, useRef, useState } from 'react';
import { AccessibilityInfo, Platform, useWindowDimensions, View } from 'react-native';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { footButtonHeight, isAnyBetween, useMainButtons } from '@/components/buttons/useFootButton';
import type { Toast } from '@/core/app/ToastrService';
import { emitter } from '@/core/emitter';
import { getText } from '@/core/getText';
import { selectProvided } from '@/core/provided';
import { type RootState, useAppSelector } from '@/core/state';
import { useKeyboardHeight } from '@/platform/keyboard/useKeyboardHeight';
import { Motion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';

import { lastPress } from '../buttons/lastPress';
import { usePrevious } from '../hooks/usePrevious';
import { TAB_BAR_HEIGHT } from '../hooks/useTabBarVisible';
import { ZOVText } from '../text/ZOVText';

const FADE_IN_MS = 400;
const FADE_OUT_MS = 200;
const ABOVE_FOOT_BUTTON = 8;
const ABOVE_KEYBOARD = 50;
const AT_TOP = 8;
/** Height of a toast with two lines. */
const HEIGHT = 64;
/** With less space above the keyboard, a message there would cover the focused field. */
const ROOM_FOR_FIELD_AND_MESSAGE = 400;

export function ToastrConnected({ onCreateEvent, testID }: { onCreateEvent: string; testID?: string }) {
  const { toast, ...shown } = useToast(onCreateEvent);
  return toast ? <ShownToast toast={toast} {...shown} testID={testID} /> : null;
}

interface ShownToastProps {
  toast: Toast;
  isLeaving: boolean;
  dismiss: () => void;
  testID: string | undefined;
}

function ShownToast({ toast, isLeaving, dismiss, testID }: ShownToastProps) {
  const isSubmitting = useAppSelector(selectIsSubmitting);
  const wasSubmitting = usePrevious(isSubmitting);
  // A new submit hides the toast of the last one.
  useEffect(() => {
    if (isSubmitting && wasSubmitting === false) dismiss();
  });
  const isRenderingCart = useAppSelector(selectProvided('isCartShown'));
  const isTabBarVisible = useAppSelector(selectIsTabBarVisible);
  const { height } = useWindowDimensions();
  const isTall = height >= 812;
  const keyboardHeight = useKeyboardHeight();
  // In browsers the window ends above the keyboard.
  const room = Platform.OS === 'web' ? height : height - keyboardHeight;
  const overBars = isTabBarVisible ? (isTall ? 115 : 82) : isRenderingCart ? (isTall ? 104 : 74) : 50;
  const footButton = footButtonHeight();
  const tabBar = isTabBarVisible ? TAB_BAR_HEIGHT + screenEdges.bottom : 0;
  const overButton = footButton && footButton + tabBar + ABOVE_FOOT_BUTTON;
  const aboveRoom = keyboardHeight ? ABOVE_KEYBOARD : Math.max(overBars, overButton);
  const end = room - aboveRoom;
  const mainButtons = useMainButtons();
  // Memoised, so that the toast doesn't jump when the page below it scrolls.
  const isOverButton = useMemo(
    () => !!toast && isAnyBetween(mainButtons, end - HEIGHT, end),
    [toast, mainButtons, end],
  );
  const isAtTop = isOverButton || (keyboardHeight > 0 && room < ROOM_FOR_FIELD_AND_MESSAGE);

  return (
    <Motion
      play={isLeaving ? 'fadeOut' : 'fadeIn'}
      durationMs={isLeaving ? FADE_OUT_MS : FADE_IN_MS}
      style={[
        styles.place,
        isAtTop ? { top: screenEdges.top + AT_TOP } : { bottom: keyboardHeight + aboveRoom },
        isRenderingCart && styles.overCart,
      ]}
      accessible
      accessibilityLabel={getText(toast.message, toast.params)}
      accessibilityRole="alert"
      testID={testID}
    >
      <View style={styles.ground}>
        <View style={styles.box}>
          <ZOVText
            v4
            maxFontSizeMultiplier={maxFontScale.word}
            textKey={toast.message}
            textParams={toast.params}
            style={styles.text}
          />
        </View>
      </View>
    </Motion>
  );
}

// Both slices are missing in stores of single components.
const selectIsTabBarVisible = ({ app }: Partial<RootState>) => !!app?.isTabBarVisible;
const selectIsSubmitting = ({ form = {} }: { form?: RootState['form'] }) =>
  Object.values(form).some((one) => one?.isSubmitting);

/** Returns the current toast, until its time is over or a newer one replaces it. */
function useToast(event: string) {
  const [toast, setToast] = useState<Toast>();
  const [isLeaving, setLeaving] = useState(false);
  const shownAt = useRef(0);

  useEffect(
    () =>
      emitter.on(event, (next: Toast) => {
        shownAt.current = Date.now();
        setToast(next);
        setLeaving(false);
      }),
    [event],
  );
  useEffect(() => {
    if (!toast) return;
    const timers = [
      // Has no effect in browsers, which announce alerts themselves.
      setTimeout(() => AccessibilityInfo.announceForAccessibility(getText(toast.message, toast.params)), FADE_IN_MS),
      setTimeout(() => setLeaving(true), toast.time),
      setTimeout(() => setToast(undefined), toast.time + FADE_OUT_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [toast]);

  // A screen that the customer has opened meanwhile ends the toast. One that opens by itself may belong to the message.
  useEffect(
    () =>
      emitter.on(AnalyticsService.SEND_OPEN_SCREEN, () => {
        if (lastPress.isAfter(shownAt.current)) setToast(undefined);
      }),
    [],
  );

  return { toast, isLeaving, dismiss: () => setToast(undefined) };
}

const styles = createStyles({
  // Lets touches pass to the content below.
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: 56,
    paddingHorizontal: 15,
    pointerEvents: 'none',
  },
  overCart: { zIndex: 1003 },
  // Opaque layer below the translucent box, which hides the texts behind it.
  ground: { flexGrow: 1, borderRadius: 10, backgroundColor: 'white' },
  box: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 26,
    borderRadius: 10,
    backgroundColor: '$toastrColor',
  },
  text: { color: '$tertiaryFontColor' },
});
