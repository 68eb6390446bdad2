/*
 * Builds the menu of regulations that can be opened, filtered by the partner code from the params.
 * Each row passes RegulationHtml a title, a name and the same analytics origin. The programme's
 * own row is unconditional, while the partner rows depend on the host.
 */
import { MenuRow } from '../components/MenuRow';
import { partnerInitials } from '../config/environments';
import { useParams } from '../providers/ParamsProvider';
import { navigate } from '../services/navigation';
import { MenuPage } from './MenuPage';
import { VersionLine } from './VersionLine';

const { RUVENA, KELMAR, FARMAVIA, SALUDRA, ORBY } = partnerInitials;

const analyticsPreviousPage = 'minha-conta/sobre-a-orby/regulamentos';
/**
 * Page title and partner code. The code is the filter value, the React key and the name param at
 * once, so no two entries may share one.
 */
const ofPartners = [
  ['Ruvix', RUVENA],
  ['Clube Kelmar', KELMAR],
  ['Sua Farmavia', FARMAVIA],
  ['Saludra e Você', SALUDRA],
] as const;

/** List of regulations: that of the programme and those of the partners that concern this host. */
export function AllRegulationsPage() {
  const { partner } = useParams();
  // Some hosts still send the chain's old code.
  const host = partner === 'SD' ? SALUDRA : partner;
  // ORBY as host lets every partner row through. 'SD' becomes SALUDRA and keeps only "Saludra e
  // Você". An unknown code leaves the Orby row alone.
  return (
    <MenuPage title="Regulamentos">
      <MenuRow
        title="Regulamento Orby"
        onPress={() => navigate('RegulationHtml', { titlePage: 'Regulamento', name: 'app', analyticsPreviousPage })}
      />
      {ofPartners
        .filter(([, name]) => host === ORBY || host === name)
        .map(([titlePage, name]) => (
          <MenuRow
            key={name}
            title={`Regulamento ${titlePage}`}
            onPress={() => navigate('RegulationHtml', { titlePage, name, analyticsPreviousPage })}
          />
        ))}
      <VersionLine />
    </MenuPage>
  );
}
