/*
 * Fills a modal window with a spinner, a label and a progress bar, all drawn from the progress it
 * is given. It keeps no state: ZOVCodePushConnected passes new values down, and each render moves
 * the bar. The window has no close handler, so it stays until that parent stops rendering it.
 */
import { View } from 'react-native';

import { ZOVSafeAreaView } from '@/components/layout/ZOVSafeAreaView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { ModalWindow } from '@/platform/modal/ModalWindow';
import type { Progress } from '@/platform/updates/updates';
import { createStyles } from '@/theme/createStyles';

/** Covers the app while a mandatory update downloads. */
export function UpdateOverlay({ part, bytes }: Progress) {
  // The part is a fraction of 1. For 0.256 the text says "26%" and the progress bar reports 26,
  // while the fill keeps the unrounded width of 25.6%. With bytes of 512 out of 2048 and a part of
  // 0.25 the text is "(512/2048) 25%". At 0 the text is left out and the bar is empty.
  const percentage = `${Math.round(part * 100)}%`;
  return (
    <ModalWindow onRequestClose={undefined} label={getText('code-push:installing')} isAboveAll>
      <ZOVSafeAreaView style={styles.page}>
        <View style={styles.header} />
        <View style={styles.content}>
          <ZOVLoader />
          <ZOVText v4 textKey="code-push:installing" style={styles.text} />
          <View
            style={styles.bar}
            accessibilityRole="progressbar"
            accessibilityLabel={getText('code-push:installing')}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={Math.round(part * 100)}
          >
            <View style={[styles.fill, { width: `${part * 100}%` }]} />
          </View>
          {part > 0 && (
            <ZOVText
              v4
              textKey={bytes ? `(${bytes.received}/${bytes.total}) ${percentage}` : percentage}
              style={styles.progress}
            />
          )}
        </View>
      </ZOVSafeAreaView>
    </ModalWindow>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  header: { height: 55 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, color: '$primaryFontColor' },
  bar: { width: 300, height: 3, marginTop: 16, backgroundColor: '$defaultBorderColor' },
  fill: { height: 3, backgroundColor: '$ecommercePrimaryColor' },
  progress: { fontSize: 12, marginTop: 8, color: '$primaryFontColor' },
});
