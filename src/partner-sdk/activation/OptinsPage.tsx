/*
 * Renders the last activation step, in which the customer accepts Orby's rules and the partners'
 * programmes and then asks for the account. The two ticks are local state, while the consent for
 * each partner sits in the shared member under `optin` plus the partner's code. The partners' box
 * writes all of those consents in one go, and during rendering the page checks its tick against
 * them, because they can also change elsewhere. Submitting runs through `useSingleFlight` into
 * `createMember`, and its button stays disabled until both boxes are ticked.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useParams } from '../providers/ParamsProvider';
import { Consent } from './Consent';
import { HeaderOnboarding } from './HeaderOnboarding';
import { InlineLink } from './InlineLink';
import { partnerCodes } from './memberBody';
import { useMemberEmbedded } from './MemberEmbeddedProvider';
import { openRegulationPage } from './openRegulation';
import { type PartnerProgramme, partnerProgrammes } from './partnerProgrammes';
import { TogglePartners } from './TogglePartners';
import { useMemberCreation } from './useMemberCreation';
import { useSingleFlight } from './useSingleFlight';

const event = (eventAction: string, eventLabel: string) => ({
  eventCategory: 'cadastro_orby',
  eventAction,
  eventLabel,
});

/** Last step of the activation, with the consents. */
export function OptinsPage() {
  const { partner } = useParams();
  const { analyticsRDEvent } = useAnalytics();
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const [rulesAccepted, setRulesAccepted] = useState(false);
  const [isListOpen, setListOpen] = useState(false);
  const [isSubmitting, run] = useSingleFlight();
  const createMember = useMemberCreation('Optins');
  // A partner without an entry in the table gets an empty list, so the page still renders, without
  // logos or regulations.
  const programmes = partnerProgrammes[partner] ?? [];
  const [partnersAccepted, setPartnersAccepted] = useState(false);
  // Each partner's regulation has its own switch: withdrawing the last consent unticks the box.
  const hasConsents = partnerCodes.some((code) => memberEmbedded[`optin${code}`]);
  // Setting state while rendering makes React render again straight away, so the outdated tick
  // isn't painted. It can't loop, as the condition is false once the tick is gone. With two
  // consents given, withdrawing one leaves the box ticked; withdrawing the second clears it and
  // disables the button.
  if (partnersAccepted && !hasConsents) setPartnersAccepted(false);

  // Has to keep its identity between renders: the effect below depends on it and would otherwise
  // wipe the consents after each render.
  const setConsents = useCallback(
    (isGiven: boolean) => {
      // Goes through `partnerCodes`, not the programmes on display, so a consent is written
      // whether or not its logo is shown. With codes A and B, true gives `{ optinA: true, optinB:
      // true }`.
      const consents = Object.fromEntries(partnerCodes.map((code) => [`optin${code}`, isGiven]));
      // Merges into the latest member, which keeps the data collected by earlier steps.
      setMember((member) => ({ ...member, ...consents }));
    },
    [setMember],
  );
  // Consents of an earlier visit to this page don't count.
  useEffect(() => setConsents(false), [setConsents]);

  useEffect(() => {
    analyticsRDEvent('screenView', { ScreenName: '/orby/cadastro/regulamento' });
  }, [analyticsRDEvent]);

  const acceptRules = () => {
    setRulesAccepted(!rulesAccepted);
    // Ticking and unticking send the same event, so it counts presses, not acceptances.
    analyticsRDEvent('interaction', event('selecionou', 'aceite-regulamento-orby'));
  };
  const acceptPartners = () => {
    // The tick and the consents must change in the same press. A render with the box ticked but no
    // consent stored would untick it again through the check above.
    setPartnersAccepted(!partnersAccepted);
    // `partnersAccepted` still holds the value from this render, so negating it once more gives
    // the same new value as the line before.
    setConsents(!partnersAccepted);
    analyticsRDEvent('interaction', event('selecionou', 'aceite-regulamento-parceiros'));
  };
  const submit = () => {
    analyticsRDEvent('interaction', event('clicou', 'concluir_cadastro'));
    // This page has no separate question about communications, so the partners' box also supplies
    // `isReachable`. Both flags are true here, since the button is disabled otherwise.
    void run(() => createMember({ rulesAccepted, isReachable: partnersAccepted, isAboutPartners: true }));
  };

  return (
    <View style={styles.page}>
      <HeaderOnboarding isCreating={isSubmitting} />
      <ScrollView style={styles.room} contentContainerStyle={styles.content}>
        <Text>
          Para juntar e trocar pontos orby por prêmios e aproveitar todas as vantagens da Orby, você precisa fazer parte
          dos programas de fidelidade das grandes marcas.
        </Text>
        <Logos programmes={programmes} />
        <Consent
          label="Li e aceito o Regulamento e o Aviso de Privacidade da Orby"
          checked={rulesAccepted}
          onPress={acceptRules}
        >
          Li e aceito o <InlineLink onPress={() => openRegulationPage('Regulamento', 'app')}>Regulamento</InlineLink> e
          o{' '}
          <InlineLink onPress={() => openRegulationPage('Aviso de Privacidade', 'privacidade')}>
            Aviso de Privacidade
          </InlineLink>{' '}
          da Orby.
        </Consent>
        <Separator />
        <Consent
          label="Concordo em participar dos programas de fidelidade das grandes marcas"
          checked={partnersAccepted}
          onPress={acceptPartners}
          end={<TogglePartners state={isListOpen} handlePress={() => setListOpen(!isListOpen)} />}
        >
          Concordo em participar dos programas de fidelidade das grandes marcas conforme regulamentos abaixo
        </Consent>
        {isListOpen && <Regulations programmes={programmes} />}
      </ScrollView>
      <View style={styles.foot}>
        <Button
          text="Criar minha conta Orby"
          buttonBackgroundColor="green"
          iconLeft
          iconSource="check-circle"
          disabled={!rulesAccepted || !partnersAccepted}
          loading={isSubmitting}
          onPress={submit}
        />
      </View>
    </View>
  );
}

interface ProgrammesProps {
  readonly programmes: readonly PartnerProgramme[];
}

/**
 * The drawings carry no text, so each frame is announced as an image with the programme's title.
 */
const Logos = ({ programmes }: ProgrammesProps) => (
  <View style={styles.logos}>
    {programmes.map(({ partner, title, Logo }) => (
      <View key={partner} role="img" aria-label={title} style={styles.logo}>
        <Logo width={62} height={44} />
      </View>
    ))}
  </View>
);

/**
 * Rendered only while the list is open. Each link passes the partner's code as the regulation's
 * name, which is what makes the regulation page show that partner's switch.
 */
const Regulations = ({ programmes }: ProgrammesProps) => (
  <View style={styles.list}>
    {programmes.map(({ partner, title }) => (
      <View key={partner}>
        <Separator />
        <Text style={styles.regulation}>
          Regulamento{' '}
          <InlineLink underlined onPress={() => openRegulationPage(title, partner)}>
            {title}
          </InlineLink>
        </Text>
      </View>
    ))}
  </View>
);

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

/**
 * `room` takes the height left over by the header and `foot`, so the button stays visible while
 * the text scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  room: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  logos: { flexDirection: 'row', gap: 10, marginTop: 20, marginBottom: 16 },
  logo: {
    flex: 1,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
    borderColor: greys.grey2,
  },
  list: { marginLeft: 32 },
  regulation: { paddingVertical: 10 },
  foot: {
    padding: 16,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: '0 -2px 8px rgba(22, 7, 74, 0.1)',
  },
});
