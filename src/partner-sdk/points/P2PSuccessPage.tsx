/*
 * Confirms a sent transfer with the recipient and the amount, and offers Home or another transfer.
 * Its sentence is built once from the shared transfer data, because both ways out empty that data
 * before they navigate. The Home button and the back press share one handler, so neither can leave
 * old data behind.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { HelpBar } from '../components/HelpBar';
import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { reset, resetTo } from '../services/navigation';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';
import { recipientName, usePointsTransfer } from './PointsTransferProvider';
import { ResultPanel } from './ResultPanel';

const { backgrounds, status } = OrbyThemeDefault.colorsOrby;

/** Success page of a transfer. */
export function P2PSuccessPage() {
  const { analyticsRDEvent } = useAnalytics();
  // A FirstName of "Bruna" and a LastName of "Lima" make the sentence begin with "B. Lima
  // receberá". Without a recipient it would begin with a bare dot, so the data must still be there
  // when this page first renders.
  const { points, pointsTransferValidationData, cleanTransferData } = usePointsTransfer();
  // A copy, since leaving clears the provider while this page is still visible.
  const [text] = useState(
    `${recipientName(pointsTransferValidationData)} receberá ${formatToThousand(points)} orby em até 48 horas.`,
  );

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/enviar-orby/sucesso' });
  }, [analyticsRDEvent]);
  useStatusBarColor(status.success);

  // Keeps its identity for as long as cleanTransferData does, since useBackPress receives it again
  // on each render.
  const goHome = useCallback(() => {
    cleanTransferData();
    resetTo('Home');
  }, [cleanTransferData]);
  useBackPress(goHome);
  // Removes this page from the stack, since its transfer has been cleared.
  const startNewTransfer = () => {
    cleanTransferData();
    // Index 1 shows P2PContact with Home beneath it, so back leads from there to Home. The
    // introduction isn't in this stack, so its clearing on focus can't be relied on and the data
    // is emptied here first.
    reset({ index: 1, routes: [{ name: 'Home' }, { name: 'P2PContact' }] });
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <ResultPanel color={status.success} ink="secondary" title="orby enviados com sucesso!" text={text}>
          <Images.pointsSent width={ValuePx(200)} height={ValuePx(120)} />
        </ResultPanel>
        <View style={styles.ways}>
          <Text type="body2" align="center" colorName="grey5">
            Você poderá acompanhar o status da transação no seu histórico de atividades.
          </Text>
          <Button text="Nova transação" onPress={startNewTransfer} />
          <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={goHome} />
        </View>
      </ScrollView>
      <HelpBar isFoot />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { paddingBottom: 24 },
  ways: { gap: 16, padding: 16, paddingTop: 24 },
});
