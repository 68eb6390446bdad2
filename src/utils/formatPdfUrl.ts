import settings from '#settings';

import { IS_ANDROID } from './platform';

/** Android's web views can't show a PDF: a viewer page does. */
export const formatPdfUrl = (path: string) => (IS_ANDROID ? settings.URL_WEBVIEW_DOCS + path : path);
