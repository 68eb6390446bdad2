import settings from '#settings';

import { WebFrame } from './WebFrame';

/** Help tab of the standalone app. */
export const HelpOrbyPage = () => <WebFrame uri={settings.URL_ORBY_HELP} title="Ajuda" mayUseCamera />;
