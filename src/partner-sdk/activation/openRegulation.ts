import { navigate } from '../services/navigation';
import type { PartnerCode } from './memberBody';

/** A partner's regulation, that of the programme or its invitations, or the privacy notice. */
export type RegulationName = PartnerCode | 'app' | 'mgm' | 'privacidade';

/** Opens a regulation during the activation. Closing it returns to the consents. */
export const openRegulationPage = (titlePage: string, name: RegulationName) =>
  navigate('RegulationHtml', { titlePage, name, backButtonRight: true, optinPage: true });
