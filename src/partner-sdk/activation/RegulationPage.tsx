/*
 * Shows the regulation in full above the consents and creates the account from the same page. Both
 * ticks are local state and reach `createMember` only on submission, through `useSingleFlight`,
 * whose flag drives the button's loading state and the header alike. Accepting the rules is
 * required, while agreeing to communications is optional.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Consent } from './Consent';
import { HeaderOnboarding } from './HeaderOnboarding';
import { InlineLink } from './InlineLink';
import { openRegulationPage } from './openRegulation';
import { RegulationText } from './RegulationText';
import { useMemberCreation } from './useMemberCreation';
import { useSingleFlight } from './useSingleFlight';

/** Regulation and consents on one page, without the partners' programmes. */
export function RegulationPage() {
  const { analyticsRDEvent } = useAnalytics();
  const [rulesAccepted, setRulesAccepted] = useState(false);
  const [communicationsAccepted, setCommunicationsAccepted] = useState(false);
  const [isSubmitting, run] = useSingleFlight();
  const createMember = useMemberCreation('Regulation');

  // The name differs from the one `OptinsPage` reports only by its final "s", which is what tells
  // the two screens apart in the reports.
  useEffect(() => {
    analyticsRDEvent('screenView', { ScreenName: '/orby/cadastro/regulamentos' });
  }, [analyticsRDEvent]);

  const submit = () => {
    analyticsRDEvent('interaction', {
      eventCategory: 'cadastro_orby',
      eventAction: 'clicou',
      eventLabel: 'concluir_cadastro',
    });
    // With only the rules ticked, `isReachable` goes out as false and the account is still
    // requested. `isAboutPartners` is false because this page never asks about the partners'
    // programmes; `OptinsPage` passes true.
    void run(() => createMember({ rulesAccepted, isReachable: communicationsAccepted, isAboutPartners: false }));
  };
  // `RegulationText` fills the space between header and foot, so the consents stay in view however
  // long the text is. Only the privacy notice needs a link, as the regulation itself is already on
  // the page.
  return (
    <View style={styles.page}>
      <HeaderOnboarding isCreating={isSubmitting} />
      <RegulationText name="app" />
      <View style={styles.foot}>
        <Text bold type="h4" colorName="secondary" role="heading">
          Aceitar regulamentos da Orby:
        </Text>
        <Consent
          label="Li e aceito o Regulamento, e o Aviso de Privacidade da Orby."
          checked={rulesAccepted}
          onPress={() => setRulesAccepted(!rulesAccepted)}
        >
          Li e aceito o Regulamento, e o{' '}
          <InlineLink underlined onPress={() => openRegulationPage('Aviso de Privacidade', 'privacidade')}>
            Aviso de Privacidade
          </InlineLink>{' '}
          da Orby.
        </Consent>
        <Consent
          label="Aceito receber comunicações da Orby por mensagem de texto (SMS) e e-mail."
          checked={communicationsAccepted}
          onPress={() => setCommunicationsAccepted(!communicationsAccepted)}
        >
          Aceito receber comunicações da Orby por mensagem de texto (SMS) e e-mail.
        </Consent>
        <Button
          text="Concluir e criar minha conta Orby"
          buttonBackgroundColor="green"
          iconLeft
          iconSource="check-circle"
          disabled={!rulesAccepted}
          loading={isSubmitting}
          onPress={submit}
        />
      </View>
    </View>
  );
}

/**
 * `foot` has no flex and keeps its natural height; giving it some would take room from the
 * regulation's text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  foot: {
    padding: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
    boxShadow: '0 -2px 8px rgba(22, 7, 74, 0.1)',
  },
});
