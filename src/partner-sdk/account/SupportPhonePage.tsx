/*
 * Lists the support numbers from the settings and dials the pressed one through a tel: address.
 * Presses and the way back are logged under one page name.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import settings from '#settings';
import { openOutside } from '@/platform/linking/openOutside';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { MenuRow } from '../components/MenuRow';
import { Text } from '../design-system/Text';
import { goBackOrHome } from '../services/navigation';
import { MenuPage } from './MenuPage';

const PAGE = 'minha-conta/ligar-para-a-orby';
/**
 * The number is the row's title, its key and what gets dialled, so the two settings must differ.
 */
const numbers = [
  [settings.ORBY_PHONE_CAPITALS, 'Para capitais (Brasil)'],
  [settings.ORBY_PHONE_COUNTRY, 'Para cidades do interior (Brasil)'],
] as const;

/** Phone numbers of the programme's support. */
export function SupportPhonePage() {
  const { trackScreenView, trackLogEvent } = useAnalytics();
  useEffect(() => trackScreenView('page_view', PAGE), [trackScreenView]);

  const leave = () => {
    trackLogEvent(PAGE, 'clique:botao', 'Voltar');
    goBackOrHome();
  };
  const call = (number: string) => {
    trackLogEvent(PAGE, 'clique:link', number);
    // Only whitespace is removed: "4000 1234" becomes tel:40001234, and other punctuation would
    // stay. The log above keeps the number as displayed.
    void openOutside(`tel:${number.replace(/\s/g, '')}`);
  };
  return (
    <MenuPage title="Ligar para a Orby" onBack={leave}>
      <Text style={styles.hours}>O horário de atendimento é de Segunda a Sábado, das 8:00 às 20:00.</Text>
      {numbers.map(([number, label]) => (
        <MenuRow key={number} title={number} label={label} onPress={() => call(number)} />
      ))}
    </MenuPage>
  );
}

const styles = StyleSheet.create({ hours: { marginHorizontal: 16, marginVertical: 16 } });
