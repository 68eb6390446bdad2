/*
 * Lists the messages that stand in the way of saving: those held in the sign-up slice first, then
 * those passed in by the caller. The polite live region lets a screen reader announce new ones
 * without interrupting.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { selectSignUp } from '@/features/account/signUp/selectors';
import { createStyles } from '@/theme/createStyles';

/** Errors of the last save, from the back-end and from the form. */
export function SaveErrors({ errors }: { readonly errors: readonly string[] }) {
  const { errors: refused } = useAppSelector(selectSignUp);
  return (
    <View aria-live="polite" style={styles.list}>
      {[...refused, ...errors].map((error) => (
        <ZOVText key={error} v4 bold textKey={`* ${error}`} style={styles.error} />
      ))}
    </View>
  );
}

const styles = createStyles({
  list: { marginTop: 16 },
  error: { fontSize: 14, lineHeight: 22, color: '$errorRed' },
});
