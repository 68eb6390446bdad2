/*
 * Offers stamps for a wine total sent by the app, as a single campaign with its text, picture and
 * answers, or as an empty list below the minimum.
 */
import { content, type Feature, signedIn } from '../../routes.ts';

const LEAST_TOTAL = 50;

/** A stamps campaign for wine purchases above a minimum total. */
export const stamps: Feature = () => ({
  'POST /api/ecommerce/:brand/v2/catalog/campaign/checkout/find': signedIn(({ body }) => {
    const { basket_total: total } = body as { readonly basket_total?: number };
    if (!total || total < LEAST_TOTAL) return content([]);
    // Only full multiples count: 149.90 gives 2 stamps. The check above ensures at least one.
    const count = Math.floor(total / LEAST_TOTAL);
    return content([
      {
        id: 71,
        text: [
          'Junte selos e brinde em taças de cristal',
          `Você ganha ${count} ${count === 1 ? 'selo' : 'selos'}`,
          'Um selo a cada R$ 50,00 em vinhos.',
          'Troque até 31 de março na loja.',
        ].join('| '),
        imageMobile: '{origin}/api/image/produtos/espumante.svg',
        campaignColor: '#6B3A80',
        options: [
          { label: 'Quero', value: 'SIM' },
          { label: 'Agora não', value: 'NAO' },
        ],
      },
    ]);
  }),
});
