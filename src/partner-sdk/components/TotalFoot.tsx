/*
 * Combines the total from the parent with the balance from the store to decide whether the
 * exchange can go on. Three derived flags control the display: whether the balance is known,
 * whether it is too low and whether the button is ready. If loading the balance failed, a small
 * button dispatches the load again, and a balance that is too low adds the LowBalance notice.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '../design-system/Button';
import { IconButton } from '../design-system/IconButton';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useMain } from '../providers/MainProvider';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { LowBalance } from './LowBalance';

const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

interface TotalFootProps {
  /** Price of the exchange in points. */
  readonly total: number;
  /** Whether the total is being updated. */
  readonly isBusy?: boolean;
  /** Disables the button for a reason other than the balance. */
  readonly isBlocked?: boolean;
  /**
   * Attached to a button that is disabled until every condition of isReady holds.
   */
  readonly onConfirm: () => void;
  /** Appearance of the button. */
  readonly button: Pick<ButtonProps, 'iconLeft' | 'iconRight' | 'iconSource' | 'buttonBackgroundColor'>;
}

/** Footer with the total and the balance. The button is enabled once both are loaded and the balance is sufficient. */
export function TotalFoot({ total, isBusy = false, isBlocked = false, onConfirm, button }: TotalFootProps) {
  const points = useOrbySelector(({ balance }) => balance);
  // Needed for the retry, which loads the balance of this member.
  const { memberNumberContext } = useMain();
  const dispatch = useOrbyDispatch();

  // The formatted text, not the number, tells whether a balance has arrived, so a real balance of
  // 0 counts as known.
  const isBalanceKnown = points.balanceFormated !== '';
  // An equal balance suffices: with a total of 500, 500 points pass and 499 are too low. While the
  // total is being updated nothing is compared, so the notice doesn't flash for an outdated price.
  const isTooLow = isBalanceKnown && !isBusy && points.balance < total;
  // Checking isTooLow alone wouldn't do, because it is also false while the balance is unknown or
  // the total is being updated.
  const isReady = isBalanceKnown && !isTooLow && !isBusy && !isBlocked;
  // A known balance is shown even if an error is set. Without one, a dash stands for a failure and
  // an ellipsis for a balance still to come.
  const balanceText = isBalanceKnown ? `${points.balanceFormated} orby` : points.error ? '–' : '…';
  return (
    <View style={styles.foot}>
      <View style={styles.total}>
        <Text type="h4">Total em orby</Text>
        {isBusy ? (
          <ActivityIndicator color={brands.secondary} aria-label="Carregando" />
        ) : (
          <Text bold type="h3">
            {formatToThousand(total)}
          </Text>
        )}
      </View>
      <View style={styles.balance}>
        <Text type="body2" colorName="grey5">{`Saldo atual: ${balanceText}`}</Text>
        {!isBalanceKnown && points.error && !points.loading && (
          <View style={styles.retry}>
            <IconButton
              small
              iconSource="redo"
              buttonBackgroundColor={brands.primaryLight}
              accessibilityLabel="Carregar o saldo novamente"
              onPress={() => dispatch(loadBalance(memberNumberContext))}
            />
          </View>
        )}
      </View>
      <Button
        text="Ir para confirmação"
        {...button}
        iconColor={isReady ? brands.secondary : greys.grey5}
        disabled={!isReady}
        onPress={onConfirm}
      />
      {isTooLow && <LowBalance />}
    </View>
  );
}

/**
 * The minimum heights reserve room for the spinner and the retry button, so the footer hardly
 * moves when they come and go.
 */
const styles = StyleSheet.create({
  foot: {
    padding: 16,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: '0 -2px 8px rgba(22, 7, 74, 0.1)',
  },
  total: { minHeight: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  balance: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4, marginBottom: 16 },
  retry: { width: 24 },
});
