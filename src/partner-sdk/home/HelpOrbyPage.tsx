import settings from '#settings';

import { WebFrame } from './WebFrame';

/** The last tab of the programme's own app. */
export const HelpOrbyPage = () => <WebFrame uri={settings.URL_ORBY_HELP} title="Ajuda" mayUseCamera />;
