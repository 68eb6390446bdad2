/*
 * Lists the deliveries that reach a postal code in a department, with one entry for each pair of
 * type and store that the lookup returns. The route maps each pair to the app's fields, and
 * `windowOf` adds the start and end of the delivery time.
 */
import { names } from '../../data/brands.ts';
import { type DeliveryType, deliveriesTo } from '../../data/deliveries.ts';
import { content, type Feature, signedIn } from '../../routes.ts';

const two = (value: number) => String(value).padStart(2, '0');
const timeOf = (time: Date) => `${two(time.getHours())}:${two(time.getMinutes())}`;

/** Returns the earliest delivery time. */
function windowOf({ slots, withinMinutes }: DeliveryType) {
  // A type with `withinMinutes` counts from the current time instead of reading its slots: 90
  // minutes at 14:05 give `14h05` and `15:35`. Zero falls through to the slots.
  if (withinMinutes) {
    const now = Date.now();
    return { ini: timeOf(new Date(now)).replace(':', 'h'), end: timeOf(new Date(now + withinMinutes * 60_000)) };
  }
  const [first] = slots();
  return first ? { ini: `${two(first.from)}:00`, end: `${two(first.until)}:00` } : { ini: null, end: null };
}

/** Delivery types for a postal code. `features/stores/` serves their slots. */
export const deliveries: Feature = ({ brand }) => ({
  'GET /api/ecommerce/:brand/delivery/:department/:cep': signedIn(({ params }) =>
    content({
      deliveryTypes: deliveriesTo(params.cep!, params.department!).map(({ type, store }) => ({
        typeid: type.typeid,
        storeid: store.id,
        name: type.name,
        isAvailable: type.slots().length > 0,
        storeName: `${names[brand].store} - ${store.name}`,
        erpCode: String(store.id).padStart(4, '0'),
        text: type.text ?? null,
        ...windowOf(type),
      })),
    }),
  ),
});
