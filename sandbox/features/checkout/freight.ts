/*
 * Quotes freight for a list of products and a postal code. Both routes get their options from
 * `optionsFor` and differ in where they read the postal code and in the field names of the answer.
 * An empty list of options becomes a 422 answer.
 */
import { freightTo } from '../../freight.ts';
import { type Answer, type Call, content, type Feature } from '../../routes.ts';

const unreachable: Answer = { status: 422, body: { errors: { messages: ['quote.no.delivery.options'] } } };

const optionsFor = ({ body }: Call, zipCode: unknown) => {
  // A product without a quantity counts as one, so `[{ quantity: 2 }, {}]` adds up to 3. A missing
  // body or list gives 0.
  const products: readonly { quantity?: number }[] = body?.products ?? [];
  return freightTo(
    zipCode,
    products.reduce((sum, { quantity = 1 }) => sum + Number(quantity), 0),
  );
};

/** Freight from the distribution centre and from marketplace sellers. */
export const freight: Feature = () => ({
  'POST /api/ecommerce/:brand/delivery/ecom/quote': (call) => {
    const options = optionsFor(call, call.body?.zipCode);
    if (options.length === 0) return unreachable;
    return content({
      deliveryOptions: options.map(({ name, cost, days }) => ({ description: name, cost, estimateBusinessDays: days })),
    });
  },
  'POST /api/ecommerce/marketplace/delivery/v1/:brand/shipping/quote/:zipCode': (call) => {
    const options = optionsFor(call, call.params.zipCode);
    if (options.length === 0) return unreachable;
    return content({
      delivery: options.map(({ name, cost, days }) => ({ methodName: name, total: cost, estimateDays: days })),
    });
  },
});
