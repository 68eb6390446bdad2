/*
 * Offers the help chat below a prize if the member's balance covers its price, and otherwise draws
 * nothing.
 */
import { StyleSheet } from 'react-native';

import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Sku } from '../providers/prizeRecord';
import { useHelpCentre } from '../providers/useHelpCentre';
import { useOrbySelector } from '../store/hooks';

interface PrizeHelpProps {
  readonly sku: Sku | undefined;
  readonly onPress: () => void;
}

/** Link to the help chat, shown to members who have enough points for the prize. */
export function PrizeHelp({ sku, onPress }: PrizeHelpProps) {
  const points = useOrbySelector(({ balance }) => balance.balance);
  const callRightNow = useHelpCentre();
  // A balance of 900 hides the link for a price of 1000, and an equal balance shows it. Without a
  // SKU or price the limit is 0, so even an empty balance passes. The return must stay below the
  // hooks, which have to run on every render.
  if (points < Number(sku?.listPrices?.orbyPriceGroup ?? 0)) return null;
  const open = () => {
    onPress();
    callRightNow();
  };
  return (
    <MessageBar
      icon="question-circle"
      iconSize={20}
      iconColor={OrbyThemeDefault.colorsOrby.greys.grey5}
      showIconNavigation
      onPress={open}
      style={styles.bar}
    >
      <Text bold>Precisa de ajuda?</Text>
      <Text>Fale com a gente pelo chat.</Text>
    </MessageBar>
  );
}

const styles = StyleSheet.create({ bar: { marginTop: 24 } });
