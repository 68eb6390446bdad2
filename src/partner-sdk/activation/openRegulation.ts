import { navigate } from '../services/navigation';

/** Shows a regulation to who is about to join; closing it leads back to the consents. */
export const openRegulationPage = (titlePage: string, name: string) =>
  navigate('RegulationHtml', { titlePage, name, backButtonRight: true, optinPage: true });
