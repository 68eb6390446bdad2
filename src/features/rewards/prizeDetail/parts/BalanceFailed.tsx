/*
 * Shows a centered notice that the points could not be fetched, and renders nothing while the
 * store reports no such error. The retry link dispatches updateUserCoins. No local state is kept:
 * the notice goes away once errorFetchingOrbyBalance turns falsy in the store.
 */
import { View } from 'react-native';

import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { updateUserCoins } from '../../prize/actions';
import { selectPrize } from '../../prize/selectors';

/** Explains why points can't be spent, with a retry link. */
export function BalanceFailed() {
  const dispatch = useAppDispatch();
  const { errorFetchingOrbyBalance } = useAppSelector(selectPrize);
  return errorFetchingOrbyBalance ? (
    <View style={styles.notice}>
      <ZOVText v4 accessibilityRole="alert" textKey="my-prizes:balance-information:error:title" style={styles.text} />
      <RetryLink onPress={() => dispatch(updateUserCoins())} />
    </View>
  ) : null;
}

const styles = createStyles({
  notice: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', marginBottom: -16 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
