import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dialog } from '../design-system/Dialog';
import { Icon } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { navigate, resetTo } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';
import { isTooMuch, type TransferOutcome } from './transferOutcome';

/** The back-end's limits. Its two buttons are the only ways on. */
export function LimitDialog({ outcome }: { readonly outcome: TransferOutcome }) {
  const { cleanTransferData } = usePointsTransfer();
  const [isOpen, setOpen] = useState(true);

  const goOn = () => {
    setOpen(false);
    const mayTryLess = isTooMuch(outcome);
    cleanTransferData(!mayTryLess);
    if (mayTryLess) navigate('P2POrbyPoints');
    else resetTo('Home');
  };
  const showRules = () => {
    setOpen(false);
    navigate('RegulationHtml', { titlePage: 'Regulamento', name: 'app', goBack: () => resetTo('Home') });
  };
  return (
    <Dialog
      visible={isOpen}
      accessibilityLabel={outcome.title}
      hasPrimaryButton
      textPrimaryButton={outcome.buttonText}
      onPressPrimaryButton={goOn}
      hasSecondaryButton
      textSecondaryButton="Exibir regulamento"
      onPressSecondaryButton={showRules}
    >
      <View style={styles.content}>
        <Icon source="exclamation-circle" size={48} color={OrbyThemeDefault.colorsOrby.status.caution} />
        <Text bold type="h3" align="center" role="heading">
          {outcome.title}
        </Text>
        <Text align="center">{outcome.message}</Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 12, paddingVertical: 16 } });
