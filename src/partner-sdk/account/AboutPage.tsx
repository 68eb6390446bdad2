/*
 * Shows a menu whose rows lead either to a screen inside the app or to a social network's address
 * outside it. Each row's handler first reports the press to analytics under `PAGE` and then moves
 * on. The network addresses come from the configuration, so they can change without touching this
 * code.
 */
import { openOutside } from '@/platform/linking/openOutside';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { MenuRow } from '../components/MenuRow';
import type { RouteName } from '../navigation/routeNames';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { goBackOrHome, navigate, type ParamsOf } from '../services/navigation';
import { MenuHeading, MenuPage } from './MenuPage';
import { usePageView } from './usePageView';
import { useRequireMember } from './useRequireMember';
import { VersionLine } from './VersionLine';

const PAGE = 'minha-conta/sobre-a-orby';
const networks = ['Facebook', 'Instagram', 'Linkedin', 'Youtube', 'Twitter'];
const privacy = { titlePage: 'Aviso de Privacidade', name: 'privacidade', analyticsPreviousPage: PAGE } as const;

/** Links to the programme's documents and social networks. */
export function AboutPage() {
  const { getConfigByName } = useApiConfig();
  const { trackLogEvent } = useAnalytics();
  useRequireMember();
  usePageView(PAGE);

  const leave = () => {
    trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  // Called while rendering, it returns the handler that runs on the press. `params` is typed by
  // the route's name, so the compiler checks them against the screen that is opened.
  const open =
    <Name extends RouteName>(label: string, name: Name, ...params: ParamsOf<Name>) =>
    () => {
      trackLogEvent(PAGE, 'clique:link', label);
      navigate(name, ...params);
    };
  // `network` is the lower-case name, used both as the analytics label and as the configuration
  // key: "Facebook" is looked up as "facebook".
  const visit = (network: string) => () => {
    trackLogEvent(PAGE, 'clique:link', network);
    const address = getConfigByName('socialNetworks', network);
    // Without a configured address the press is still reported, but nothing opens.
    if (address) void openOutside(address);
  };
  return (
    <MenuPage title="Sobre a Orby" onBack={leave}>
      <MenuRow title="Quem somos" onPress={open('quem-somos', 'WhoWeAre')} />
      <MenuRow title="Regulamentos" onPress={open('regulamentos', 'AllRegulations')} />
      <MenuRow title="Aviso de Privacidade" onPress={open('politica-de-privacidade', 'RegulationHtml', privacy)} />
      <MenuHeading>Redes sociais oficiais</MenuHeading>
      {networks.map((name) => (
        <MenuRow key={name} isOutside title={name} onPress={visit(name.toLowerCase())} />
      ))}
      <VersionLine />
    </MenuPage>
  );
}
