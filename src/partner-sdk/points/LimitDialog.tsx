/*
 * Explains a refused transfer and offers a way on that depends on the outcome's code. A limit on
 * the amount leads back to choosing another value, while any other code ends the transfer at Home.
 * Both buttons hide the dialog through local state first, and the transfer data held by the
 * provider is cleaned either immediately or after the rules have been read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dialog } from '../design-system/Dialog';
import { Icon } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Outcome } from '../exchange/outcome';
import { navigate, resetTo } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';

/** Codes of limits on the amount: a smaller one may be accepted. */
const amountErrors = new Set<unknown>(['OB0020', 'OB0021']);

/** Shown when the transfer exceeds a limit. Can only be closed by one of its buttons. */
export function LimitDialog({ outcome: { code, message } }: { readonly outcome: Outcome }) {
  const { cleanTransferData } = usePointsTransfer();
  const [isOpen, setOpen] = useState(true);
  // Codes outside the set, including a missing one, are treated as a limit on the number of
  // transactions.
  const isAmountTooHigh = amountErrors.has(code);
  const title = isAmountTooHigh ? 'Quantidade máxima atingida' : 'Limite de transações atingido';

  const proceed = () => {
    setOpen(false);
    // The argument is false when another amount can be tried and true when the transfer is over,
    // matching the two destinations below.
    cleanTransferData(!isAmountTooHigh);
    if (isAmountTooHigh) navigate('P2POrbyPoints');
    else resetTo('Home');
  };
  const showRules = () => {
    setOpen(false);
    // Passed to the rules page as its way back, so cleaning waits until the user leaves that page,
    // and they then land on Home and not on the refused transfer.
    const leave = () => {
      cleanTransferData();
      resetTo('Home');
    };
    navigate('RegulationHtml', { titlePage: 'Regulamento', name: 'app', goBack: leave });
  };
  return (
    <Dialog
      visible={isOpen}
      accessibilityLabel={title}
      hasPrimaryButton
      textPrimaryButton={isAmountTooHigh ? 'Tentar outro valor' : 'Voltar para o início'}
      onPressPrimaryButton={proceed}
      hasSecondaryButton
      textSecondaryButton="Exibir regulamento"
      onPressSecondaryButton={showRules}
    >
      <View style={styles.content}>
        <Icon source="exclamation-circle" size={48} color={OrbyThemeDefault.colorsOrby.status.caution} />
        <Text bold type="h3" align="center" role="heading">
          {title}
        </Text>
        <Text align="center">{message}</Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 12, paddingVertical: 16 } });
