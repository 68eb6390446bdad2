/*
 * Shows the text of one regulation, chosen by the route's parameters, and adds a consent switch if
 * the name is a partner's code. `RegulationText` loads the text and `usePartnerConsent` holds and
 * saves the choice, so the page itself only wires up the header, the reports and the way out. Both
 * children are keyed by name and start afresh when the same page is given another regulation.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Header } from '../design-system/Header';
import { MessageBar } from '../design-system/MessageBar';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Toggle } from '../design-system/Toggle';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { type PartnerCode, partnerCodes } from './memberBody';
import type { RegulationName } from './openRegulation';
import { RegulationText } from './RegulationText';
import { usePartnerConsent } from './usePartnerConsent';

/**
 * Registers the route's parameters with the navigation types, which is where
 * `PageProps<'RegulationHtml'>` finds them. Undefined is allowed, hence the default of `{}` in the
 * page.
 */
declare module '../services/navigation' {
  interface RouteParams {
    RegulationHtml: RegulationParams | undefined;
  }
}

interface RegulationParams {
  readonly titlePage?: string;
  readonly name?: RegulationName;
  /** Shows a cross on the right instead of the back arrow. */
  readonly backButtonRight?: boolean;
  readonly goBack?: () => void;
  /** Whether the customer is still joining. */
  readonly optinPage?: boolean;
  /** Previous page, for analytics. Undefined turns the reports off. */
  readonly analyticsPreviousPage?: string;
}

/**
 * `includes` on a list of partner codes accepts only such a code, so the cast is needed to ask
 * about other names. The predicate then narrows `name` for `PartnerConsent`.
 */
const isPartner = (name: RegulationName): name is PartnerCode => partnerCodes.includes(name as PartnerCode);

/** Text of a regulation. For partners it includes a switch to join or leave their programme. */
export function RegulationHtmlPage({ route: { params = {} } }: PageProps<'RegulationHtml'>) {
  // Without parameters the page shows the `app` regulation with an empty title, a back arrow and
  // `goBackOrHome` behind it.
  const {
    titlePage = '',
    name = 'app',
    backButtonRight,
    goBack = goBackOrHome,
    optinPage,
    analyticsPreviousPage,
  } = params;
  const { trackScreenView, trackLogEvent } = useAnalytics();
  // Compares with undefined and not for truthiness: an empty previous page still reports.
  const isReported = analyticsPreviousPage !== undefined;

  useEffect(() => {
    // Empty parts are dropped before joining, so `''` and `'Regulamento'` give `Regulamento`
    // without a leading slash.
    if (isReported) trackScreenView('page_view', [analyticsPreviousPage, titlePage].filter(Boolean).join('/'));
  }, [isReported, analyticsPreviousPage, titlePage, trackScreenView]);

  const close = () => {
    if (isReported) trackLogEvent(titlePage, 'clique:botao', 'voltar');
    goBack();
  };
  // Arrow and cross exclude each other but share `close`, so both report alike. The suffix in the
  // second key keeps it distinct from its sibling's, as React needs unique keys among children.
  return (
    <View style={styles.page}>
      <Header
        titleCenter={titlePage}
        iconLeft={backButtonRight ? undefined : { iconSource: 'chevron-left', onPress: close }}
        iconRight={backButtonRight ? { iconSource: 'times', onPress: close } : undefined}
      />
      <RegulationText key={name} name={name} />
      {isPartner(name) && (
        <PartnerConsent key={`${name} consent`} partner={name} title={titlePage} isJoining={!!optinPage} />
      )}
    </View>
  );
}

interface PartnerConsentProps {
  readonly partner: PartnerCode;
  readonly title: string;
  readonly isJoining: boolean;
}

/**
 * The switch is disabled while a choice is being saved, so that two saves don't overlap. A failure
 * appears as an alert above the switch, which remains available for another try.
 */
function PartnerConsent({ partner, title, isJoining }: PartnerConsentProps) {
  const { isOn, isSaving, hasFailed, flip } = usePartnerConsent(partner, isJoining);
  // Used twice: the visible text is cut after two lines, while the switch's label keeps the whole
  // sentence.
  const sentence = `Li e aceito o regulamento ${title}`;
  return (
    <View>
      {hasFailed && (
        <View role="alert">
          <MessageBar status="alert" text="Não foi possível salvar a sua escolha. Tente novamente." />
        </View>
      )}
      <Separator style={styles.line} />
      <View style={styles.consent}>
        <Text numberOfLines={2} style={styles.words}>
          {sentence}
        </Text>
        <Toggle accessibilityLabel={sentence} check={isOn} isDisabled={isSaving} onClick={flip} />
      </View>
    </View>
  );
}

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  line: { height: 8, backgroundColor: greys.grey1 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  words: { flex: 1 },
});
