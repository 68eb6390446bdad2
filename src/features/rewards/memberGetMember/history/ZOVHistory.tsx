/*
 * Shows a history as cards under day headings, or a loader, an error with a retry, or an empty
 * state in its place. The caller signals an empty history with null, and only then does error
 * matter.
 */
import { ScrollView, View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { EmptyState } from '@/components/notices/EmptyState';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import { getCurrentMonth, getCurrentTimeZoneDate } from '@/utils/dates';

import { type HistoryRow, ZOVTransferCard } from './ZOVTransferCard';

interface Props {
  /**
   * Null leads to the error or empty state. An omitted history becomes an empty list, which
   * renders a page without entries.
   */
  history?: readonly { readonly day: string; readonly statement: readonly HistoryRow[] }[] | null;
  loading: boolean;
  error: boolean;
  onRetry: () => void;
}

/** "05 DE MARÇO 2024" */
function formatDay(day: string) {
  const date = getCurrentTimeZoneDate(day);
  return `${date.format('DD')} DE ${getCurrentMonth(date).toUpperCase()} ${date.format('YYYY')}`;
}

/** Movements grouped by day. */
export function ZOVHistory({ history = [], loading, error, onRetry }: Props) {
  // Comes first, so during a reload the loader replaces both rows and an earlier error.
  if (loading) return <ZOVLoader style={styles.loader} />;
  if (!history) {
    // With rows at hand a failed reload isn't shown; the earlier rows stay.
    return error ? (
      <LoadFailed reason="unexpected:error" onRetry={onRetry} />
    ) : (
      <EmptyState text="history-component:has-not-transactions" />
    );
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {history.map(({ day, statement }) => (
        <View key={day} style={styles.group}>
          <ZOVText v4 semiBold accessibilityRole="header" textKey={formatDay(day)} style={styles.day} />
          {statement.map((row) => (
            <ZOVTransferCard key={row.uniqueKey} {...row} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The heading's margin of -4 reduces the group's gap of 12 to 8 below the day, while cards stay 12
 * apart.
 */
const styles = createStyles({
  loader: { flex: 1 },
  page: { paddingHorizontal: 16, paddingBottom: 40 },
  group: { gap: 12, paddingTop: 20 },
  day: { marginBottom: -4, fontSize: 12, lineHeight: 16, letterSpacing: 0.6, color: '$leadV2Colors' },
});
