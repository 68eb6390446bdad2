/*
 * Tells the app how a cart can be paid: the forms and their combinations, the prices with the
 * chosen forms, the most that each form may cover, and the installments. The checkout routes run
 * through `answering`, which finds the customer's basket group before the handler works on it.
 * Amounts enter and leave in reais but are compared and split in cents. Voucher balances are
 * shared through `world.vouchers`, which is filled when the feature is created and read during
 * requests.
 */
import { type BasketGroup, Refusal } from '../../baskets.ts';
import { pricedGroup } from '../../cartPrices.ts';
import type { Customer } from '../../data/customers.ts';
import { type PaymentForm, paymentForms, PIX, VOUCHER } from '../../data/paymentForms.ts';
import { installments } from '../../installments.ts';
import { paymentShares } from '../../paymentShares.ts';
import { drawCardMark } from '../../pictures/cardMarks.ts';
import { reais } from '../../prices.ts';
import { type Answer, type Call, content, type Feature, signedIn } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Shopping vouchers in reais, by customer id. */
    vouchers: Map<string, number>;
  }
}

const idsOf = (forms: readonly { readonly id: number }[]) => forms.map(({ id }) => id);
const creditCards = paymentForms.filter(({ creditCard }) => creditCard);
const foodCards = paymentForms.filter(({ foodCard }) => foodCard);

/** A credit card can be combined with a food card, and the voucher with any card. */
function offered({ prefixes: _prefixes, ...form }: PaymentForm) {
  const thumbPath = `/bandeiras/${form.code}.svg`;
  return {
    ...form,
    thumbPath,
    associatedPaymentFormIds: [VOUCHER.id, ...idsOf(form.foodCard ? creditCards : foodCards)],
  };
}

/**
 * Missing, null or empty input counts as zero. Rounding is needed because the product can fall
 * just below a whole cent: 19.99 * 100 is 1998.9999999999998, which becomes 1999.
 */
const cents = (sent: unknown) => Math.round(Number(sent || 0) * 100);

const divided = (amount: number) =>
  installments(amount).map(({ quantity, interestRate, first, other, total }) => ({
    id: quantity,
    quantity,
    interestRate,
    firstInstallment: reais(first),
    otherInstallments: reais(other),
    totalValue: reais(total),
  }));
/**
 * Payment in one go, from an amount in cents: 1234 becomes 12.34. The null `id` sets it apart from
 * the entries of `divided`, which use their quantity as `id`.
 */
const single = (amount: number) => ({
  id: null,
  quantity: 1,
  interestRate: null,
  firstInstallment: amount / 100,
  otherInstallments: null,
  totalValue: amount / 100,
});

/**
 * Works by exclusion: a category is food unless its name contains one of these words, in upper or
 * lower case. A new non-food category therefore needs its word here.
 */
const isFood = (category: string) => !/limpeza|higiene|beleza|eletro|pet|casa/i.test(category);

/** Payment options of a cart, and its prices with them. */
export const payments: Feature = (world) => {
  const { accounts, baskets } = world;
  world.vouchers = new Map([[accounts.byCpf('52998224725')!.id, 20]]);

  // Both the search for the group and the handler run inside the `try`, so a handler can throw a
  // `Refusal` at any depth and it becomes an answer with its own code.
  const answering = (answer: (call: Call & { customer: Customer }, group: BasketGroup) => Answer) =>
    signedIn((call) => {
      try {
        return answer(call, baskets.find(call.params.group, call.customer));
      } catch (error) {
        // Other errors are thrown again, so that a programming error doesn't look like a refusal.
        if (!(error instanceof Refusal)) throw error;
        return { status: error.code, body: { code: error.code, error: error.message } };
      }
    });

  const priced = (group: BasketGroup, formIds: readonly unknown[]) => pricedGroup(world, group, formIds);
  // `toSorted` works on a copy, so the cart keeps its basket order. On a tie the earlier basket
  // wins, and a cart without baskets gives null.
  const mostExpensive = ({ baskets: all }: ReturnType<typeof priced>) =>
    all.toSorted((a, b) => b.totalPricePromotion - a.totalPricePromotion)[0]?.id ?? null;

  const path = '/api/ecommerce/:brand/v2/checkout';
  return {
    'GET /api/image/bandeiras/:file': ({ params }) => {
      const form = paymentForms.find(({ code }) => `${code}.svg` === params.file);
      if (!form) return { status: 404, body: { message: 'no such picture' } };
      return { status: 200, body: drawCardMark(form.name), headers: { 'content-type': 'image/svg+xml' } };
    },
    [`GET ${path}/paymentOptions/:group`]: answering(({ customer }, group) => {
      // A missing or zero balance leaves the voucher out of the forms below.
      const voucher = world.vouchers.get(customer.id);
      const hasPix = group.department !== 'adega';
      // `every` is true for an empty list, so a group without lines reports that a food card alone
      // is enough.
      const lines = group.baskets.flatMap((basket) => basket.lines);
      return content({
        canUseDoublePayment: true,
        canUseFoodCardOnly: lines.every(({ product }) => isFood(product.shelf.category.name)),
        expensiveBasketId: mostExpensive(priced(group, [])),
        paymentFormGroupList: [
          { code: 'otherCards', paymentFormList: paymentForms.filter(({ nurCard }) => !nurCard).map(offered) },
          { code: 'RUCard', paymentFormList: paymentForms.filter(({ nurCard }) => nurCard).map(offered) },
          {
            code: 'otherPaymentForms',
            paymentFormList: [
              ...(hasPix ? [PIX] : []),
              ...(voucher
                ? [
                    {
                      ...VOUCHER,
                      forceValue: voucher,
                      associatedPaymentFormIds: idsOf([...creditCards, ...foodCards]),
                    },
                  ]
                : []),
            ],
          },
        ],
      });
    }),
    [`POST ${path}/processOffer/:group`]: answering(({ customer, body }, group) => {
      const forms = (body?.paymentFormList ?? []) as { id: number }[];
      const cart = priced(group, idsOf(forms));
      const voucher = world.vouchers.get(customer.id) ?? 0;
      // These fields are spread after the cart below, so they win over cart fields of the same
      // name. The voucher value is capped by the balance: asking for 50 with a balance of 20 gives
      // 20, and without a voucher it is 0.
      const others = {
        voucherValue: Math.min(Number(body?.voucherValue ?? 0), voucher),
        expensiveBasketId: mostExpensive(cart),
        showcase: cart.showcase,
      };
      return content(
        group.department === 'ecom'
          ? { ...others, basketGroupProcessOfferOut: cart, baskets: cart.baskets.map(({ basketId }) => ({ basketId })) }
          : { ...cart, ...others },
      );
    }),
    [`POST ${path}/summarizePaymentMethodValues/:group`]: answering(({ body }, group) => {
      const forms = (body?.paymentFormList ?? []) as { id: number; foodCard: boolean }[];
      // The total depends on the chosen forms, so the group is priced with them before the limits
      // are worked out.
      const total = cents(priced(group, idsOf(forms)).totalPricePromotion);
      // Sums the available food lines. The sum is compared with `total`, so it has to be in cents
      // too.
      const food = group.baskets
        .flatMap((basket) => basket.lines)
        .filter((line) => isFood(line.product.shelf.category.name) && baskets.isAvailable(group, line))
        .reduce((sum, line) => sum + baskets.totalOf(group, line), 0);
      // The other card must pay at least a cent.
      const most = (isFoodCard: boolean) => Math.min(total - 1, isFoodCard ? food : Infinity);
      // With a total of 10000 cents, of which 6000 are food, a food card may pay up to 6000 and
      // another card up to 9999.
      return content({ paymentFormList: forms.map(({ id, foodCard }) => ({ id, maxValue: reais(most(foodCard)) })) });
    }),
    [`GET ${path}/installmentOptions/:group/:payment`]: answering(({ params, query }, group) => {
      // Outside `ecom` the amount in the query is divided as it is, without pricing the cart or
      // splitting it by basket.
      if (group.department !== 'ecom') return content(divided(cents(query.get('creditCardAmount'))));
      const cart = priced(group, [Number(params.payment)]);
      // Empty baskets are dropped once, here, because the shares below are matched to this list by
      // index.
      const filled = cart.baskets.filter(({ productList }) => productList.length > 0);
      const pair = { amount: cents(query.get('pairPaymentAmount')), isVoucher: query.get('isFoodCard') !== 'true' };
      // The card pays what the other payment leaves: a cart of 100.00 with 30.00 on the pair gives
      // 7000 cents.
      const card = { amount: cents(cart.totalPricePromotion) - pair.amount, isVoucher: false };
      // The card comes first in the list, so the first row of shares is the card's, with one
      // amount for each filled basket.
      const [parts = []] = paymentShares(
        [card, pair],
        filled.map(({ totalPricePromotion }) => cents(totalPricePromotion)),
      );
      return content({
        baskets: filled.map(({ id }, i) => ({
          basketId: id,
          installmentOptions: [single(parts[i]!), ...divided(parts[i]!)],
        })),
      });
    }),
  };
};
