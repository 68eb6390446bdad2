/*
 * Reports a failed transfer and offers two ways on. Trying again returns to the summary with the
 * provider's transfer data untouched, whereas going to the start cleans that data first. The
 * status bar takes the same error colour as the panel, so they look like one area.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Icon } from '../design-system/icons/Icon';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { navigate, resetTo } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { usePointsTransfer } from './PointsTransferProvider';
import { ResultPanel } from './ResultPanel';

const { backgrounds, status } = OrbyThemeDefault.colorsOrby;

/** Shown when the back-end has refused the transfer. */
export function P2PErrorPage() {
  const { cleanTransferData } = usePointsTransfer();
  useStatusBarColor(status.error);

  // Cleaning belongs to this exit alone. If the retry button did it too, the summary would lose
  // the recipient and the amount it needs.
  const leave = () => {
    cleanTransferData();
    resetTo('Home');
  };
  return (
    <View style={styles.page}>
      <ResultPanel
        color={status.error}
        ink="white"
        title="Ops! Algo deu errado"
        text="O envio de orby não foi realizado porque tivesse um problema de processamento."
      >
        <View style={styles.circle}>
          <Icon source="times" size={ValuePx(50)} color={status.error} />
        </View>
      </ResultPanel>
      <View style={styles.ways}>
        <Button text="Tentar novamente" onPress={() => navigate('P2PSummary')} />
        <Button text="Voltar para o Início" buttonBackgroundColor="primaryLight" onPress={leave} />
      </View>
    </View>
  );
}

/**
 * Width, height and corner radius all derive from this value. The radius must stay at half of it,
 * 34 for 68 before scaling, for the white shape around the icon to be round.
 */
const DIAMETER = ValuePx(68);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: backgrounds.lightDefault },
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIAMETER / 2,
    backgroundColor: backgrounds.lightDefault,
  },
  ways: { gap: 16, padding: 16 },
});
