/*
 * Composes the content pages of a host's app from blocks that are filled with its prizes.
 * `contentPages` first builds the blocks used by its pages, then places them into regions, and
 * finally registers each page a second time for the standalone app. `recommend` reduces a prize to
 * the fields of a recommendation item, with the promotional label from `stampOf`. Block IDs come
 * from a counter shared by the whole module.
 */
import { type Partner, type Prize, stampOf } from './prizes.ts';

/**
 * The name selects the kind of block, and the configuration is loosely typed because its fields
 * differ from kind to kind.
 */
interface Block {
  readonly name: string;
  readonly repositoryId: string;
  readonly configuration: Readonly<Record<string, unknown>>;
}

/** Content page, composed of blocks by the programme's business. */
export interface Page {
  readonly displayName: string;
  readonly regions: readonly { readonly components: readonly Block[] }[];
}

/**
 * Never reset, so IDs stay distinct across hosts and calls. It also means that building the same
 * pages again gives their blocks new IDs.
 */
let made = 0;
const block = (name: string, configuration: Block['configuration']): Block => ({
  name,
  repositoryId: `content${++made}`,
  configuration,
});

/**
 * The picture serves as both ID and file name, so a picture should occur only once per carousel.
 * The alternative text doubles as the slide's title.
 */
const slide = (picture: string, slideMediaAlt: string, slideMediaLink: string, slideMediaTitle = '') => ({
  id: picture,
  slideTitle: slideMediaAlt,
  slideMediaAlt,
  slideMediaLink,
  slideMediaTitle,
  'slideMedia-desktop': { src: `orby/${picture}.svg` },
});

/** Converts a prize to an item of a recommendation block. Uses the host's own price if there is one. */
export function recommend({ id, name, picture, offers }: Prize, host: Partner) {
  // Prizes with a price list of their own may lack an offer of this host; the first offer then
  // stands in. The list must not be empty, or the next line throws.
  const offer = offers.find(({ partner }) => partner === host) ?? offers[0]!;
  // The lower price is filled only during a promotion. The coffee machine gives 12,900 as maximum
  // and 9990 as minimum for RU; the headphones give 3990 and null.
  const isCheaper = offer.pointsBefore !== undefined;
  // The brand is the code of the offer's partner, not the maker of the prize. The label considers
  // all offers, not just the chosen one; without a promotion `stampOf` returns false, which
  // spreads to nothing.
  return {
    id,
    displayName: name,
    brand: offer.partner,
    maxActivePrice: offer.pointsBefore ?? offer.points,
    minActivePrice: isCheaper ? offer.points : null,
    thumbImageURLs: `${picture}.svg`,
    ...stampOf(offers),
  };
}

/** Returns the content pages by ID. Features may add more. */
export function contentPages(host: Partner, prizes: readonly Prize[]): Record<string, Page> {
  // Prefix of the page IDs below. The regulation pages use the same words, so a change here has to
  // be made there as well.
  const key = { RU: 'ruvena', KE: 'kelmar', FV: 'farmavia', SL: 'saludra' }[host];
  // Placed on both the home and explore pages, where it keeps one block ID. The coffee slide links
  // to a page by its full ID, including the host's key.
  const banners = block('_OrbyBannerCarousel', {
    slides: [
      slide('tecnologia', 'Tecnologia por orby: fones, relógios e muito mais', 'Search::Eletrônicos', 'Eletrônicos'),
      slide('casa', 'Casa nova com orby: eletros para a sua cozinha', 'Catalog', 'Prêmios'),
      slide('cafe', 'Seu café sai de graça: cafeteiras com menos orby', `ManualProductRecommendation::${key}-cafe`),
    ],
  });
  const offers = block('_OrbyBannerCarousel', {
    slides: [
      slide('tecnologia', 'Ofertas da semana', 'PromotionalCategory::nova-vitrine-promocional'),
      slide('casa', 'Casa nova com orby: eletros para a sua cozinha', 'CampaignCategory::Eletroportáteis'),
    ],
  });
  // The prefix stops before the accent to match both "Cafeteira" and "Café". Sold-out prizes
  // aren't filtered out here.
  const coffee = block('_OrbyManualProductRecommendation', {
    displayCollectionName: 'Seu café por menos orby',
    products: prizes.filter(({ name }) => name.startsWith('Caf')).map((prize) => recommend(prize, host)),
  });
  // One offer in stock is enough for a prize to count as available.
  const available = prizes.filter(({ offers }) => offers.some(({ isSoldOut }) => !isSoldOut));
  const cheaper = available.filter(({ offers }) => offers.some(({ pointsBefore }) => pointsBefore)).slice(0, 2);
  // Mixes up to two reduced prizes in after the first one, for at most eight items. This relies on
  // reduced prizes standing behind the first six available ones, as they do in the catalogue's
  // order; an earlier one would be listed twice.
  const forYou = block('_OrbyManualProductRecommendation', {
    displayCollectionName: 'Para você trocar agora',
    textButton: 'Ver zure prêmios',
    products: [...available.slice(0, 1), ...cheaper, ...available.slice(1, 6)].map((prize) => recommend(prize, host)),
  });
  // Picked by position alone: in the catalogue's order, the six prizes from the stand mixer to the
  // vertical vacuum cleaner. A shorter list simply gives fewer items.
  const others = block('_OrbyManualProductRecommendation', {
    displayCollectionName: 'Quem viu, trocou também',
    textButton: 'Ver zure prêmios',
    products: prizes.slice(10, 16).map((prize) => recommend(prize, host)),
  });
  const pages: Record<string, Page> = {
    [`${key}-home`]: {
      displayName: 'Início',
      regions: [
        { components: [banners] },
        { components: [{ name: '_OrbySeparator', repositoryId: 'line', configuration: {} }] },
        { components: [forYou] },
        {
          components: [
            block('_OrbySimpleBanner', {
              'slideMedia-mobile': { src: 'orby/cafe.svg' },
              'slideMediaAlt-mobile': 'Cafeteiras com até 20% menos orby',
              'slideMediaLink-mobile': 'Link::{origin}/web/orby',
              'slideTitle-mobile': 'Cafeteiras',
            }),
            block('_OrbyWebContent', {
              webContent:
                '<p>Cada compra vale pontos. <b>Troque quando quiser</b>: eles valem por 24 meses.</p><ul><li>Identifique-se no caixa.</li><li>Acompanhe o seu saldo aqui.</li></ul>',
            }),
            block('_OrbyBrandRecomendation', {
              displayCollectionName: 'Junte orby comprando on-line na Loja Orby',
              products: [
                { currency: 3, logoUrl: '{origin}/api/image/produtos/orby/casalto.svg' },
                { currency: 2, logoUrl: '{origin}/api/image/produtos/orby/saludra.svg' },
                { currency: 4, logoUrl: '{origin}/api/image/produtos/orby/farmavia.svg' },
              ],
            }),
          ],
        },
      ],
    },
    [`${key}-explore`]: {
      displayName: 'Explorar',
      regions: [
        { components: [banners] },
        {
          components: [
            forYou,
            block('_OrbySimpleBanner', {
              'slideMedia-mobile': { src: 'orby/convite.svg' },
              'slideMediaAlt-mobile': 'Indique amigos e ganhe 500 orby na primeira troca de cada um',
              'slideMediaLink-mobile': 'MGM',
              'slideTitle-mobile': 'Indicar amigos',
            }),
          ],
        },
      ],
    },
    [`${key}-catalog`]: { displayName: 'Prêmios', regions: [{ components: [offers] }] },
    [`${key}-cafe`]: { displayName: 'Café', regions: [{ components: [coffee] }] },
    [`${key}-nova-vitrine-promocional`]: {
      displayName: 'Ofertas da semana',
      regions: [{ components: [forYou, others] }],
    },
    [`${key}-pdp`]: { displayName: 'Prêmio', regions: [{ components: [others] }] },
    [`${key}-not-found-explore`]: { displayName: 'Nada encontrado', regions: [{ components: [forYou] }] },
  };
  // The standalone app has the same pages under its own key.
  const own = Object.entries(pages).map(([id, page]) => [id.replace(key, 'app'), page]);
  // "ruvena-home" is also returned as "app-home", with the same page object. Links inside the
  // blocks keep the host's key, so the app's pages still need the host's pages next to them.
  return { ...pages, ...Object.fromEntries(own) };
}
