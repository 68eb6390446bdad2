/*
 * Turns an error from a cart change into at most one alert. Errors that need no message here are
 * dropped first, then an ordered cart is replaced, and what remains is matched to a title and
 * text.
 */
import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import type { TextKey } from '@/core/getText';
import { isNotFound, refusalOf, statusOf } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';

import { CartExpired } from './cartRequests';
import { replaceOrderedCart } from './replaceOrderedCart';

/** A price of 0 is an error in the store's data. */
export class WrongPrice extends Error {
  constructor() {
    super('the price is 0');
  }
}

/** The customer has already seen a message. */
export class SilentError extends Error {}

type AlertTexts = readonly [title: TextKey, text: TextKey];

const wrongPrice: AlertTexts = ['scan-and-go:price-zero-error-title', 'scan-and-go:price-zero-error-body'];
const unknown: AlertTexts = ['camera:alert:productnotfound:title', 'scan:product-not-find-alert:text'];
const slow: AlertTexts = ['scan-and-go:default-failed:title', 'scan-and-go:default-failed:text'];

/**
 * Texts for refusal codes that come with status 400. Other codes fall back to the general message.
 */
const texts: Readonly<Record<string, TextKey | undefined>> = {
  'quantity.on.store.exceeded': 'scan-and-go:cart:limit',
  'corpApi.variable.weight.price.unavailable': 'scan:product-not-find-alert:text',
};

/**
 * A 400 with 'quantity.on.store.exceeded' keeps the general title but gets the text about the
 * limit.
 */
function getErrorTexts(error: unknown): AlertTexts {
  if (error instanceof WrongPrice) return wrongPrice;
  if (isNotFound(error)) return unknown;
  const text = statusOf(error) === 400 && texts[refusalOf(error).error ?? ''];
  return text ? [slow[0], text] : slow;
}

/** Shows why the cart couldn't be changed. */
export function* showCartError(error: unknown) {
  if (error instanceof CartExpired || error instanceof SilentError || error instanceof SessionEnded) return;
  // Checked before the texts, since a not-found error may mean that the cart is ordered, not that
  // the product is unknown.
  if (yield* replaceOrderedCart(error)) return;
  const [title, text] = getErrorTexts(error);
  ZOVGlobalAlert.show({ v4: true, title, text, onConfirmText: 'scan:product-not-find-alert:confirm' });
}
