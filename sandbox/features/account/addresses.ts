/*
 * Stores the delivery addresses of signed-in customers and returns the one used by their open
 * basket. A save looks up the address by id, builds a complete new record from the request, checks
 * it and only then replaces the list on the account. A refused save therefore leaves the list as
 * it was. New ids come from a counter that all customers share.
 */
import type { Address, Customer } from '../../data/customers.ts';
import { type Answer, content, type Feature, signedIn } from '../../routes.ts';
import { digitsOf, textOf } from '../../rules.ts';

const refusal = (errors: Record<string, string>): Answer => ({ status: 422, body: { errors } });

/** Postal codes never start with "000". */
const isCep = (cep: string) => /^(?!000)\d{8}$/.test(cep);

/**
 * Ignores case and outer spaces, so " Casa" and "casa" are the same name.
 */
const same = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

/**
 * Only initialAddress is carried over from the stored address. An edit must send all the other
 * fields again, and saving makes an inactive address active. The house number arrives as "number"
 * but is stored as "locationNumber".
 */
function addressFrom(sent: Record<string, unknown>, known: Address | undefined, id: number): Address {
  const text = (field: string) => textOf(sent[field]).trim();
  return {
    id,
    cep: digitsOf(sent.cep),
    name: text('name'),
    addressee: text('addressee'),
    street: text('street'),
    locationNumber: text('number'),
    complement: text('complement'),
    reference: text('reference'),
    neighborhood: text('neighborhood'),
    city: text('city'),
    state: text('state'),
    type: text('type') || 'homeAddress',
    active: true,
    initialAddress: known?.initialAddress ?? false,
  };
}

/** Delivery addresses of customers. The list itself belongs to the registration. */
export const addresses: Feature = (world) => {
  let nextId = 5001;

  function save({ account }: Customer, sent: Record<string, unknown>): Answer {
    // The comparison is strict: an id sent as text does not match a numeric one and ends in the
    // 404 below. Without an id, a new address is created.
    const known = account.addresses.find(({ id }) => id === sent.id);
    if (sent.id && !known) return { status: 404, body: { message: 'address.not.found' } };
    // The counter moves on before the checks, so a refused new address leaves a gap in the ids.
    const address = addressFrom(sent, known, known?.id ?? nextId++);
    // Leaves out the address itself, so that an edit can keep its name. Names of inactive
    // addresses can be used again.
    const others = account.addresses.filter(({ id, active }) => id !== address.id && active);
    const errors = {
      ...(!isCep(address.cep) && { cep: 'address.cep.not.found' }),
      ...(others.some(({ name }) => same(name, address.name)) && { name: 'address.unique.customer' }),
    };
    if (Object.keys(errors).length > 0) return refusal(errors);
    // Reports only the first empty field, in this order, and only once the postal code and the
    // name are accepted.
    const missing = (['name', 'addressee', 'street', 'locationNumber', 'neighborhood', 'city', 'state'] as const).find(
      (field) => !address[field],
    );
    if (missing) return refusal({ [missing]: 'address.required' });
    account.addresses = known
      ? account.addresses.map((other) => (other === known ? address : other))
      : [...account.addresses, address];
    return content(address);
  }

  return {
    // Address of the current basket, which the next one inherits. Empty for a basket that is collected in a store.
    'GET /api/ecommerce/:brand/v2/customer/:store/lastAddress': signedIn(({ customer, params }) => {
      // A basket without an address, or with one that is no longer active, gives null.
      const last = world.baskets.openOf(customer, params.store!)?.delivery.addressId;
      const address = customer.account.addresses.find(({ id, active }) => id === last && active);
      return content(address ? { address } : null);
    }),
    'POST /api/ecommerce/:brand/client/addresses/saveAddress': signedIn(({ customer, body }) =>
      save(customer, body ?? {}),
    ),
  };
};
