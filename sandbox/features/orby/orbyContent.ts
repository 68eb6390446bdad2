import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { institutional } from '../../data/orby/institutional.ts';
import { fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

const pictures = join(import.meta.dirname, '../../pictures/orby');
const font = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf',
);

/** Content pages of the partner programme, with their pictures and fonts. */
export const orbyContent: Feature = ({ orby }) => ({
  [`GET ${MEMBER_API}/content/:page`]: fromHost(({ params }) => {
    const page = params.page! in institutional ? institutional[params.page!] : orby.pages[params.page!];
    return page ? ok(page) : notFound;
  }),
  'GET /api/image/produtos/orby/:file': ({ params }) => {
    try {
      const body = readFileSync(join(pictures, params.file!.replace(/[^\w.-]/g, '')), 'utf8');
      return { status: 200, body, headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' } };
    } catch {
      return notFound;
    }
  },
  // Pages inside the app may load only style sheets from other origins, so the font is embedded.
  'GET /api/fonts/css2': () => ({
    status: 200,
    body: `@font-face{font-family:"Nunito Sans";src:url(data:font/ttf;base64,${readFileSync(font, 'base64')})}`,
    headers: { 'content-type': 'text/css', 'cache-control': 'max-age=86400' },
  }),
});
