/*
 * Introduces sending points and leads into the transfer. Gaining focus empties the shared transfer
 * data, so the pages behind the button begin without a recipient or an amount, even when the
 * member comes back from one of them. A visitor who isn't logged in is sent on to Welcome. The
 * button records the click before it opens P2PContact.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { useAuth } from '../providers/AuthProvider';
import { goBackOrHome, navigate } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { usePointsTransfer } from './PointsTransferProvider';
import { TransferPage } from './TransferPage';

/**
 * Row finds its picture by these keys and RowProps takes its type from them, so a new picture
 * needs just one more entry here.
 */
const drawings = { Wallet: Images.sendWallet, Coupons: Images.sendFree, FriendPhone: Images.sendFriend };

/** Introduction to sending points. */
export function P2PPresentationPage() {
  const { isLogged } = useAuth();
  const { analyticsRDEvent } = useAnalytics();
  const { cleanTransferData } = usePointsTransfer();

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/enviar-orby' });
  }, [analyticsRDEvent]);
  // Depends on isLogged, so a logout while this page is mounted leads to Welcome too, not just a
  // visit that begins without a login.
  useEffect(() => {
    if (!isLogged) navigate('Welcome');
  }, [isLogged]);
  // Every visit starts a new transfer.
  useFocusEffect(useCallback(() => cleanTransferData(), [cleanTransferData]));

  // Doesn't clear anything itself, since the page can't be pressed before its focus has emptied
  // the transfer.
  const start = () => {
    analyticsRDEvent('interaction', {
      eventCategory: 'enviar_orby',
      eventAction: 'clicou',
      eventLabel: 'enviar_orby',
    });
    navigate('P2PContact');
  };
  return (
    <TransferPage
      onBack={goBackOrHome}
      action={<Button text="Enviar orby" iconRight iconSource="chevron-right" onPress={start} />}
    >
      <Text bold type="largeText" colorName="grey5" role="heading">
        É muito fácil{'\n'}
        <Text bold type="largeText" colorName="primary">
          enviar orby
        </Text>
      </Text>
      <Row
        drawing="Wallet"
        title="Envie orby para outra conta"
        subtitle="Envie seus orby de presente para amigos e familiares."
      />
      <Row
        drawing="Coupons"
        title="Você não paga nada por isso"
        subtitle="O envio de pontos é gratuito, mas ambos precisam ter uma conta Orby."
      />
      <Row
        drawing="FriendPhone"
        title="Convide amigos para Orby"
        subtitle="Se você quer dar orby de presente para amigos, convide-os para fazer parte da Orby."
      />
    </TransferPage>
  );
}

interface RowProps {
  /**
   * Derived from the table, so a misspelt name fails to compile instead of leaving Row without a
   * component to render.
   */
  readonly drawing: keyof typeof drawings;
  readonly title: string;
  readonly subtitle: string;
}

function Row({ drawing, title, subtitle }: RowProps) {
  // The capital letter matters: JSX takes a lowercase tag for the name of a built-in element, not
  // for a variable.
  const Drawing = drawings[drawing];
  return (
    <View style={styles.row}>
      <Drawing width={ValuePx(48)} height={ValuePx(48)} />
      <View style={styles.words}>
        <Text type="h4">{title}</Text>
        <Text type="body2" colorName="grey5">
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 4 },
  words: { flex: 1 },
});
