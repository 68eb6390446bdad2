/*
 * Shows one question and its answer in a scrolling page. Both arrive in the route parameters as
 * text keys, so the same screen serves any question that the caller passes.
 */
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import type { DoubtParams } from '@/core/navigation/nurOpenBankingStack';
import { createStyles } from '@/theme/createStyles';

/** Answer to a frequent question about the card. */
const Doubt = ({ route }: ScreenProps<DoubtParams>) => (
  <ZOVScrollView style={styles.page} contentContainerStyle={styles.content}>
    <ZOVText v4 semiBold accessibilityRole="header" textKey={route.params?.question} style={styles.question} />
    <ZOVText v4 textKey={route.params?.answer} style={styles.answer} />
  </ZOVScrollView>
);

export const DoubtScreenConnected = withBaseScreen<DoubtParams>(Doubt, { layout: { hasTabBar: false } });

/**
 * Declared after the components that use it. This works because they read `styles` when they
 * render, by which time the module has finished loading.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 8 },
  question: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  answer: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
