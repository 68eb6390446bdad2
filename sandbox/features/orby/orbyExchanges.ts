/*
 * Shows what members received for their points, both as orders with items and as single vouchers.
 * The status of an item decides, through stateOf, whether it has a voucher to show and whether its
 * order counts as recent. The voucher list and the voucher detail share one conversion, and both
 * lists are cut into pages by the same helper. Nothing here changes an exchange.
 */
import { cancellationOf, stateOf, usageOf, voucherTexts } from '../../data/orby/exchanges.ts';
import { partners, sellerOf } from '../../data/orby/prizes.ts';
import { fromHost, MEMBER_API, notFound } from '../../orby.ts';
import type { Exchanged, OrbyOrder } from '../../orbyExchanges.ts';
import { type Feature, ok } from '../../routes.ts';

const imageOf = ({ prize }: Exchanged) => `{origin}/api/image/produtos/${prize.picture}.svg`;
/**
 * The partner comes first, followed by one entry for each option chosen in the offer.
 */
const variantOf = ({ offer }: Exchanged) => [
  { optionName: 'Navegue por parceiros', optionValue: partners[offer.partner] },
  ...Object.entries(offer.choice).map(([optionName, optionValue]) => ({ optionName, optionValue })),
];

/** Codes for the partner's till and the programme's support. */
function codesOf({ voucherNumber, prize, offer }: Exchanged) {
  // Derives the digits from the voucher number without its first character, so an item has the
  // same codes in every view. A numeric part of 12 gives 91851852, padded to 000091851852: the
  // partner code ends in "00 0091 8518" and the support code is 0000-9185-1852.
  const digits = String(Number(voucherNumber.slice(1)) * 7_654_321).padStart(12, '0');
  return {
    // Prizes that are sent to a phone have no code for the till.
    partner: prize.needsPhone
      ? null
      : `${offer.partner}${digits.slice(0, 2)} ${digits.slice(2, 6)} ${digits.slice(6, 10)}`,
    support: digits.slice(-12).replaceAll(/(\d{4})(?=\d)/g, '$1-'),
  };
}

function orderItem(item: Exchanged) {
  const { prize, offer, status } = item;
  // When the state has no voucher, the voucher number and both codes are sent as null, though the
  // item stays in the order.
  const { text, voucher } = stateOf(status);
  const { rules, steps } = usageOf(prize);
  const codes = codesOf(item);
  return {
    ProductNumber: prize.id,
    SkuId: offer.sku,
    VoucherNumber: voucher ? item.voucherNumber : null,
    TransactionPartnerID: `T${item.voucherNumber}`,
    StatusCode: status,
    VoucherCustomStatus: text,
    AlreadyRequestedCancellation: false,
    Description: prize.name,
    LongDescription: `<p>${prize.about}</p>`,
    HowToUse: steps,
    RedemptionRules: rules,
    VoucherImage: imageOf(item),
    PartnerName: sellerOf(prize, offer),
    Variant: variantOf(item),
    CurrencyAmount: offer.points,
    DiscountValue: null,
    CreationDate: item.createdAt,
    ExpirationDate: item.expiresAt,
    VoucherPartnerID: voucher ? codes.partner : null,
    SerialNumber: voucher ? codes.support : null,
  };
}

/**
 * The total is the sum of the points of the items' offers, computed on each request.
 */
const order = ({ number, createdAt, items }: OrbyOrder) => ({
  OrderNumber: `3000000${number}`,
  occOrderId: number,
  CreationDate: createdAt,
  totalItems: items.length,
  totalCurrencyAmount: items.reduce((sum, { offer }) => sum + offer.points, 0),
  Items: items.map(orderItem),
});

function voucher(item: Exchanged) {
  // The item must have a state with a voucher. Callers ensure this by taking items from
  // vouchersOf.
  const state = stateOf(item.status).voucher!;
  const codes = codesOf(item);
  return {
    VoucherNumber: item.voucherNumber,
    ProductNumber: item.prize.id,
    TransactionPartnerID_c: `T${item.voucherNumber}`,
    Description: item.prize.name,
    StatusCode: `ORA_VOUC_STATUS_${state}`,
    VoucherCustomStatus: voucherTexts[state],
    VoucherImage_c: imageOf(item),
    VoucherPartnerID_c: codes.partner,
    Serial_c: codes.support,
    CurrencyAmount: item.offer.points,
    CreationDate: item.createdAt,
    ExpirationDate_c: item.expiresAt,
  };
}

function voucherDetail(item: Exchanged) {
  const { prize, offer, createdAt } = item;
  // The detail view uses another name for the support code, so Serial_c is taken out and added
  // again as SerialNumber. The other fields stay as in the list.
  const { Serial_c, ...known } = voucher(item);
  const { rules, steps } = usageOf(prize);
  return {
    voucher: { ...known, SerialNumber: Serial_c },
    skuDetails: {
      repositoryId: offer.sku,
      seller: sellerOf(prize, offer),
      partnerCode: offer.partner,
      ...cancellationOf(prize, offer),
      productVariantOptions: variantOf(item),
      parentProducts: [{ showLocations: !!prize.isCollected, redemptionRules: rules, howToUse: steps }],
    },
    transactionDetails: {
      date: createdAt,
      points: offer.points,
      status: known.StatusCode === 'ORA_VOUC_STATUS_CANC' ? 'ORA_TXN_STAT_CNCL' : 'ORA_TXN_STAT_PROCESSED',
    },
  };
}

/**
 * Counts offset in items, not pages. With 12 entries, offset 10 and limit 5, it returns two items
 * and hasMore is false. A missing limit counts as 0 and gives an empty page.
 */
function pageOf<T>(all: readonly T[], query: URLSearchParams) {
  const offset = Number(query.get('offset'));
  const items = all.slice(offset, offset + Number(query.get('limit')));
  return { items, count: items.length, hasMore: offset + items.length < all.length };
}

/** Members' exchanges: orders from the bag, and single vouchers. */
export const orbyExchanges: Feature = ({ orby: { exchanges } }) => {
  // Leaves out items whose state has no voucher, which the conversion to a voucher couldn't
  // handle.
  const vouchersOf = (cpf: string) => exchanges.itemsOf(cpf).filter(({ status }) => stateOf(status).voucher);
  // One open item is enough to keep the whole order among the recent ones.
  const isRecent = ({ items }: OrbyOrder) => items.some(({ status }) => stateOf(status).isOpen);
  return {
    [`GET ${MEMBER_API}/member/:cpf/orders`]: fromHost(({ params, query }) => {
      // Each order falls in exactly one of two groups. Any status other than RECENT, or none, asks
      // for the orders without open items.
      const wantsRecent = query.get('status') === 'RECENT';
      // Filters before the conversion, because isRecent reads the stored items, which the
      // converted order no longer holds in that form.
      const found = exchanges.ordersOf(params.cpf!).filter((one) => isRecent(one) === wantsRecent);
      return ok(pageOf(found.map(order), query));
    }),
    [`GET ${MEMBER_API}/member/:cpf/orders/quantity`]: fromHost(({ params }) =>
      ok({ quantity: exchanges.countAvailable(params.cpf!) }),
    ),
    [`GET ${MEMBER_API}/members/:cpf/voucher`]: fromHost(({ params, query }) => {
      // The filter arrives as "StatusCode=" plus the full code. The prefix is removed, and the
      // rest must match exactly; without a filter all vouchers are returned.
      const wanted = query.get('q')?.replace('StatusCode=', '');
      const all = vouchersOf(params.cpf!).map(voucher);
      return ok(pageOf(wanted ? all.filter(({ StatusCode }) => StatusCode === wanted) : all, query));
    }),
    [`GET ${MEMBER_API}/members/:cpf/voucher/:id`]: fromHost(({ params }) => {
      // Searches the filtered list, so an item without a voucher gives notFound even when its
      // number matches.
      const found = vouchersOf(params.cpf!).find(({ voucherNumber }) => voucherNumber === params.id);
      return found ? ok(voucherDetail(found)) : notFound;
    }),
  };
};
