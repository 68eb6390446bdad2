/*
 * Supplies the banners of the loyalty home, the digital leaflet, the catalog carousel and the news
 * pages that some banners lead to. A banner's name is the key to everything: its picture, its
 * texts in the drawn banners and, for news, its page. The lists are built once, when the feature
 * is set up, and shared through the world, where the banner route looks them up on each request.
 * Dates are therefore fixed at setup and do not move on while the process runs.
 */
import { catalogBannersOf } from '../../data/shopBanners.ts';
import { page } from '../../html.ts';
import { type BannerName, banners as drawn } from '../../pictures/banners.ts';
import { type Feature, ok, signedIn, type World } from '../../routes.ts';

const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * Gives a UTC date as "YYYY-MM-DD", since the first ten characters of an ISO time are its date.
 * Negative numbers lie in the past.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString().slice(0, 10);

/**
 * There is no dollar sign before {origin}, so it stays in the text as a literal placeholder. The
 * name must be one of the drawn banners.
 */
const picture = (name: BannerName) => `{origin}/api/image/banners/${name}.svg`;
const nameOf = (name: BannerName) => drawn[name].title.join(' ');
const spoken = (name: BannerName) => {
  // The cast gives each banner an optional text, so that the next line can test for it whether or
  // not that banner has one.
  const { title, text } = drawn[name] as { title: readonly string[]; text?: string };
  return text ? `${title.join(' ')}. ${text}.` : title.join(' ');
};

/**
 * Flags that a banner switches on. They are spread last over defaults of false, so a flag left out
 * stays false. The navigation flag also decides whether the address gets the "web/" prefix.
 */
type Target = Partial<Record<'isExternalRedirect' | 'isInternalNavigation' | 'isNurJourney', boolean>>;

/**
 * Banner of the loyalty back-end. `url` is a page of the web site, or a deep link's path if the banner navigates inside
 * the app.
 */
const banner = (name: BannerName, url: string, order: number, target: Target = {}, from = -1, until = 7) => ({
  id: name,
  image: picture(name),
  url: `{origin}/${target.isInternalNavigation ? '' : 'web/'}${url}`,
  description: nameOf(name),
  accessibilityText: spoken(name),
  type: name.split('-')[0],
  order,
  start_date: inDays(from),
  end_date: inDays(until),
  isExternalRedirect: false,
  isInternalNavigation: false,
  isNurJourney: false,
  ...target,
});
/**
 * With this target, 'meu-desconto' becomes "{origin}/meu-desconto" instead of
 * "{origin}/web/meu-desconto".
 */
const inApp = { isInternalNavigation: true };

/** Texts of the pages behind the latest news. */
const news: Partial<Record<BannerName, readonly [intro: string, ...sections: (readonly [string, string])[]]>> = {
  'novidade-feira': [
    'Frutas, verduras e legumes chegam às lojas todos os dias, antes das 8 horas.',
    ['Do produtor para a banca', 'Compramos de 140 produtores a menos de 100 km de cada loja.'],
    ['Dica', 'Tomate fica melhor fora da geladeira. Guarde à sombra e consuma em até cinco dias.'],
  ],
  'novidade-receitas': [
    'Três receitas rápidas para os dias quentes.',
    ['Salada de laranja e erva-doce', 'Fatie tudo bem fino, tempere com azeite e sal e sirva gelada.'],
    ['Suco verde cremoso', 'Bata couve, abacate, limão e água de coco.'],
    ['Picolé de iogurte', 'Misture iogurte, mel e frutas picadas e leve ao congelador por quatro horas.'],
  ],
  'novidade-pao': [
    'A fornada da tarde sai às 17 horas em todas as lojas com padaria.',
    ['Fermentação natural', 'O pão italiano descansa 18 horas antes de ir ao forno.'],
  ],
  'novidade-ovos': [
    'Agora só vendemos ovos de galinhas criadas soltas com a nossa marca.',
    ['Como guardar', 'Na geladeira, na própria embalagem e longe da porta.'],
  ],
  'novidade-adega': [
    'Mais de 300 rótulos com preço especial para quem é do programa.',
    ['Para churrasco', 'Malbec e Tannat acompanham bem carnes assadas.'],
    ['Para peixes', 'Prefira Sauvignon Blanc ou um rosé seco, bem gelados.'],
  ],
};

/**
 * Merges the field into the shared World type, so that other features can read or replace the
 * lists with full typing.
 */
declare module '../../routes.ts' {
  interface World {
    /** Banners of the loyalty home by kind. */
    banners: Record<'spotlight' | 'home' | 'events' | 'events-ecom' | 'modal-alert', ReturnType<typeof banner>[]>;
  }
}

/** Banners and news of the loyalty home, and the digital leaflet. */
export const banners: Feature = (world) => {
  const { brand, settings } = world;
  // Both switches go into the shared settings during setup, before a handler runs.
  settings.features.homeBannerApi = { isActive: true };
  settings.features.eventBannerApi = { isActive: true };

  // Lists are sent as they stand here, neither sorted nor filtered by date. The home list starts
  // with order 3, and its last entry ended two days before setup, so a client has to apply `order`
  // and the dates itself. The part of a name before the first hyphen becomes the type, such as
  // "destaque" for 'destaque-semana'.
  world.banners = {
    spotlight: [
      banner('destaque-semana', 'folheteria', 1),
      banner('destaque-cafe', 'blog/', 2),
      banner('destaque-limpeza', 'meu-desconto', 3, inApp),
      banner('destaque-adega', 'adega/', 4),
    ],
    home: [
      banner('novidade-receitas', 'novidades/novidade-receitas', 3),
      banner('novidade-feira', 'novidades/novidade-feira', 1),
      banner('novidade-adega', 'novidades/novidade-adega', 2),
      banner('novidade-pao', 'novidades/novidade-pao', 4),
      banner('novidade-ovos', 'novidades/novidade-ovos', 5),
      banner('novidade-pao', 'novidades/novidade-pao', 6, {}, -9, -2),
    ],
    events: [banner('faixa-churrasco', '', 1), banner('faixa-limpeza', 'meu-desconto', 2, inApp)],
    'events-ecom': [banner('faixa-despensa', '', 1)],
    'modal-alert': [banner('aviso-feira', 'novidades/novidade-feira', 1)],
  };

  // Stands in for catalog groups that have no banners of their own.
  const carousel = (['ofertas-da-semana', 'cafe-da-manha', 'despensa'] as const).map((name) => ({
    name: nameOf(name),
    accessibilityText: spoken(name),
    image: {
      mobile: picture(name),
      buyOnline: { url: picture(name), link: '{origin}/web/', type: 'carousel', isInternalNavigation: false },
    },
  }));
  // The whole response is made once and reused for each request. The dates appear under two
  // spellings with equal values.
  const leaflet = ok(
    (['folheto-feira', 'folheto-mercearia', 'folheto-adega'] as const).map((name, i) => ({
      image: picture(name),
      url: `{origin}/web/folheteria`,
      accessibilityText: spoken(name),
      order: i + 1,
      start_date: inDays(-2),
      end_date: inDays(5),
      startDate: inDays(-2),
      endDate: inDays(5),
    })),
  );

  return {
    'GET /api/banner/:kind': signedIn(({ params }) => {
      // The cast does not check the kind. A kind without a list gives undefined, which turns into
      // the 404 below.
      const found = world.banners[params.kind as keyof World['banners']];
      return found ? ok(found) : { status: 404, body: { message: 'no such banners' } };
    }),
    'GET /api/ecommerce/:brand/catalog-banner/:group/': signedIn(({ params }) =>
      ok({ results: catalogBannersOf(params.group!) ?? carousel }),
    ),
    // The brand is part of the file name, so this key has to be computed. Unlike the two routes
    // above, it needs no sign-in.
    [`GET /api/static/promocoes_sandbox_${brand}.json`]: () => leaflet,
    'GET /web/novidades/:name': ({ params }) => {
      const name = params.name as BannerName;
      // A name without news yields an empty array, which leaves `intro` undefined and leads to the
      // 404 page. That check must come before nameOf(), which needs a drawn banner.
      const [intro, ...sections] = news[name] ?? [];
      if (!intro) return page(brand, 'Página não encontrada', '<p><a href="/web/">Voltar ao início</a></p>', 404);
      const texts = sections.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`);
      return page(brand, nameOf(name), `<p>${intro}</p>${texts.join('')}`, 200, true);
    },
  };
};
