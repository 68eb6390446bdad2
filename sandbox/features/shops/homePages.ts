/*
 * Turns the catalogue's pages and banners into the shapes that the shop's endpoints return. A page
 * goes block by block through section, which uses bannerEntry for its banners; the carousel and
 * the wine banners use the flatter bannerRecord instead. An unknown page is a 404, while an
 * unknown wine group gives an empty list.
 */
import { type Banner, type Block, catalogPages } from '../../data/catalogPages.ts';
import { pictureOf, wineBanners } from '../../data/shopBanners.ts';
import type { BannerName } from '../../pictures/banners.ts';
import { type Answer, content, type Feature, ok } from '../../routes.ts';

const missing: Answer = { status: 404, body: { message: 'page.notFound' } };

function bannerEntry({ picture: name, text, press }: Banner) {
  const [type, value, target] = press;
  // A 'link' to '/web/faq' gives '{origin}/web/faq' both as value and as link. Other types keep
  // their own value, as text, and have an empty link.
  const address = type === 'link' ? `{origin}${value}` : '';
  return {
    id: name,
    name: text,
    accessibilityText: text,
    image: { buyOnline: { url: pictureOf(name), type, value: address || String(value), link: address, target } },
  };
}

function section(block: Block, i: number) {
  // Counted from 1, so the first block is 'bloco-1'. Moving a block changes its id.
  const groupId = `bloco-${i + 1}`;
  // A block that is just a string names a component and carries no data; an object brings its own
  // banners.
  const one =
    typeof block === 'string'
      ? { groupId, component: block }
      : {
          groupId,
          name: block.name,
          component: block.kind,
          attributes: { blocktype: 'banner', data: block.banners.map(bannerEntry) },
        };
  return { blocktype: 'section', content: [one] };
}

const bannerRecord = (name: BannerName, text: string, link: string) => ({
  id: name,
  name: text,
  alternativeText: text,
  link,
  mediaPath: pictureOf(name),
  target: '_self',
  products: [],
});

/** Home pages of the shops, block by block, and banners with endpoints of their own. */
export const homePages: Feature = () => ({
  // Every region and store gets the same pages, unknown ones included.
  'GET /api/ecommerce/:brand/catalog-page/:page/*': ({ params }) => {
    const page = catalogPages[params.page!];
    if (!page) return missing;
    return ok({
      id: params.page,
      department: page.department,
      structure: { attributes: { theme: 'default', blocktype: 'page' }, content: page.blocks.map(section) },
    });
  },
  'GET /api/ecommerce/:brand/banner/home-app/carousel-home': () => {
    // The carousel repeats the banners of the first block on the first page, so the order in the
    // catalogue matters. If that block is a plain component, the list is empty.
    const [first] = Object.values(catalogPages)[0]!.blocks;
    const banners = typeof first === 'object' ? first.banners : [];
    return content(
      banners.map(({ picture: name, text, press }) =>
        bannerRecord(name, text, `/${press[0] === 'special' ? 'especial/' : ''}${press[1]}`),
      ),
    );
  },
  'GET /api/ecommerce/:brand/v2/products/banner/adega/:page/:group': ({ params }) =>
    content((wineBanners[`${params.page}/${params.group}`] ?? []).map((banner) => bannerRecord(...banner))),
});
