/*
 * Reads and changes a member's bag. Each route goes through withCartToken, which supplies the
 * member, and the bag is looked up by MemberNumber. Successful changes answer with the whole bag,
 * so the caller needs no second request.
 */
import { MEMBER_API, notFound } from '../../orby.ts';
import { withCartToken } from '../../orbyBags.ts';
import { type Feature, ok } from '../../routes.ts';

/**
 * Upper limit for the quantity of one line, applied when a line is updated.
 */
const MOST = 15;
const refused = { status: 422, body: { message: 'The item cannot be added.' } };

/** Bag of the partner programme. */
export const orbyBag: Feature = ({ orby }) => {
  const { bags, prizes } = orby;
  const cartOf = (cpf: string) => ok(bags.recordOf(cpf));
  return {
    [`GET ${MEMBER_API}/cart/getCart`]: withCartToken(orby, ({ member }) => cartOf(member.MemberNumber)),

    [`POST ${MEMBER_API}/cart/addItem`]: withCartToken(orby, ({ member, body }) => {
      for (const { productId, catRefId, quantity, phone } of body?.items ?? []) {
        const prize = prizes.find(({ id }) => id === productId);
        const offer = prize?.offers.find(({ sku }) => sku === catRefId);
        // A new item must come with the string '1'. Larger quantities go through updateItem, which
        // expects a number instead.
        if (!prize || !offer || quantity !== '1' || offer.isSoldOut) return refused;
        if (prize.isWithoutBag || prize.obstacle === 'bagRefusal') return refused;
        // The phone must be present exactly when the prize needs one: "(11) 91234-5678" passes for
        // such a prize and is refused for any other.
        if (!!prize.needsPhone !== /^\(\d{2}\) \d{5}-\d{4}$/.test(phone ?? '')) return refused;
        bags.add(member.MemberNumber, prize, offer, phone);
      }
      return cartOf(member.MemberNumber);
    }),

    [`POST ${MEMBER_API}/cart/updateItem`]: withCartToken(orby, ({ member, body }) => {
      const { commerceItemId, quantity } = body?.item ?? {};
      // Searches only this member's lines, so an id from another bag gives notFound.
      const line = bags.linesOf(member.MemberNumber).find((one) => one.commerceItemId === commerceItemId);
      if (!line) return notFound;
      // Accepts whole numbers from 1 to 15. Zero is an error here, since removal has its own
      // route.
      if (!Number.isInteger(quantity) || quantity < 1 || quantity > MOST) return { status: 400, body: {} };
      line.quantity = quantity;
      return cartOf(member.MemberNumber);
    }),

    [`DELETE ${MEMBER_API}/cart/:item`]: withCartToken(orby, ({ member, params }) => {
      bags.remove(member.MemberNumber, params.item!);
      return cartOf(member.MemberNumber);
    }),

    [`GET ${MEMBER_API}/cart/payment/options`]: withCartToken(orby, ({ headers }) =>
      headers.requestid === '22'
        ? ok({ options: [], minimumPurchaseValue: 0, difference: 0 })
        : { status: 400, body: {} },
    ),
  };
};
