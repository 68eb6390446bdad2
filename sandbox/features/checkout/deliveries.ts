import { names } from '../../data/brands.ts';
import { type DeliveryType, deliveriesTo } from '../../data/deliveries.ts';
import { content, type Feature, signedIn } from '../../routes.ts';

const two = (value: number) => String(value).padStart(2, '0');
const timeOf = (time: Date) => `${two(time.getHours())}:${two(time.getMinutes())}`;

/** When the goods come at the earliest. */
function windowOf({ slots, withinMinutes }: DeliveryType) {
  if (withinMinutes) {
    const now = Date.now();
    return { ini: timeOf(new Date(now)).replace(':', 'h'), end: timeOf(new Date(now + withinMinutes * 60_000)) };
  }
  const [first] = slots();
  return first ? { ini: `${two(first.from)}:00`, end: `${two(first.until)}:00` } : { ini: null, end: null };
}

/** Who brings the goods to a postal code. Their slots are told beside those of the stores. */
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
