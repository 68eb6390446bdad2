/*
 * Loads the notification history on mount and shows it together with the messages already in the
 * store. Everything visible is derived from the notification slice: with no messages it picks
 * between skeleton, failure notice and empty text, otherwise it shows the list. Tapping a card
 * sends its link back to the store as an action.
 */
import { useCallback, useLayoutEffect } from 'react';
import { FlatList, View } from 'react-native';

import { SkeletonCards } from '@/components/layout/Skeleton';
import { RetryLink } from '@/components/lists/RetryLink';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { fetchNotificationHistory, redirectByActionLink } from '../actions';
import { NotificationCard } from '../components/NotificationCard';
import type { Entry } from '../NotificationReducer';
import { selectNotification } from '../selectors';

const Gap = () => <View style={styles.gap} />;
/**
 * The prefix keeps the two kinds of ids apart: message id 7 gives "push 7", while a history entry
 * with id 7 gives "7". The index is the last resort for entries without either id.
 */
const keyOf = ({ messageId, id }: Entry, index: number) => (messageId ? `push ${messageId}` : (id ?? String(index)));

/** Message centre: opened push messages and the history. */
function NotificationScreen() {
  const dispatch = useAppDispatch();
  const { messages, notificationLoading, notificationsError } = useAppSelector(selectNotification);
  // `void` makes the callback return undefined. It also runs as an effect, and React would take a
  // returned function for its cleanup.
  const load = useCallback(() => void dispatch(fetchNotificationHistory()), [dispatch]);
  const follow = useCallback(
    ({ action }: Entry) => {
      // Entries without a link can still be tapped, but nothing is dispatched for them.
      if (action) dispatch(redirectByActionLink(action));
    },
    [dispatch],
  );

  // Layout effect: the empty state must not flash up.
  useLayoutEffect(load, [load]);

  // These full-page states apply only while there is nothing to list. Loading is tested before the
  // error, so a retry shows the skeleton as soon as the loading flag is set.
  if (messages.length === 0) {
    if (notificationLoading) return <SkeletonCards count={6} lines={['60%', '90%', '50%']} />;
    if (notificationsError) return <LoadFailed reason="error:connection" onRetry={load} />;
    return <ZOVText v4 center textKey="fidelity:notification:empty" style={styles.empty} />;
  }
  // Once there are messages, they stay visible during a reload, and a failure only adds a retry
  // link above them.
  return (
    <FlatList
      data={messages}
      keyExtractor={keyOf}
      renderItem={({ item }) => <NotificationCard entry={item} onPress={follow} />}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={notificationsError ? <RetryLink onPress={load} /> : undefined}
      contentContainerStyle={styles.page}
    />
  );
}

export const NotificationScreenConnected = withBaseScreen(NotificationScreen, {
  reportsOpening: true,
  topBar: { visible: true, hideOnScroll: false, title: { text: 'fidelity:notification:title' } },
});

const styles = createStyles({
  empty: { marginTop: 30, marginHorizontal: PAGE_MARGIN, fontSize: 15, lineHeight: 20, color: '$leadV2Colors' },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN },
  gap: { height: 12 },
});
