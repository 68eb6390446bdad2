import { useEffect, useState } from 'react';
import { AccessibilityInfo, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';

import { emitter } from '@/core/emitter';
import { getText } from '@/core/getText';
import { Motion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import { ZOVText } from '../text/ZOVText';
import type { Toast } from './ToastrService';

const FADE_IN_MS = 400;
const FADE_OUT_MS = 200;

export function ToastrConnected({ onCreateEvent, testID }: { onCreateEvent: string; testID?: string }) {
  const { toast, isLeaving } = useToast(onCreateEvent);
  return toast ? <ShownToast toast={toast} isLeaving={isLeaving} testID={testID} /> : null;
}

/** What covers the bottom of the screen. Either slice may be missing: modals also open before they exist. */
interface Footers {
  cart?: { renderCartFooter?: boolean };
  app?: { isTabBarVisible?: boolean };
}

interface ShownToastProps {
  toast: Toast;
  isLeaving: boolean;
  testID: string | undefined;
}

function ShownToast({ toast, isLeaving, testID }: ShownToastProps) {
  const isRenderingCart = useSelector((state: Footers) => !!state.cart?.renderCartFooter);
  const isTabBarVisible = useSelector((state: Footers) => !!state.app?.isTabBarVisible);
  const isTall = useWindowDimensions().height >= 812;
  const bottom = isTabBarVisible ? (isTall ? 115 : 82) : isRenderingCart ? (isTall ? 104 : 74) : 50;

  return (
    <Motion
      play={isLeaving ? 'fadeOut' : 'fadeIn'}
      durationMs={isLeaving ? FADE_OUT_MS : FADE_IN_MS}
      style={[styles.place, { bottom }, isRenderingCart && styles.overCart]}
      accessible
      accessibilityLabel={getText(toast.message, toast.params)}
      accessibilityRole="alert"
      testID={testID}
    >
      <View style={styles.box}>
        <ZOVText v4 textKey={toast.message} textParams={toast.params} style={styles.text} />
      </View>
    </Motion>
  );
}

/** The toast to show. A newer one replaces it at once, but the time of the older one still ends whatever is shown. */
function useToast(event: string) {
  const [toast, setToast] = useState<Toast>();
  const [isLeaving, setLeaving] = useState(false);

  useEffect(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const after = (ms: number, run: () => void) => {
      const timer = setTimeout(() => {
        timers.delete(timer);
        run();
      }, ms);
      timers.add(timer);
      return timer;
    };
    let announcing: ReturnType<typeof setTimeout> | undefined;
    let clearing: ReturnType<typeof setTimeout> | undefined;

    const unsubscribe = emitter.on(event, (next: Toast) => {
      clearTimeout(announcing);
      clearTimeout(clearing);
      setToast(next);
      setLeaving(false);
      // A browser reads an alert by itself; there this does nothing.
      announcing = after(FADE_IN_MS, () =>
        AccessibilityInfo.announceForAccessibility(getText(next.message, next.params)),
      );
      after(next.time, () => {
        setLeaving(true);
        clearing = after(FADE_OUT_MS, () => setToast(undefined));
      });
    });
    return () => {
      unsubscribe();
      for (const timer of timers) clearTimeout(timer);
    };
  }, [event]);

  return { toast, isLeaving };
}

const styles = sheet({
  // What the toast covers can still be pressed.
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: 56,
    paddingHorizontal: 15,
    pointerEvents: 'none',
  },
  overCart: { zIndex: 1003 },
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
