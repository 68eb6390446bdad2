/*
 * Presents the programme's prizes as a searchable shop. Search and suggestions run through one
 * OrbyCatalogue built from the prize list, while product details, category pages and gift cards
 * read that list directly. Each view then converts prizes to its own response shape, with prices
 * in points. The locations route is separate: it turns a postal code or coordinates into a place
 * and lists the stores around it.
 */
import { type Partner, partners, stampOf } from '../../data/orby/prizes.ts';
import { postalCodes } from '../../data/postalCodes.ts';
import { stores, storesFrom } from '../../data/stores.ts';
import { fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { cheapest, OrbyCatalogue, type PricedPrize } from '../../orbyCatalogue.ts';
import { prizeRecord } from '../../orbyPrizeRecords.ts';
import { type Feature, ok } from '../../routes.ts';

/** Maximum distance of a store. */
const RADIUS_KM = 12;

/** Converts a prize to an item of a search response. */
function listed({ prize, offer }: PricedPrize) {
  // A value in pointsBefore marks a reduced offer. With points 8000 and pointsBefore 10000 the
  // list price is 10000 and the sale price 8000; without pointsBefore the list price is 8000 and
  // the sale price null.
  const { sku, points, pointsBefore } = offer;
  return {
    repositoryId: prize.id,
    displayName: prize.name,
    brand: prize.brand,
    category: prize.category,
    availabilityStatus: prize.offers.some(({ isSoldOut }) => !isSoldOut),
    minActivePrice: points,
    maxActivePrice: pointsBefore ?? points,
    primaryMediumImageURL: `${prize.picture}.svg`,
    childSkus: [
      {
        repositoryId: sku,
        displayName: '',
        listPrice: pointsBefore ?? points,
        salePrice: pointsBefore ? points : null,
      },
    ],
    ...stampOf(prize.offers),
  };
}

/**
 * The keys are the sort names that requests may send. The search route checks against this same
 * table, so a new order needs only an entry here.
 */
const orders: Readonly<Record<string, (a: PricedPrize, b: PricedPrize) => number>> = {
  'sku.activePrice': (a, b) => a.offer.points - b.offer.points,
  'product.orby_transformedDisplayName': (a, b) => a.prize.name.localeCompare(b.prize.name, 'pt'),
};

/**
 * Reads orders such as "sku.activePrice|1", where 1 after the bar means descending and anything
 * else ascending. Swapping the arguments reverses the comparison. An empty order keeps the
 * sequence of the search, and toSorted leaves the found list itself unchanged.
 */
function sorted(found: readonly PricedPrize[], orderBy: string) {
  const [key = '', isDown] = orderBy.split('|');
  const compare = orders[key];
  if (!compare) return found;
  return found.toSorted((a, b) => (isDown === '1' ? compare(b, a) : compare(a, b)));
}

/** Catalogue of the partner programme: search, navigation and suggestions. */
export const orbyCatalogue: Feature = ({ orby, brand }) => {
  const catalogue = new OrbyCatalogue(orby.prizes);
  // Offers carry partner codes in capitals, so the brand is converted before it is compared with
  // them.
  const host = brand.toUpperCase() as Partner;
  /** Returns one product per shop, with its gift cards as SKUs. */
  const giftCards = (query: URLSearchParams) => {
    const found = orby.prizes.filter(({ shop }) => shop);
    // A missing offset becomes 0, because Number(null) is 0.
    const offset = Number(query.get('offset'));
    // A limit that is missing, zero or not a number falls back to 12.
    const items = found.slice(offset, offset + (Number(query.get('limit')) || 12));
    return { items: items.map(prizeRecord), totalResults: found.length };
  };

  return {
    [`GET ${MEMBER_API}/product/detail/:id`]: fromHost(({ params }) => {
      const prize = orby.prizes.find(({ id }) => id === params.id);
      return prize ? ok(prizeRecord(prize)) : notFound;
    }),

    [`GET ${MEMBER_API}/locations`]: fromHost(({ query }) => {
      const partner = partners[query.get('partnerCode') as Partner];
      // Drops the hyphen and other signs, so "01234-567" is looked up as "01234567".
      const cep = (query.get('postalCode') ?? '').replace(/\D/g, '');
      const address = postalCodes[cep];
      // Places a postal code close to the first store in its town.
      const first = stores.find(({ city }) => city === address?.city);
      // A postal code takes precedence over coordinates. If its town has no store, or the code is
      // unknown, place stays undefined and the request's coordinates are not used instead.
      const place = cep
        ? first && { latitude: first.latitude + 0.002, longitude: first.longitude }
        : { latitude: Number(query.get('lat')), longitude: Number(query.get('lon')) };
      // Distances are compared in kilometres here and sent in metres below, so 1.234 becomes 1234.
      const near = place ? storesFrom(place).filter(({ distance }) => distance <= RADIUS_KM) : [];
      return ok({
        locations: near.map(({ name, street, address_number, city, state, latitude, longitude, distance }) => ({
          name: `${partner} ${name}`,
          address1: `${street}, ${address_number}`,
          distance: Math.round(distance * 1000),
          city,
          stateAddress: state,
          latitude,
          longitude,
        })),
        memberAddress: address ? `${address.type} ${address.street}, ${address.city} - ${address.state}`.trim() : '',
        radius: RADIUS_KM,
      });
    }),

    [`GET ${MEMBER_API}/search`]: fromHost(({ query, headers }) => {
      const { found, navigations, crumbs } = catalogue.search(query, String(headers.originapp));
      const orderBy = query.get('orderBy') ?? '';
      // Only the part before the bar is checked. Without this test, sorted would silently ignore
      // an unknown order.
      if (orderBy && !(orderBy.split('|')[0]! in orders)) return { status: 400, body: { message: 'unknown order' } };
      const offset = Number(query.get('offset'));
      const limit = Number(query.get('limit')) || 12;
      // Sorting comes before slicing so that pages follow one another in the chosen order. With
      // offset 12 and five items left, the record numbers run from 13 to 17; an empty page reports
      // 0 as its first record.
      const page = sorted(found, orderBy).slice(offset, offset + limit);
      return ok({
        Products: page.map(listed),
        Navigations: navigations,
        Breadcrumbs: { refinementCrumbs: crumbs },
        firstRecNum: page.length && offset + 1,
        lastRecNum: offset + page.length,
        totalNumRecs: found.length,
        recsPerPage: limit,
      });
    }),

    [`GET ${MEMBER_API}/search/typehead`]: fromHost(({ query, headers }) => {
      // Uses the same search as the full results, so suggestions follow the same matching. Prices
      // become text with six decimals, such as "8000.000000".
      const records = catalogue.search(query, String(headers.originapp)).found.map(({ prize, offer }) => {
        const { sku, points, pointsBefore } = offer;
        const attributes = {
          'product.repositoryId': prize.id,
          'sku.repositoryId': sku,
          'product.displayName': prize.name,
          'sku.minActivePrice': `${points}.000000`,
          'sku.maxActivePrice': `${pointsBefore ?? points}.000000`,
          'product.primaryThumbImageURL': `${prize.picture}.svg`,
        };
        return { attributes };
      });
      return ok({ resultsList: { records: records.slice(0, Number(query.get('limit')) || 3) } });
    }),

    [`GET ${MEMBER_API}/products/categories`]: fromHost(({ query }) => {
      const root = query.get('rootCategory') ?? '';
      // The picture of a category is that of its first prize, so each category in the catalogue
      // must have at least one prize.
      const childCategories = catalogue.categories.map((displayName) => ({
        active: true,
        displayName,
        searchLink: catalogue.linkOfCategory(displayName),
        ImageUrl: `{origin}/api/image/produtos/${orby.prizes.find(({ category }) => category === displayName)!.picture}.svg`,
      }));
      // Each partner's gift cards are a separate category.
      const named = root.endsWith('-gift-cards') ? 'Recargas e vales' : root;
      // The id is the category's link without its "?N=" prefix. For a root that is no category it
      // is undefined, and JSON leaves the field out.
      const dimensionId = catalogue.categories.includes(named)
        ? catalogue.linkOfCategory(named).replace('?N=', '')
        : undefined;
      return ok({ childCategories, dimensionId });
    }),

    [`GET ${MEMBER_API}/products`]: fromHost(({ query }) => {
      const category = query.get('categoryId') ?? '';
      // Gift cards are chosen by shop rather than by category name, so they must branch off before
      // the filter below.
      if (category.endsWith('-gift-cards')) return ok(giftCards(query));
      const found = orby.prizes.filter((prize) => prize.category === category);
      const offset = Number(query.get('offset'));
      const items = found.slice(offset, offset + (Number(query.get('limit')) || 12)).map((prize) => {
        // Prefers the offer of the brand's own partner code and falls back to the cheapest one
        // when that partner has none.
        const offer = prize.offers.find(({ partner }) => partner === host) ?? cheapest(prize);
        return {
          id: prize.id,
          displayName: prize.name,
          brand: prize.brand,
          thumbImageURLs: `${prize.picture}.svg`,
          listPrices: { orbyPriceGroup: offer.pointsBefore ?? offer.points },
          salePrices: { orbyPriceGroup: offer.pointsBefore ? offer.points : null },
          childSKUs: [{ repositoryId: offer.sku }],
        };
      });
      return ok({ items, totalResults: found.length, category: { displayName: category } });
    }),
  };
};
