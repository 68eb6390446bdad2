import { ScrollView, View } from 'react-native';

import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';
import { getCurrentMonth, getCurrentTimeZoneDate } from '@/utils/dates';

import { type HistoryRow, ZOVTransferCard } from './ZOVTransferCard';

interface Props {
  history?: readonly { readonly day: string; readonly statement: readonly HistoryRow[] }[] | null;
  loading: boolean;
  error: boolean;
}

/** "05 DE MARÇO 2024" */
function formatDay(day: string) {
  const date = getCurrentTimeZoneDate(day);
  return `${date.format('DD')} DE ${getCurrentMonth(date).toUpperCase()} ${date.format('YYYY')}`;
}

/** Movements grouped by day. */
export function ZOVHistory({ history = [], loading, error }: Props) {
  if (loading) return <ZOVLoader style={styles.loader} />;
  if (!history) {
    return (
      <View style={styles.empty}>
        <ZOVText
          v4
          center
          textKey={error ? 'unexpected:error' : 'history-component:has-not-transactions'}
          style={styles.message}
        />
      </View>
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

const styles = sheet({
  loader: { flex: 1 },
  empty: { flex: 1, justifyContent: 'center', padding: 32 },
  message: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  page: { paddingHorizontal: 16, paddingBottom: 40 },
  group: { gap: 12, paddingTop: 20 },
  day: { marginBottom: -4, fontSize: 12, lineHeight: 16, letterSpacing: 0.6, color: '$darkGrayV2Colors' },
});
