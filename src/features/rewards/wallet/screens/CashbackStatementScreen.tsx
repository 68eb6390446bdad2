/*
 * Shows future and settled movements as two lists that load, fail and retry independently. The
 * screen first decides whether there is nothing but a failure, then whether a list is still
 * waiting for its first rows, and only then draws the two sections. Rows that were loaded count
 * for more than an error, so a failure takes over the whole page only when both lists are empty.
 */
import { useWindowDimensions, View } from 'react-native';

import { Bone } from '@/components/layout/Skeleton';
import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVErrorFeedback } from '@/components/notices/ZOVErrorFeedback';
import { TOP_BAR_HEIGHT } from '@/components/screen/ScreenParams';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVCashbackOrderEnum as ORDER } from '@/core/enums/ZOVCashbackOrderEnum';
import { ZOVCashbackTransactionStatusEnum as STATUS } from '@/core/enums/ZOVCashbackTransactionStatusEnum';
import { createStyles } from '@/theme/createStyles';

import { MovementList } from '../statement/MovementList';
import { useMovements } from '../statement/useMovements';

// Separator in the format that the back-end uses for lists.
const SEPARATOR = `,\n${' '.repeat(8)}`;
/**
 * The two status lists don't overlap, so no movement is asked for twice. Being constants, both
 * queries are the same objects on each render.
 */
const future = { status: [STATUS.PENDING, STATUS.TO_EXPIRE].join(SEPARATOR), order: ORDER.ASC };
const last = { status: [STATUS.CANCELLED, STATUS.FINISHED, STATUS.EXPIRED].join(SEPARATOR), order: ORDER.DESC };

/** All movements of the cashback, future and past. */
function StatementScreen() {
  const { height } = useWindowDimensions();
  const coming = useMovements(future);
  const settled = useMovements(last);
  const lists = [coming, settled];

  // Loaded rows stay, whatever else fails.
  const failed = lists.filter(({ rows, hasFailed }) => hasFailed && rows.length === 0);
  // Comes before the check for loading: if one list has failed and the other has no rows yet, the
  // error shows at once. If the other list has rows, the page stays and only the failed section
  // offers a retry.
  if (failed.length > 0 && lists.every(({ rows }) => rows.length === 0)) {
    // The retry reloads just the lists that failed; one that was answered with no rows is left
    // alone.
    return (
      <View style={styles.failure}>
        <ZOVErrorFeedback description="wallet:cashback:description:request-error" />
        <RetryLink onPress={() => failed.forEach(({ load }) => load())} />
      </View>
    );
  }
  // Only a first load shows the placeholders. Without the check for rows, loading a further page
  // would replace the list that the customer is scrolling.
  if (lists.some(({ rows, isLoading }) => isLoading && rows.length === 0)) {
    return (
      <View style={styles.waiting}>
        {[0, 1, 2].map((at) => (
          <Bone key={at} style={styles.waitingRow} />
        ))}
      </View>
    );
  }
  // The future section disappears when it is empty and has not failed, while the settled one keeps
  // its title even then. The future list takes at most 45% of the height below the top bar, 315 of
  // 700 for example, so that a long one can't push the settled movements off the screen.
  return (
    <View style={styles.page}>
      {(coming.rows.length > 0 || coming.hasFailed) && (
        <View style={styles.future}>
          <Title text="wallet:cashback:future-releases" />
          {coming.rows.length > 0 ? (
            <MovementList movements={coming} style={{ maxHeight: 0.45 * (height - TOP_BAR_HEIGHT) }} />
          ) : (
            <RetryLink onPress={coming.load} />
          )}
        </View>
      )}
      <View style={styles.last}>
        <Title text="wallet:cashback:last-releases" />
        {settled.rows.length > 0 && <MovementList movements={settled} style={styles.lastList} />}
        {settled.rows.length === 0 && settled.hasFailed && <RetryLink onPress={settled.load} />}
      </View>
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <ZOVText v4 semiBold accessibilityRole="header" textKey={text} style={styles.title} />
);

export const CashbackStatementScreen = withBaseScreen(StatementScreen);

/**
 * `page` and `last` share out the screen by flex, so the settled list gets the height that the
 * future section leaves and shrinks to fit it.
 */
const styles = createStyles({
  page: { flex: 1 },
  failure: { alignItems: 'center', padding: 24 },
  waiting: { gap: 20, padding: 20 },
  waitingRow: { height: 60, borderRadius: '$defaultBorderRadiusV2Borders' },
  title: { marginBottom: 12, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  future: { padding: 16, backgroundColor: '$solitude' },
  last: { flex: 1, paddingTop: 20, paddingHorizontal: 16 },
  // Continues below the screen's edge.
  lastList: { flexShrink: 1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
