/*
 * Dialog that takes a CEP and hands its digits to the parent. The parent owns the text: what is
 * typed leaves through `handleChange` and returns as `zipCode`, which also decides whether the
 * button is enabled. The lookup runs outside this component, which shows only its progress, read
 * from the locations provider.
 */
import { StyleSheet } from 'react-native';

import { digitsOf } from '@/utils/digitsOf';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { ModalView } from '../design-system/ModalView';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { useLocations } from '../providers/LocationsProvider';

interface CepAvailabilityModalProps {
  readonly visible: boolean;
  readonly handleVisible: (isVisible: boolean) => void;
  readonly handleChange: (text: string) => void;
  readonly zipCode: string;
  /** Receives the digits only. */
  readonly handleVerifyCep: (digits: string) => void;
}

/**
 * 9 characters: eight digits and the hyphen. `zipCode` must therefore hold the formatted text,
 * since the bare "01310200" has length 8 and would leave the button disabled.
 */
const COMPLETE = '01310-200'.length;

/** Asks for a postal code to find stores nearby. */
export function CepAvailabilityModal({
  visible,
  handleVisible,
  handleChange,
  zipCode,
  handleVerifyCep,
}: CepAvailabilityModalProps) {
  const { trackScreenView, trackLogEvent } = useAnalytics();
  // An undefined `loading` counts as idle, so the button never receives undefined.
  const { loading = false } = useLocations();
  return (
    <ModalView
      visible={visible}
      closeHeader
      titleHeader="Disponibilidade"
      onClose={() => handleVisible(false)}
      onShow={() => trackScreenView('page-view', 'disponibilidade')}
    >
      <Text style={styles.text}>Insira o CEP para verificar a disponibilidade deste item na sua região.</Text>
      <TextField
        label="Informe o CEP"
        accessibilityLabel="Informe o CEP"
        type="zip-code"
        autoComplete="postal-code"
        value={zipCode}
        onChangeText={handleChange}
      />
      <Button
        text="Verificar"
        loading={loading}
        disabled={zipCode.length !== COMPLETE}
        onPress={() => {
          trackLogEvent('disponibilidade', 'clique:botao', 'verificar');
          // The hyphen is needed for the length check but not by the receiver, so '01310-200'
          // leaves here as '01310200'.
          handleVerifyCep(digitsOf(zipCode));
        }}
        style={styles.button}
      />
    </ModalView>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 24 }, button: { marginTop: 24 } });
