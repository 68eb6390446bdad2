/*
 * Builds the account menu, which differs between the standalone app and the one embedded in a
 * host. `AccountPage` picks the blocks of entries by `isStandalone`; the blocks read
 * configuration, user and feature flags for themselves. Most presses go through `useEntryReport`,
 * which feeds up to two analytics channels, before the handler navigates, opens an outside address
 * or calls the help centre. Reporting comes first in the handlers, so the event is sent while this
 * page is still the current one.
 */
import { StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { MenuRow } from '../components/MenuRow';
import { isStandalone } from '../config/environments';
import { Button } from '../design-system/Button';
import { MessageBar } from '../design-system/MessageBar';
import type { RouteName } from '../navigation/routeNames';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useParams } from '../providers/ParamsProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { useUser } from '../providers/UserProvider';
import { goBackOrHome, navigate, resetTo, type ParamsOf } from '../services/navigation';
import { callTaxReceipt } from '../services/taxReceipt';
import { useOrbySelector } from '../store/hooks';
import { AccountAvatar } from './AccountAvatar';
import { MenuHeading, MenuPage } from './MenuPage';
import { SignOut } from './SignOut';
import { usePageView } from './usePageView';
import { useRequireMember } from './useRequireMember';

const PAGE = 'minha-conta';
/**
 * The `partner` value for which the profile may be edited; with any other value the button offers
 * only to view it.
 */
const OWN_APP = 'OB';

/** Menu of the member's account. */
export function AccountPage() {
  const { trackLogEvent } = useAnalytics();
  useRequireMember();
  usePageView(PAGE);

  const leave = () => {
    trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  return (
    <MenuPage title="Conta Orby" onBack={leave}>
      <Profile />
      {isStandalone ? <OwnAppEntries /> : <HostEntries />}
      <MenuHeading>Precisa de ajuda?</MenuHeading>
      <HelpEntries />
      {isStandalone && (
        <>
          <MenuHeading>Zure</MenuHeading>
          <AboutEntry />
          <BusinessEntry />
          <SignOut />
        </>
      )}
    </MenuPage>
  );
}

/**
 * Returns a function that reports the press of an entry to the programme's analytics and, under other names, to the
 * host's.
 */
function useEntryReport() {
  const { trackLogEvent, analyticsRDEvent } = useAnalytics();
  // Either channel can be left out: an undefined `label` skips the programme's event, and a
  // missing `ofHost` skips the host's. The pair's order matters, category first and label second,
  // since both are plain strings and the compiler can't notice a swap.
  return (label: string | undefined, ofHost?: readonly [eventCategory: string, eventLabel: string]) => {
    if (label) trackLogEvent(PAGE, 'clique:link', label);
    if (ofHost) {
      const [eventCategory, eventLabel] = ofHost;
      analyticsRDEvent('interaction', { eventCategory, eventAction: 'clicou', eventLabel });
    }
  };
}

function Profile() {
  const { partner } = useParams();
  const { trackLogEvent, analyticsRDEvent } = useAnalytics();
  // The verb goes into both the button's text and the analytics label: "OB" gives "Editar meu
  // perfil" and "editar-meu-perfil", other partners give "Exibir meu perfil" and
  // "exibir-meu-perfil".
  const verb = partner === OWN_APP ? 'Editar' : 'Exibir';

  const open = () => {
    trackLogEvent(PAGE, 'clique:botao', `${verb.toLowerCase()}-meu-perfil`);
    analyticsRDEvent('interaction', {
      eventCategory: 'conta_orby',
      eventAction: 'clicou',
      eventLabel: 'exibir_perfil',
    });
    navigate('Profile');
  };
  return (
    <View style={styles.profile}>
      <AccountAvatar />
      <Button
        small
        text={`${verb} meu perfil`}
        buttonBackgroundColor="primaryLight"
        onPress={open}
        style={styles.open}
      />
    </View>
  );
}

/**
 * Entries for the embedded case. Each press is reported to the host's analytics, and the two rows
 * report to the programme's as well.
 */
function HostEntries() {
  const { deeplink } = useApiConfig().config;
  const report = useEntryReport();
  return (
    <>
      <MessageBar
        showIconNavigation
        text="Para zure detalhes da sua conta e do seu perfil acesse o app Orby."
        onPress={() => {
          // No programme label here, so only the host's channel hears of this press.
          report(undefined, ['conta_orby', 'acessar_app_orby']);
          // The link comes from the configuration; when it is empty the bar stays visible and the
          // press is only reported.
          if (deeplink) void openOutside(deeplink);
        }}
      />
      <MenuRow
        title="Minhas trocas"
        onPress={() => {
          report('minhas-trocas', ['minhas_atividades', 'minhas_trocas']);
          navigate('MyExchanges');
        }}
      />
      <MenuRow
        title="Histórico de atividades"
        onPress={() => {
          report('historico-de-atividades', ['minhas_atividades', 'historico_atividades']);
          navigate('Extract');
        }}
      />
    </>
  );
}

/**
 * Entries for the standalone app. They report to the programme's analytics alone, as there is no
 * host to tell.
 */
function OwnAppEntries() {
  const { MGMEnabled } = useApiConfig().config;
  const report = useEntryReport();
  // Binds label, route and parameters while rendering and returns the press handler. The generic
  // ties `params` to the route's name, so a route's parameters are checked where the row is
  // written.
  const open =
    <Name extends RouteName>(label: string, name: Name, ...params: ParamsOf<Name>) =>
    () => {
      report(label);
      navigate(name, ...params);
    };
  return (
    <>
      <MenuRow title="Minhas trocas" onPress={open('minhas-trocas', 'MyExchanges')} />
      <MenuRow title="Histórico de atividades" onPress={open('historico-de-atividades', 'Extract')} />
      <MenuRow title="Endereços" onPress={open('enderecos', 'Address')} />
      {!!MGMEnabled && (
        <MessageBar
          icon="user-friends"
          iconSize={20}
          showIconNavigation
          text="Indique um amigo para ganhar zure pontos orby!"
          onPress={open('indique-um-amigo-para-ganhar-zure-pontos-orby', 'MGM')}
        />
      )}
    </>
  );
}

/**
 * Help entries for both cases. Chat, questions and form share one path through `help` and differ
 * only in the address and the labels; the others have handlers of their own.
 */
function HelpEntries() {
  const { rightNowChat, rightNowUrl, rightNowForm } = useApiConfig().config;
  const { LoyMemberId = '' } = useUser().user;
  // Compared with `true` strictly, so the receipts row stays hidden while the flag is undefined or
  // holds anything else.
  const hasReceipts = useOrbySelector((state) => state.configFeatureReducer.configFeature.taxReceipt === true);
  const callRightNow = useHelpCentre();
  const report = useEntryReport();

  // Returns the handler for one help address. `label` goes to the programme's analytics and
  // `ofHost` to the host's, under the shared category; `PAGE` tells the help centre where the call
  // came from.
  const help = (url: string, label: string, ofHost: string) => () => {
    report(label, ['zure_informacoes', ofHost]);
    callRightNow(PAGE, url);
  };
  return (
    <>
      <MenuRow title="Ir para o chat " onPress={help(rightNowChat, 'ir-para-o-chat', 'chat_orby')} />
      {hasReceipts && (
        <MenuRow
          title="Histórico de notas"
          onPress={() => {
            report('ir-para-histórico-notas');
            callTaxReceipt('historyTaxReceitp', LoyMemberId);
          }}
        />
      )}
      <MenuRow title="Perguntas frequentes" onPress={help(rightNowUrl, 'perguntas-frequentes', 'faq')} />
      <MenuRow
        title="Ligar para a Orby"
        onPress={() => {
          report('ligar-para-a-orby', ['zure_informacoes', 'ligar_orby']);
          navigate('SupportPhone');
        }}
      />
      <MenuRow
        title="Tutorial de Ajuda"
        onPress={() => {
          report(undefined, ['zure_informacoes', 'tutorial_ajuda']);
          // The tour has a separate route for each case, so a change to one of them doesn't reach
          // the other.
          resetTo(isStandalone ? 'HomeTour' : 'HomeTourEmbedded');
        }}
      />
      <MenuRow title="Formulário de ajuda" onPress={help(rightNowForm, 'formulario-de-ajuda', 'formulario_ajuda')} />
      {!isStandalone && <AboutEntry />}
    </>
  );
}

/**
 * Used in two places, but shown once per page: under the help entries when embedded, and in the
 * last section when standalone.
 */
function AboutEntry() {
  const report = useEntryReport();
  const open = () => {
    // In the standalone app the host's pair is undefined, which makes `report` send the
    // programme's event only.
    report('sobre-a-orby', isStandalone ? undefined : ['zure_informacoes', 'sobre_orby']);
    navigate('About');
  };
  return <MenuRow title="Sobre a Orby" onPress={open} />;
}

function BusinessEntry() {
  const report = useEntryReport();
  const open = () => {
    report('orby-para-empresas');
    navigate('OrbyForBusiness');
  };
  return <MenuRow title="Orby para empresas" onPress={open} />;
}

const styles = StyleSheet.create({
  profile: { alignItems: 'center', gap: 12, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  open: { width: 170 },
});
