/*
 * Lets a customer turn an existing order into a recurring one, through JSON routes for the app and
 * an HTML form for the browser. The two sides differ in where the token comes from: a 'token'
 * header for the first, a cookie for the second. Either way the order is looked up together with
 * the customer, and prices and products are worked out from it at each request.
 */
import type { Customer } from '../../data/customers.ts';
import { escape, page } from '../../html.ts';
import type { Order } from '../../orders.ts';
import { cents, reais } from '../../prices.ts';
import { type Answer, type Call, type Feature, ok, unauthorized } from '../../routes.ts';

/**
 * These are both the buttons on the page and the values that the form's handler accepts, so the
 * two cannot drift apart.
 */
const frequencies = ['Toda semana', 'A cada 15 dias', 'Todo mês'];

/** Returns the token from the cookie that the app sets in the page. */
function tokenOf({ headers }: Call) {
  // The name has to start the header or follow "; ", so a cookie whose name merely ends in
  // USER_TOKENS does not match.
  const cookie = /(?:^|; )USER_TOKENS=([^;]*)/.exec(headers.cookie ?? '')?.[1];
  if (!cookie) return undefined;
  try {
    return (JSON.parse(decodeURIComponent(cookie)) as { access_token?: string }).access_token;
  } catch {
    // Broken percent encoding or JSON counts as not being signed in, and the page asks for a login
    // instead of failing.
    return undefined;
  }
}

/**
 * Prices are matched to lines by position, so both lists must have the same order. Ids are built
 * from the order's: the second line of order 12 gets 1201. Beyond 100 lines they would run into
 * those of the next order. A price_from of 0 means there is no reduction.
 */
const productsOf = ({ lines, prices, id: orderId }: Order) =>
  lines.map(({ product, offer, quantity }, i) => {
    const { unitPrice, unitPricePromotion } = prices[i]!;
    return {
      id: orderId * 100 + i,
      subscription_id: orderId,
      external_id: product.id,
      sku: String(product.sku),
      qty: quantity,
      unit_price: unitPricePromotion,
      price_from: unitPricePromotion < unitPrice ? unitPrice : 0,
      status: offer.stock > 0 ? 'active' : 'unavailable',
      name: product.name,
      image: `{origin}/api/image/produtos/${product.picture}.svg`,
    };
  });

/**
 * Recurring delivery created from an order, on the brand's page and in the app. The requests carry the token in a
 * header of its own.
 */
export const scheduledPurchase: Feature = ({ brand, accounts, orders }) => {
  // Wraps a handler so that it runs just for a known customer and gets that customer as its first
  // argument; otherwise the answer is "unauthorized".
  const withToken =
    (answer: (customer: Customer, call: Call) => Answer) =>
    (call: Call): Answer => {
      const customer = accounts.fromHeader(String(call.headers.token));
      return customer ? answer(customer, call) : unauthorized('Invalid access token');
    };
  // Returns both results, so that the page can tell a visitor who is not signed in from an order
  // that was not found. Without a customer no order is looked for.
  const find = (call: Call, order: unknown) => {
    const customer = accounts.fromHeader(tokenOf(call));
    return { customer, order: customer && orders.find(order, customer) };
  };
  const title = 'Compra programada';

  return {
    'GET /api/scheduled-purchase/api/v1/ru/customer/isvalid': withToken(() => ok({ hasAccess: true })),
    'POST /api/scheduled-purchase/api/v1/ru/subscription/create': withToken((customer, { body }) => {
      const order = orders.find(body?.orderid, customer);
      if (!order || !body?.label) return { status: 422, body: { message: 'subscription.invalid' } };
      const products = productsOf(order);
      // Products out of stock stay in the answer, marked 'unavailable', but count towards neither
      // the subtotal nor the savings.
      const active = products.filter(({ status }) => status === 'active');
      const sum = (amountOf: (product: (typeof products)[number]) => number) =>
        active.reduce((total, product) => total + product.qty * amountOf(product), 0);
      // Sums are made in cents and turned back at the end, which avoids rounding errors. Two units
      // at 800 cents, formerly 1000, give a subtotal of 1600 and savings of 400; with 500 for
      // freight the total is 2100.
      const subtotal = sum(({ unit_price }) => cents(unit_price));
      const saved = sum(({ price_from, unit_price }) => (price_from ? cents(price_from) - cents(unit_price) : 0));
      return ok({
        id: order.id,
        label: body.label,
        products,
        freight: order.freight,
        subtotal: reais(subtotal),
        saved: reais(saved),
        total: reais(subtotal + cents(order.freight)),
      });
    }),

    'GET /web/compra-programada': (call) => {
      const { customer, order } = find(call, call.query.get('orderId'));
      if (!customer) return page(brand, title, '<p>Entre na sua conta para programar esta compra.</p>', 200, true);
      if (!order) return page(brand, title, '<p>Não encontramos este pedido.</p>', 200, true);
      const rows = order.lines.map(({ product, quantity }) => {
        const picture = `<img src="/api/image/produtos/${product.picture}.svg" alt="" style="width:48px;margin:0">`;
        return `<tr><td width="60">${picture}<td>${escape(product.name)}<td nowrap>${quantity} un`;
      });
      const choices = frequencies.map(
        (name) =>
          `<button class="button" name="frequencia" value="${name}" style="width:100%;font:inherit;background:#fff">${name}</button>`,
      );
      // The form has no action, so it posts to this same address. It carries the order's id for
      // the lookup, while the customer reads the baseId.
      return page(
        brand,
        title,
        `<p>${escape(customer.firstName)}, receba de novo o pedido nº ${order.baseId}. De quanto em quanto tempo?</p>
        <form method="post"><input type="hidden" name="pedido" value="${order.id}">${choices.join('')}</form>
        <table>${rows.join('')}</table>`,
        200,
        true,
      );
    },
    'POST /web/compra-programada': (call) => {
      const { order } = find(call, call.body?.pedido);
      // Takes the text from the list rather than from the request, so the confirmation can show
      // nothing but one of the three choices.
      const frequency = frequencies.find((name) => name === call.body?.frequencia);
      // A visitor without a valid token ends here too, since find then returns no order.
      if (!order || !frequency) return page(brand, title, '<p>Não foi possível programar esta compra.</p>', 422, true);
      return page(
        brand,
        'Compra programada!',
        `<p>${frequency} você recebe o pedido nº ${order.baseId} de novo.</p>`,
        200,
        true,
      );
    },
  };
};
