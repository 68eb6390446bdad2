import { navigate } from '../services/navigation';

/** Opens a regulation during the activation. Closing it returns to the consents. */
export const openRegulationPage = (titlePage: string, name: string) =>
  navigate('RegulationHtml', { titlePage, name, backButtonRight: true, optinPage: true });
