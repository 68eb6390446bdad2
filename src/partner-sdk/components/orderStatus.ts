/*
 * Translates status codes from the back-end into an icon with two colours. There is one table for
 * orders of the bag and one for single vouchers, each with its own lookup function. Codes that a
 * table doesn't contain get the waiting clock, so a new code needs an entry to look different.
 */
import type { IconName } from '../design-system/icons/Icon';
import { OrbyThemeDefault } from '../design-system/theme';

const { greys, status } = OrbyThemeDefault.colorsOrby;

/** Icon and colours for the status of an order or voucher. */
export interface StatusAppearance {
  readonly icon: IconName;
  readonly iconColor: string;
  readonly textColor: string;
}

/**
 * The text takes the darker shade of the icon's colour.
 */
const done: StatusAppearance = { icon: 'check-circle', iconColor: status.success, textColor: status.successDark };
const cancelled: StatusAppearance = { icon: 'ban', iconColor: status.error, textColor: status.errorDark };
/**
 * A function, because the grey states differ only in their icon.
 */
const neutral = (icon: IconName): StatusAppearance => ({ icon, iconColor: greys.grey8, textColor: greys.grey8 });
/**
 * Both lookups fall back to this, also for a null or undefined code.
 */
const waiting = neutral('clock');

/**
 * Codes must match exactly, including case: "submitted" would give the clock, "SUBMITTED" the
 * check mark.
 */
const ordersOfTheBag = new Map([
  ['SUBMITTED', done],
  ['PAYMENT_APPROVED', done],
  ['SELLER_APPROVED', done],
  ['DELIVERY_IN_PROGRESS', done],
  ['CANCELLED_PAYMENT', cancelled],
  ['CANCELLED_SUBORDER_MANUAL', cancelled],
  ['CANCELLED_SUBORDER_SELLER', cancelled],
  ['CANCELLED_ANTI_FRAUD', cancelled],
  ['EXPIRED_VOUCHER', cancelled],
  // The back-end uses both spellings.
  ['CANCELLED_SELLER', cancelled],
  ['CANCELLED_SELLERC', cancelled],
  ['CANCELLED_SUBORDER_CLIENT', cancelled],
  ['COMPLETED_SHIPMENT', neutral('store')],
]);
/**
 * Kept apart from the bag's codes, so the caller has to pick the right lookup: "SUBMITTED" looked
 * up here gives the clock.
 */
const singleVouchers = new Map([
  ['ORA_VOUC_STATUS_AVLBL', done],
  ['ORA_VOUC_STATUS_USED', neutral('store')],
  ['ORA_VOUC_STATUS_EXPR', neutral('calendar-times')],
  ['ORA_VOUC_STATUS_CANC', cancelled],
]);

/** Returns the appearance for orders placed with the bag. */
export const getProductDetailStatus = (statusCode: string | null | undefined) =>
  ordersOfTheBag.get(statusCode ?? '') ?? waiting;

/** Returns the appearance for vouchers exchanged without the bag. */
export const getProductDetailStatusNotCart = (statusCode: string | null | undefined) =>
  singleVouchers.get(statusCode ?? '') ?? waiting;
