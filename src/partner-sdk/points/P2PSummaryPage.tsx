/*
 * Shows the recipient, the amount and the balance before and after, and sends the transfer when
 * the member confirms. The data and the outcome come from the shared provider, while useTransfer
 * supplies the function that sends. As long as the provider reports loading, the page frame shows
 * a loading view instead of the content, and back does nothing. An outcome with status 400 adds
 * LimitDialog to the summary.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';
import { useSpendingPageGuard } from '@/platform/modal/DoubleTapGuard';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Icon } from '../design-system/icons/Icon';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBack } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { LimitDialog } from './LimitDialog';
import { recipientName, usePointsTransfer } from './PointsTransferProvider';
import { TransferPage } from './TransferPage';
import { useTransfer } from './useTransfer';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/** Summary of a transfer before it is sent. */
export function P2PSummaryPage() {
  const { analyticsRDEvent } = useAnalytics();
  // loading covers the check of the recipient as well as the sending, so either of them blocks
  // leaving.
  const {
    points,
    toMemberNumber,
    pointsTransferData: outcome,
    pointsTransferValidationData,
    loading,
  } = usePointsTransfer();
  // balance is the number to subtract from, balanceFormated the same amount as text for display.
  const { balance, balanceFormated } = useOrbySelector((state) => state.balance);
  // A copy, since the balance is reloaded after the transfer while this page is still visible.
  const [before] = useState({ balance, balanceFormated });
  const send = useTransfer();

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/enviar-orby/confirmar' });
  }, [analyticsRDEvent]);
  useSpendingPageGuard();

  // Blocks "back" while the transfer is being sent.
  const leave = useCallback(() => {
    // Needs loading as a dependency. With an empty list the callback would keep the value of the
    // first render and let the member leave in the middle of sending.
    if (!loading) goBack();
  }, [loading]);
  useBackPress(leave);

  const confirm = () => {
    analyticsRDEvent('interaction', {
      eventCategory: 'enviar_orby',
      eventAction: 'clicou',
      eventLabel: 'confirmar_valor',
    });
    // The promise is deliberately not awaited, since the page follows the progress through loading
    // and outcome from the provider.
    void send();
  };
  // points is text, so it's converted before the subtraction: a balance of 5000 and points of
  // "1200" leave 3800, which is then formatted. Empty points count as 0 and leave the balance as
  // it was.
  return (
    <TransferPage
      onBack={loading ? undefined : leave}
      isLoading={loading}
      action={
        <Button
          text="Confirmar envio"
          iconLeft
          iconSource="check-circle"
          buttonBackgroundColor="green"
          onPress={confirm}
        />
      }
    >
      <View>
        <Text bold type="h2" colorName="secondary" role="heading">
          Enviando {formatToThousand(points)} orby para {recipientName(pointsTransferValidationData)}
        </Text>
        <Text type="body2" colorName="grey5" style={styles.cpf}>
          CPF nº {toMemberNumber}
        </Text>
      </View>
      <Separator style={styles.line} />
      <View style={styles.term}>
        <Icon source="clock" size={32} color={brands.purple} />
        <Text type="body2" style={styles.words}>
          O prazo de crédito de orby de uma conta para outra é de até 48 horas.
        </Text>
      </View>
      <View style={styles.box}>
        <Amount label="Saldo Orby disponível:" value={before.balanceFormated} />
        <Separator />
        <Amount label="Saldo Orby após este envio:" value={formatToThousand(before.balance - Number(points))} />
      </View>
      {outcome.status === 400 && <LimitDialog outcome={outcome} />}
    </TransferPage>
  );
}

/**
 * Adds the unit itself, so value must be the formatted number alone.
 */
const Amount = ({ label, value }: { readonly label: string; readonly value: string }) => (
  <View>
    <Text type="body2" colorName="grey5">
      {label}
    </Text>
    <Text bold>{value} orby</Text>
  </View>
);

/**
 * The margin of -16 on line cancels the horizontal padding of 16 that TransferPage gives its
 * content, so the separator reaches both edges. The two numbers have to change together.
 */
const styles = StyleSheet.create({
  cpf: { marginTop: 8 },
  line: { height: 8, marginHorizontal: -16 },
  term: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
  box: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: greys.grey1 },
});
