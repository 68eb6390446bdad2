/*
 * Collects and checks the CPF of the person who is to receive points. The number lives in the
 * transfer provider, while the error message and the permission to retry are local. Typing
 * validates a complete CPF on the device; confirming then rules out the sender's own CPF and asks
 * the back-end through the provider. Only a checked recipient leads on to the amount, and leaving
 * cleans the shared transfer data.
 */
import { useCallback, useEffect, useState } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { useMain } from '../providers/MainProvider';
import { goBack, getCurrentVisit } from '../services/navigation';
import { isValidCPF } from '../utils/cpf';
import { usePointsTransfer } from './PointsTransferProvider';
import { TransferPage } from './TransferPage';

const CPF_LENGTH = 14;

/** Asks for the recipient's CPF. */
export function P2PContactPage() {
  const { memberNumberContext } = useMain();
  const { analyticsRDEvent } = useAnalytics();
  const { toMemberNumber, setToMemberNumber, getPointsTransferValidation, cleanTransferData, loading } =
    usePointsTransfer();
  const [message, setMessage] = useState('');
  // Whether the check failed without a result, so that the same CPF can be checked again.
  const [mayRetry, setRetry] = useState(false);

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: 'orby/enviar-orby/cpf' });
  }, [analyticsRDEvent]);

  // Also called by the phone's back button, so that it cancels a running check as well.
  const leave = useCallback(() => {
    cleanTransferData();
    goBack();
  }, [cleanTransferData]);
  useBackPress(leave);

  const report = (eventCategory: string, eventAction: string, eventLabel: string) =>
    analyticsRDEvent('interaction', { eventCategory, eventAction, eventLabel });

  // Below 14 characters the function stops early, so an earlier message stays visible while the
  // user corrects the number. It disappears when the field is emptied or the complete CPF proves
  // valid. Any edit also withdraws the permission to retry.
  const type = (cpf: string) => {
    setToMemberNumber(cpf);
    setRetry(false);
    if (!cpf) setMessage('');
    if (cpf.length !== CPF_LENGTH) return;
    const isValid = isValidCPF(cpf);
    setMessage(isValid ? '' : 'CPF inválido');
    if (isValid) report('transferir_orby', 'preencheu', 'cpf_destino');
  };
  const showRefusal = (reason: string) => {
    setMessage(reason);
    report('confirmar_cpf', 'clicou', 'cpf_invalido');
  };
  const confirm = async () => {
    report('confirmar_cpf', 'clicou', 'continuar');
    // The field's value contains the mask and the context's number is compared as plain digits, so
    // the mask has to go first; otherwise the two would never match.
    if (toMemberNumber.replace(/\D/g, '') === memberNumberContext) {
      showRefusal('O CPF precisará ser de outro usuário para seguir com o envio');
      return;
    }
    // Taken before the request, so that the later navigation belongs to the visit in which the
    // button was pressed, even if the user has gone elsewhere meanwhile.
    const visit = getCurrentVisit();
    const recipient = await getPointsTransferValidation();
    // There are four results: checked goes on, a failed check allows another attempt, any other
    // recipient object means that the CPF doesn't exist, and no object at all changes nothing.
    if (recipient?.Checked) {
      setMessage('');
      visit.navigate('P2POrbyPoints');
    } else if (recipient?.hasFailed) {
      setMessage('Não foi possível verificar o CPF. Tente novamente.');
      setRetry(true);
    } else if (recipient) showRefusal('O CPF digitado não existe.');
  };

  // A message normally blocks the button, so a refused CPF must be edited before it can be sent
  // again. After a failed check the message remains but mayRetry lifts the block.
  const isReady = toMemberNumber.length === CPF_LENGTH && (!message || mayRetry);
  return (
    <TransferPage
      isLoading={loading}
      onBack={leave}
      action={
        <Button
          text={isReady ? 'Confirmar e selecionar valor' : 'Ir para confirmação'}
          iconRight
          iconSource="chevron-right"
          disabled={!isReady}
          onPress={confirm}
        />
      }
    >
      <Text bold type="h2" colorName="secondary" role="heading">
        Para quem você quer enviar orby?
      </Text>
      <Text>Insira o CPF da pessoa para quem você quer enviar orby.</Text>
      <TextField
        noField
        autoFocus
        type="cpf"
        accessibilityLabel="CPF"
        placeholder="000.000.000-00"
        value={toMemberNumber}
        onChangeText={type}
        status={message ? 'error' : 'default'}
        message={message}
        onSubmitEditing={() => isReady && void confirm()}
      />
    </TransferPage>
  );
}
