/*
 * Quotes the delivery of a product to a postal code, with one saga for each kind of sender:
 * distribution centre, seller or store. The first two turn a single answer into rows through
 * `rowsOf`; the store's saga joins two answers, the free slots and the offered delivery types. All
 * three end with `fetchScheduleSuccess`, which carries the groups of rows. Errors other than an
 * unreachable postal code are thrown on to the caller.
 */
import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getText } from '@/core/getText';
import { refusalOf } from '@/core/http/refusal';
import { requireList } from '@/core/http/requireValue';
import { select } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { ZOVDeliveryTitleTypes } from '@/features/checkout/deliveryOptions/deliveryNames';
import type { RawDeliveryOption } from '@/features/checkout/deliveryOptions/DeliveryOption';
import { DeliveryService } from '@/features/checkout/deliveryOptions/DeliveryService';
import { MarketplaceDeliveryService } from '@/features/checkout/deliveryOptions/MarketplaceDeliveryService';
import { Money } from '@/utils/Money';

import {
  type fetchProductScheduleOption1P,
  type fetchProductScheduleOption3P,
  type fetchProductScheduleOptionCDNal,
  fetchScheduleSuccess,
} from './actions';
import type { ScheduleEntry } from './DeliveryScheduleReducer';
import { selectDepartment } from './selectors';

/** One delivery option for a product. */
export interface ProductDeliveryRow {
  /** Text or text key. */
  readonly name: string;
  /**
   * Ready to show: an amount of money or the text for a free delivery.
   */
  readonly price: string;
  /** Number of business days, first day as "DD/MM", or a text. */
  readonly date: number | string;
}

/** Delivery options of one seller or store. */
export interface ProductDeliveryGroup {
  /**
   * Compared with `===` in `withStoreQuote`, so the number 7 and the string "7" are different
   * groups.
   */
  readonly id: number | string | undefined;
  /**
   * Empty if the sender doesn't reach the postal code.
   */
  readonly optionsSchedule: readonly ProductDeliveryRow[];
}

/**
 * Message by which the back-end says that it doesn't deliver to the postal code. It is compared
 * exactly.
 */
const UNREACHABLE = 'quote.no.delivery.options';

const deliveries = new DeliveryService();
const marketplace = new MarketplaceDeliveryService();

/**
 * Accepts a number or numeric text: "12.5" is formatted as 12.5 reais, while 0 and null both
 * become the text for a free delivery.
 */
export function formatFreightPrice(value: unknown) {
  const price = Number(value);
  return price ? Money.reais(price) : getText('common:free');
}

/**
 * Looks at the first message alone. The optional chain makes an error without messages count as a
 * different failure.
 */
const isUnreachable = (error: unknown) =>
  (refusalOf(error).errors?.messages as readonly unknown[] | undefined)?.[0] === UNREACHABLE;

/** Maps a quote to rows. Returns none if the postal code can't be reached. */
function* rowsOf<T>(
  quote: SagaGenerator<{ readonly content?: unknown } | null>,
  list: string,
  toRow: (option: T) => ProductDeliveryRow,
): SagaGenerator<readonly ProductDeliveryRow[]> {
  // `quote` is a generator that hasn't started yet. The request runs at the `yield*` below, inside
  // this block, so its failure is caught here.
  try {
    const answer = yield* quote;
    const options = (answer?.content as Readonly<Record<string, unknown>> | undefined)?.[list];
    // A missing list is an error, whereas an empty list is a valid answer that gives no rows.
    if (!Array.isArray(options)) throw new Error('the answer quotes nothing');
    return (options as readonly T[]).map(toRow);
  } catch (error) {
    // This refusal is an ordinary result for the customer, so it ends as an empty group and not as
    // a failed quote.
    if (isUnreachable(error)) return [];
    throw error;
  }
}

/**
 * `cost` is unknown because `formatFreightPrice` does the conversion.
 */
interface OfCentre {
  readonly description: string;
  readonly cost: unknown;
  readonly estimateBusinessDays: number;
}

/** For products that the store sells and the distribution centre sends. */
export function* quoteFromCentre({ zipCode, storeId, products }: ReturnType<typeof fetchProductScheduleOptionCDNal>) {
  // The department is fixed here, unlike in `quoteFromStore`, which takes it from the open store.
  const request = { zipCode, storeId, products, department: ZOVEcomTypeEnum.STORE };
  const optionsSchedule = yield* rowsOf<OfCentre>(
    call([deliveries, deliveries.getCDNalDeliveryOptions], request),
    'deliveryOptions',
    ({ description, cost, estimateBusinessDays }) => ({
      name: description,
      price: formatFreightPrice(cost),
      date: estimateBusinessDays,
    }),
  );
  // Sent even without rows. The list holds this one group; groups known before aren't merged in.
  yield* put(fetchScheduleSuccess({ productOptions: [{ id: storeId, optionsSchedule }] }));
}

interface OfSeller {
  readonly methodName: string;
  readonly total: unknown;
  readonly estimateDays: number;
}

/**
 * For products of a marketplace seller. It takes the same path as `quoteFromCentre`, but the
 * answer names its list `delivery` and the group is identified by the seller.
 */
export function* quoteFromSeller({ zipCode, sellerId, products }: ReturnType<typeof fetchProductScheduleOption3P>) {
  const optionsSchedule = yield* rowsOf<OfSeller>(
    call([marketplace, marketplace.getDeliveryOptions3P], { zipCode, sellerId, products }),
    'delivery',
    ({ methodName, total, estimateDays }) => ({
      name: methodName,
      price: formatFreightPrice(total),
      date: estimateDays,
    }),
  );
  yield* put(fetchScheduleSuccess({ productOptions: [{ id: sellerId, optionsSchedule }] }));
}

/** Returns the delivery types with a free slot, each with its first day and price. */
export const mapScheduledDeliveryTypes = (
  types: readonly RawDeliveryOption[],
  entries: readonly ScheduleEntry[],
): ProductDeliveryRow[] =>
  types.flatMap((type) => {
    // The two answers spell the key differently: `typeId` for the slots, `typeid` for the delivery
    // types.
    const entry = entries.find(({ typeId }) => typeId === type.typeid);
    // Keys such as "25/12/2025" keep the order in which they were added, so the first day is the
    // first one in the answer. No sorting takes place.
    const [first] = Object.entries(entry?.freightsScheduled ?? {});
    // `flatMap` drops the type when it gets an empty list. That covers a type without an entry as
    // well as an entry without days.
    if (!first) return [];
    const [day, freights] = first;
    // The spread comes first so that the fields below replace raw ones of the same name. For
    // "25/12/2025" the date becomes "25/12", and the price is that of the first hour on that day.
    return {
      ...type,
      name: ZOVDeliveryTitleTypes[type.name]?.title ?? type.name,
      date: day.slice(0, 'DD/MM'.length),
      price: formatFreightPrice(freights[0]?.freightValues[0]?.price),
    };
  });

/**
 * A function and not a constant, so the texts are looked up when a quote is made and not on
 * import.
 */
const pickUpRow = (): ProductDeliveryRow => ({
  name: getText('delivery-options:table-headers:drive-thru'),
  price: getText('common:free'),
  date: getText('delivery-options:table-headers:delivery-days'),
});

/** Replaces the store's rows in the known groups; drops those groups if the store isn't among them. */
export function withStoreQuote(
  known: readonly ProductDeliveryGroup[],
  rows: readonly ProductDeliveryRow[],
  id: ProductDeliveryGroup['id'],
): readonly ProductDeliveryGroup[] {
  // The pick-up row is added even if there are no other rows. With known groups A and B, a quote
  // for B gives A and the new B in the same order; a quote for C gives C alone.
  const group = { id, optionsSchedule: [...rows, pickUpRow()] };
  return known.some((one) => one.id === id) ? known.map((one) => (one.id === id ? group : one)) : [group];
}

/** For products that the store sells and sends itself. */
export function* quoteFromStore({
  zipCode,
  storeId,
  deliveryTypeId,
  isNal,
}: ReturnType<typeof fetchProductScheduleOption1P>) {
  const department = yield* select(selectDepartment);
  // Undefined without a basket group; the request is made all the same.
  const basketId = (yield* select(selectBasketGroup))?.id;
  const query = { department, zipCode, storeId, deliveryTypeId, basketId, isNal };
  // The two requests run one after the other. If either fails, nothing is put and the known groups
  // stay as they are.
  const slots = yield* call([deliveries, deliveries.getSchedule], query);
  const offered = yield* call([deliveries, deliveries.getDeliveryOptionsByZipCode], { zipCode, department, isNal });
  const rows = mapScheduledDeliveryTypes(
    requireList(offered?.content.deliveryTypes, 'deliveries'),
    requireList(slots?.content, 'slots') as readonly ScheduleEntry[],
  );
  // Read after both requests, so that a change to the groups made in the meantime isn't
  // overwritten with an older list.
  const known = yield* select(({ schedule }) => schedule.productOptions);
  yield* put(fetchScheduleSuccess({ productOptions: withStoreQuote(known, rows, storeId) }));
}
