/*
 * Serves the store data: the list, the nearest stores, a small map page, and the pick-up points
 * with their time slots. Requests with a position go through storesFrom, which supplies the stores
 * with their distances; the others read the fixed list directly. Store routes send records without
 * the split address fields, whereas the pick-up routes build their own shape with ids derived from
 * the store's id. The schedule route first looks for an existing order and only then falls back to
 * the delivery type, zip code or store in the query.
 */
import { names } from '../../data/brands.ts';
import { PICK_UP, schedulesOf } from '../../data/deliveries.ts';
import { barrelOf, freightsOf, nextSlots } from '../../data/slots.ts';
import { distanceKm, type ShopStore, type Store, stores, storesFrom } from '../../data/stores.ts';
import { page } from '../../html.ts';
import { type Call, content, type Feature, ok, signedIn } from '../../routes.ts';

/** Maximum distance of a store that counts as near. */
const NEAR_KM = 100;

/** Vila Olímpia offers no pick-up. */
const WITHOUT_PICK_UP = 111;
/** Consolação's last slots have just been taken, although the lists still contain them. */
const SOLD_OUT = 108;

/** Removes the fields that the store back-end doesn't have: its addresses are a single line. */
function storeRecord(store: ShopStore): Store {
  const { street: _street, address_number: _number, zip: _zip, state: _state, ...others } = store;
  return others;
}

/**
 * A missing parameter counts as 0, because Number(null) is 0, and not as an unknown position.
 */
const positionOf = ({ query }: Call, latitude: string, longitude: string) => ({
  latitude: Number(query.get(latitude)),
  longitude: Number(query.get(longitude)),
});

/**
 * Keeps the order in which storesFrom returns the stores; the features route takes the first entry
 * as the nearest.
 */
const near = (call: Call) => storesFrom(positionOf(call, 'lat', 'lng')).filter(({ distance }) => distance <= NEAR_KM);

/**
 * Splits letters from their accents and drops the accents, so "São" becomes "sao" and can be found
 * without typing them.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const slotsAt = ({ id }: Store) => (id === WITHOUT_PICK_UP || id === SOLD_OUT ? [] : nextSlots());

/**
 * Pages count from 0. With 5 entries and size 4, page 1 has end 8 and holds the fifth entry alone,
 * with last true. A page beyond the end is empty and also last.
 */
function pageOf<T>(list: readonly T[], number: number, size: number) {
  const end = (number + 1) * size;
  return { content: list.slice(end - size, end), number, size, totalElements: list.length, last: end >= list.length };
}

/** The physical stores, and those that offer pick-up. */
export const physicalStores: Feature = (world) => {
  const { brand } = world;
  const nameIn = (department: string | undefined, { name }: Store) =>
    department === 'cozivo' ? `Cozivo-${name}` : `${names[brand].store} - ${name}`;

  const map = ({ query }: Call) => {
    // Expects "latitude,longitude". Without a comma the longitude stays NaN.
    const [latitude = NaN, longitude = NaN] = (query.get('query') ?? '').split(',').map(Number);
    // The position must lie within 0.1 km of a store, which tolerates rounded coordinates.
    const [found] = storesFrom({ latitude, longitude }).filter(({ distance }) => distance < 0.1);
    const text = found ? `<h2>${found.name}</h2><p>${found.address}, ${found.city}</p>` : '<p>Não há nada aqui.</p>';
    return page(brand, 'Mapa', text);
  };

  return {
    'GET /web/mapa': map,
    'GET /web/maps/search/': map,
    // With a store's number the response is that store, not a list.
    'GET /api/store/:brand/stores': signedIn(({ query }) => {
      if (!query.has('stores_num')) return ok(stores.map(storeRecord));
      const store = stores.find(({ number }) => number === Number(query.get('stores_num')));
      return store ? ok(storeRecord(store)) : { status: 404, body: { message: 'store.notFound' } };
    }),
    'GET /api/store/:brand/stores/nearest': (call) => ok(near(call).map(storeRecord)),
    'GET /api/store/:brand/stores/nearest-pageable': (call) => {
      const found = near(call).map(storeRecord);
      // A missing pageNumber becomes 0, the first page; a missing, zero or unreadable pageSize
      // becomes 20.
      return ok(pageOf(found, Number(call.query.get('pageNumber')), Number(call.query.get('pageSize')) || 20));
    },
    'GET /api/store/:brand/stores/nearest/features': signedIn((call) => {
      // With no store in range, nearest is undefined and all three features are false.
      const [nearest] = near(call);
      return ok({
        mobile_payment: !!nearest?.mobile_payment,
        caixa_express: !!nearest?.caixa_express,
        telvo_delivery: nearest?.city === 'São Paulo',
      });
    }),
    'GET /api/store/:brand/stores/by-tickets-avaliable': signedIn(() =>
      ok(stores.filter((store) => store.tickets_available).map(({ number }) => number)),
    ),

    'GET /api/ecommerce/:brand/v2/delivery/:department/driveThruAvailableBarrel': signedIn((call) => {
      const { query, params } = call;
      // Name and city go through the same conversion below, so both sides compare alike. Without a
      // filter the string is empty and every store matches.
      const filter = plain(query.get('filter') ?? '');
      // Without a latitude the stores keep the order of the fixed list and each distance is null.
      const place = query.get('latitude') ? positionOf(call, 'latitude', 'longitude') : undefined;
      // Distances are sent in whole metres, so 1.25 km becomes 1250. A store without pick-up
      // remains in the list with a null barrel, while the sold-out store still shows one and
      // reveals its lack of slots only in the schedule.
      const found = (place ? storesFrom(place) : stores)
        .filter(({ name, city }) => plain(name).includes(filter) || plain(city).includes(filter))
        .map((store) => ({
          id: store.id,
          store_id: store.id,
          store_name: nameIn(params.department, store),
          text: store.name,
          typeid: PICK_UP.typeId,
          addressId: 70_000 + store.id,
          erp_code: String(store.id).padStart(4, '0'),
          zip: store.zip,
          street: store.street,
          address_number: store.address_number,
          city: store.city,
          state: store.state,
          latitude: store.latitude,
          longitude: store.longitude,
          distance: place ? Math.round(1000 * distanceKm(place, store)) : null,
          barrel: store.id === WITHOUT_PICK_UP ? null : barrelOf(nextSlots()[0]!),
        }));
      return content(pageOf(found, Number(query.get('page')), Number(query.get('size')) || 4));
    }),
    'GET /api/ecommerce/:brand/delivery/:department/schedule': signedIn(({ params, query, customer }) => {
      // An order found for the basket decides the slots by itself; delivery type, zip code and
      // store are then ignored.
      const order = world.orders.find(query.get('basketId'), customer);
      if (order) return content(world.orders.slotsFor(order));
      const typeId = Number(query.get('deliveryTypeId'));
      // Other delivery types depend on the department and zip code, not on a store.
      if (typeId !== PICK_UP.typeId) {
        return content(schedulesOf(params.department!, query.get('zipCode') ?? '', typeId));
      }
      const store = stores.find(({ id }) => id === Number(query.get('storeId')));
      if (!store) return content([]);
      // A store without slots is still sent as an entry; only the list given to freightsOf is
      // empty.
      const freightsScheduled = freightsOf(slotsAt(store), PICK_UP.name, store.id);
      return content([{ ...PICK_UP, regionName: store.name, freightsScheduled }]);
    }),
    'GET /api/ecommerce/:brand/v2/stores/:department/:id': signedIn(({ params }) => {
      // The ids must be built as in the barrel list, so that both routes describe the same pick-up
      // point: store 111 gets addressId 70111 and erp_code "0111".
      const store = stores.find(({ id }) => id === Number(params.id));
      if (!store) return { status: 404, body: { message: 'store.notFound' } };
      return ok({
        id: store.id,
        storeId: store.id,
        name: nameIn(params.department, store),
        displayName: store.name,
        typeId: PICK_UP.typeId,
        addressId: 70_000 + store.id,
        erp_code: String(store.id).padStart(4, '0'),
        zipCode: store.zip,
        street: store.street,
        number: store.address_number,
        city: store.city,
        state: store.state,
        latitude: store.latitude,
        longitude: store.longitude,
      });
    }),
  };
};
