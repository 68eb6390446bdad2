/*
 * Asks how many points to send and compares the entry with the sender's balance. The balance comes
 * from the store and is reloaded whenever the page gains focus, while the entry stays local as a
 * string of digits. The field shows that string with separators and the unit, and readAmount turns
 * the edited text back into digits. Confirming copies the amount to the transfer provider and
 * opens the summary.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { useMain } from '../providers/MainProvider';
import { goBack, navigate } from '../services/navigation';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { recipientName, usePointsTransfer } from './PointsTransferProvider';
import { TransferPage } from './TransferPage';

const UNIT = ' orby';

/** Returns the digits of the entered amount. Deleting a part of the unit " orby" deletes the last digit. */
export function readAmount(text: string) {
  const digits = text.replace(/\D/g, '');
  // Backspace in "1.234 orby" gives "1.234 orb": the unit is incomplete and letters remain, so
  // 1234 becomes 123. Dots are removed before the test, since thousands separators alone don't
  // mean a cut unit. Plain "12" and "12 orby" keep their digits.
  const hasCutUnit = text.length > 1 && !text.includes(UNIT) && /\D/.test(text.replaceAll('.', ''));
  const amount = hasCutUnit ? digits.slice(0, -1) : digits;
  // Zero and no digits both become the empty string, which lets the field show its empty state
  // without a lone unit.
  return Number(amount) === 0 ? '' : amount;
}

/** Asks for the number of points to send. */
export function P2POrbyPointsPage() {
  const { memberNumberContext } = useMain();
  const { analyticsRDEvent } = useAnalytics();
  const { points, setPoints, pointsTransferValidationData: recipient } = usePointsTransfer();
  const { balance, balanceFormated, error, loading } = useOrbySelector((state) => state.balance);
  const dispatch = useOrbyDispatch();
  // Starts from the provider's amount, so a value confirmed earlier reappears. Edits don't reach
  // the provider until confirmation.
  const [amount, setAmount] = useState(points);

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/enviar-orby/valor' });
  }, [analyticsRDEvent]);
  // The void matters: useFocusEffect treats a returned value as its cleanup function, and dispatch
  // returns something else. Memoising matters as well, because a new callback on each render would
  // reload the balance again and again.
  const reload = useCallback(() => void dispatch(loadBalance(memberNumberContext)), [dispatch, memberNumberContext]);
  useFocusEffect(reload);

  // An empty formatted balance means that none has been loaded, which a numeric balance of 0
  // couldn't tell apart from an empty account. Until it is known the button stays disabled.
  const isKnown = balanceFormated !== '';
  // Sending the whole balance is allowed: with 500 available, "500" is ready and "501" is too
  // much.
  const isTooMuch = isKnown && Number(amount) > balance;
  const isReady = isKnown && amount !== '' && !isTooMuch;
  const confirm = () => {
    analyticsRDEvent('interaction', [
      { eventCategory: 'cadastro_orby', eventAction: 'preencheu', eventLabel: 'valor_transferencia' },
      { eventCategory: 'enviar_orby', eventAction: 'clicou', eventLabel: 'confirmar_valor' },
    ]);
    // Stored before navigating, because the summary is opened without params and the amount is
    // passed on through the provider.
    setPoints(amount);
    navigate('P2PSummary');
  };
  // The retry link needs an unknown balance, an error and no running load. With a known balance, a
  // failed reload leaves the figure on display.
  return (
    <TransferPage
      onBack={goBack}
      action={
        <Button
          text={isReady ? 'Confirmar e ir para resumo' : 'Continuar'}
          iconRight
          iconSource="chevron-right"
          disabled={!isReady}
          onPress={confirm}
        />
      }
    >
      <Text bold type="h2" colorName="secondary" role="heading">
        Quantos orby você quer enviar para {recipientName(recipient)}?
      </Text>
      {!isKnown && error && !loading ? (
        <>
          <Text>Não foi possível carregar o seu saldo.</Text>
          <Link text="Tentar novamente" onPress={reload} />
        </>
      ) : (
        <Text>
          Saldo disponível <Text bold>{isKnown ? `${balanceFormated}${UNIT}` : '…'}</Text>
        </Text>
      )}
      <TextField
        noField
        autoFocus
        keyboardType="number-pad"
        accessibilityLabel="Quantidade de orby"
        value={amount && `${formatToThousand(amount)}${UNIT}`}
        onChangeText={(text) => setAmount(readAmount(text))}
        status={isTooMuch ? 'error' : 'default'}
        message={
          isTooMuch ? 'O valor digitado é maior que o seu saldo disponível em conta. \nTente outro valor.' : undefined
        }
        onSubmitEditing={() => isReady && confirm()}
      />
    </TransferPage>
  );
}
