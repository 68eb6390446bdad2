/*
 * Lists the text blocks that the settings provide, in their given order, on one scrolling page. It
 * has no state or requests of its own.
 */
import { ScrollView, View } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { selectCashbackInfo } from '../selectors';

/** Explains the cashback with texts from the settings file. */
function InfoScreen() {
  // The body serves as the React key, so no two blocks may have the same one. A block without a
  // title shows just its body, with no empty header for screen readers.
  const blocks = useAppSelector(selectCashbackInfo);
  // The page holds nothing else that takes the focus, so tabIndex makes the scroll area itself
  // reachable and lets a keyboard scroll it.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      {blocks.map(({ title, body }, at) => (
        <View key={body} style={[styles.block, at > 0 && styles.next]}>
          {!!title && <ZOVText v4 semiBold accessibilityRole="header" textKey={title} style={styles.title} />}
          <ZOVText v4 textKey={body} style={styles.text} />
        </View>
      ))}
    </ScrollView>
  );
}

export const CashbackInfoScreenConnected = withBaseScreen(InfoScreen, { reportsOpening: true });

const styles = createStyles({
  page: { paddingTop: 24, paddingHorizontal: 24, paddingBottom: 60 },
  block: { gap: 4 },
  next: { marginTop: 20, paddingTop: 20, borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  title: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 22, color: '$leadV2Colors' },
});
