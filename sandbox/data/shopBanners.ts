import type { BannerName } from '../pictures/banners.ts';

type Banner = readonly [picture: BannerName, text: string, link: string];

/** Banners of the smaller shops, by the id of their group. Links name a category or a product. */
const catalogBanners: Readonly<Record<string, readonly Banner[]>> = {
  // Same-hour store: the carousel, then the large banner.
  '617849decde06d0018408cd9': [
    ['gelada', 'Gelada e na sua porta', 'categoria/cervejas-geladas/cervejas'],
    ['refrescos', 'Sem álcool, com gelo', 'categoria/sem-alcool/refrigerantes'],
  ],
  '617996c2319f0a00180cd6aa': [['faixa-gelada', 'Petiscos para a gelada', 'categoria/petiscos/salgadinhos']],
  // Meal-kit store.
  '61fab769b6ea9700127fff4c': [
    ['rotisserie', 'Domingo sem louça', 'categoria/encomendas'],
    ['festa', 'Sua festa sem fogão', 'categoria/festas/salgados'],
  ],
  '61fab79db6ea9700127fff4d': [['faixa-rotisserie', 'Sobremesa também tem', 'categoria/festas/bolos-e-tortas']],
};

/** Banners of the wine store, by their place on its pages. Links to a category end in its name. */
export const wineBanners: Readonly<Record<string, readonly Banner[]>> = {
  'adega-home-app/carousel-home': [
    ['adega', 'Adega em festa', '/especial/festa-da-adega'],
    ['brinde', 'Um brinde à amizade', '/produto/8071'],
  ],
  'adega-home/adega-bloco-esquerda-01': [['queijos-e-vinhos', 'Queijos e vinhos', '/especial/festa-da-adega']],
  'adega-home/adega-bloco-direita-01': [['brinde', 'Um brinde à amizade', '/produto/8071']],
  'adega-home/bannerDiferenciais': [['adega', 'Entrega com todo o cuidado', '/adega']],
  'adega-home/adega-arroba-mobile-01': [['adega', 'Tintos', '/adega/Tintos']],
  'adega-home/adega-arroba-mobile-02': [['queijos-e-vinhos', 'Brancos', '/adega/Brancos']],
  'adega-home/adega-arroba-mobile-03': [['brinde', 'Espumantes', '/adega/Espumantes']],
};

export const pictureOf = (name: BannerName) => `{origin}/api/image/banners/${name}.svg`;

/** Returns a group of banners of the smaller shops, as the e-commerce back-end sends it. */
export const catalogBannersOf = (group: string) =>
  catalogBanners[group]?.map(([name, text, link]) => ({
    name: text,
    accessibilityText: text,
    image: { mobile: { id: name, url: pictureOf(name), link: `{origin}/${link}` } },
  }));
