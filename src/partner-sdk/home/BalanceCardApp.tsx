/*
 * Lays out the balance card of the standalone app from the parts it shares with the embedded card.
 * `onRetry` doubles as the failure flag: when set, it changes the spoken label, replaces the
 * amount with a dash and adds the retry button.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '../design-system/Link';
import { OrbyThemeDefault } from '../design-system/theme';
import { ValuePx } from '../utils/ValuePx';
import { Balance, type BalanceProps, BalanceRetry } from './BalanceCardEmb';
import { spokenBalance } from './spokenBalance';

/**
 * Inherits the balance and the optional retry from the shared props; only the link's handler is
 * added.
 */
interface BalanceCardAppProps extends BalanceProps {
  /** Without this prop, the link does nothing. */
  readonly handleNavigateToExtract?: () => void;
}

/** Balance in the standalone app, where only the link opens the statement. */
export const BalanceCardApp = ({ balance, onRetry, handleNavigateToExtract }: BalanceCardAppProps) => (
  <View style={styles.card}>
    <View accessible aria-label={spokenBalance({ balance, hasFailed: !!onRetry })}>
      <Balance balance={balance} onRetry={onRetry} />
    </View>
    {onRetry && <BalanceRetry onPress={onRetry} />}
    <Link
      text="Histórico de atividades"
      iconRight
      icon="chevron-right"
      onPress={handleNavigateToExtract}
      buttonStyle={styles.link}
    />
  </View>
);

/**
 * The card itself is the parent of the absolutely placed retry button, so its edges are the origin
 * of that button's offsets.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: ValuePx(112),
    justifyContent: 'center',
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.brands.primary,
  },
  link: { justifyContent: 'flex-start' },
});
