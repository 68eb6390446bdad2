/*
 * Wraps WebPage with a spinner, a retry screen and automatic reloads. Load events switch the
 * spinner, a failed load swaps the page for ErrorApi, and each reported title goes through
 * reloadIfBlank, which takes an empty title as the sign of a blank page. The count of reloads and
 * the timer are refs, since changing them needs no render.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';
import { WebPage, type WebPageHandle } from '@/platform/webView/WebPage';

import { ErrorApi } from '../components/ErrorApi';
import { OrbyThemeDefault } from '../design-system/theme';

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

/**
 * Limit for as long as the frame stays mounted: neither a good load nor a retry refills it. At 200
 * ms each, the pauses add up to 3 seconds at most, plus the loading times.
 */
const MAX_RELOADS = 15;
const PAUSE_MS = 200;

/** Opens web, phone and e-mail links. Pages could use other schemes to open any app without a press. */
function openContact(address: string) {
  if (/^(https?|tel|mailto):/i.test(address)) void openOutside(address);
}

interface WebFrameProps {
  readonly uri: string;
  /** Accessibility label of the frame. */
  readonly title: string;
  /**
   * Only an explicit false turns inline playback off; undefined leaves it on.
   */
  readonly allowsInlineMediaPlayback?: boolean | undefined;
  readonly mayUseCamera?: boolean | undefined;
}

/** Shows one of the programme's web pages. Reloads it when it stays blank. */
export function WebFrame({ uri, title, allowsInlineMediaPlayback, mayUseCamera }: WebFrameProps) {
  const page = useRef<WebPageHandle>(null);
  const reloadsLeft = useRef(MAX_RELOADS);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  // Stops a planned reload from firing after the frame is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const reloadIfBlank = (pageTitle: string) => {
    if (pageTitle || reloadsLeft.current === 0) return;
    reloadsLeft.current--;
    clearTimeout(timer.current);
    // The page may have been replaced by the error screen before the timer fires, hence the
    // optional call.
    timer.current = setTimeout(() => page.current?.reload(), PAUSE_MS);
  };

  // Unmounts WebPage, so "Tentar novamente" mounts a new one that loads the address from the
  // start.
  if (hasFailed) {
    return (
      <View style={[styles.page, styles.failed]}>
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={() => setFailed(false)} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <WebPage
        ref={page}
        source={{ uri }}
        title={title}
        mayUseCamera={mayUseCamera}
        playsInline={allowsInlineMediaPlayback !== false}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onLoadFailed={() => setFailed(true)}
        onTitle={reloadIfBlank}
        onOtherLink={openContact}
      />
      {isLoading && (
        <ActivityIndicator size="large" color={brands.primary} aria-label="Carregando" style={styles.spinner} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 24, backgroundColor: backgrounds.lightDefault },
  failed: { justifyContent: 'center', paddingHorizontal: 16 },
  spinner: { position: 'absolute', top: '40%', left: '45%', pointerEvents: 'none' },
});
