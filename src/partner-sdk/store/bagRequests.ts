import { digitsOf } from '@/utils/digitsOf';
import { withoutNulls } from '@/utils/withoutNulls';

import { renewCartToken } from '../services/cartToken';
import { type ApiResponse, HttpError, isInProgress, isUnclear, RequestFailure, statusOf } from '../services/client';
import { publicApiClient } from '../services/clients';
import { MemberLeft } from '../services/member';
import { getCurrentVisit } from '../services/navigation';
import { BAG_PAYMENT, isOperationShown, mayStillRun, sentOperations } from '../services/operations';
import { report } from '../services/report';
import {
  addItemToCartFailure,
  addItemToCartSuccess,
  type BagItem,
  type BagOutcome,
  type BagRequest,
  BagTypes,
  type Cart,
  loadItemsBagFailure,
  loadItemsBagSuccess,
  type NewItem,
  removeItemFromCartFailure,
  removeItemFromCartSuccess,
  updateItemsFromCartFailure,
  updateItemsFromCartSuccess,
} from './bag';

const UNAUTHORIZED = 401;

/** Sends a request about the bag; after a 401 it renews the bag's token and sends it once more. */
export async function requestBag<T>(request: () => Promise<ApiResponse<T>>) {
  try {
    return (await request()).data;
  } catch (error) {
    if (!(error instanceof HttpError) || error.status !== UNAUTHORIZED) throw error;
    await renewCartToken();
    return (await request()).data;
  }
}

async function readBag() {
  const cart = await requestBag(() => publicApiClient.get<Cart | undefined>('cart/getCart'));
  if (!cart) throw new RequestFailure('an answer without a bag');
  // An empty bag may have null instead of a list.
  return withoutNulls(cart);
}

/** Returns the bag if its payment may still be carried out: it would also take what the member changes now. */
async function readBagInPayment() {
  if (await mayStillRun(BAG_PAYMENT)) {
    const cart = await readBag();
    if (cart.items?.length) return cart;
  }
  // The payment has emptied the bag, or was never carried out. The next payment is for another bag.
  await sentOperations.remove(BAG_PAYMENT);
  return undefined;
}

async function load(): Promise<BagOutcome> {
  return loadItemsBagSuccess(await readBag());
}

/** Changes the bag. After an error it loads the bag again, since the change may have been made all the same. */
async function change(
  request: () => Promise<ApiResponse<Cart | undefined>>,
  succeeded: (cart: Cart) => BagOutcome,
  failed: () => BagOutcome,
  isMade: (items: readonly BagItem[]) => boolean,
) {
  try {
    const cart = await requestBag(request);
    if (cart?.items) return succeeded(cart);
  } catch (error) {
    if (error instanceof MemberLeft) throw error;
    if (statusOf(error) === UNAUTHORIZED) return failed();
  }
  const cart = await readBag();
  return loadItemsBagSuccess(cart, isMade(cart.items ?? []) ? undefined : 'failed');
}

const countOf = (items: readonly BagItem[] = [], { catRefId, phone }: NewItem) =>
  items
    .filter((one) => one.catRefId === catRefId && digitsOf(one.additionalInfo?.phone) === digitsOf(phone))
    .reduce((sum, { quantity }) => sum + Number(quantity), 0);

/** Adds a prize. Without a clear response, compares the bag with the items before; undefined if they are unknown. */
async function add(item: NewItem, before: readonly BagItem[] | undefined): Promise<BagOutcome> {
  const visit = getCurrentVisit();
  let failure: unknown;
  try {
    const cart = await requestBag(() =>
      publicApiClient.submit<Cart | undefined>('cart/addItem', { items: [{ ...item }] }),
    );
    if (cart?.items) return addItemToCartSuccess(cart);
  } catch (error) {
    if (error instanceof MemberLeft) throw error;
    failure = error;
  }
  const isRefused = !!failure && !isUnclear(failure);
  const cart = isRefused || !before ? undefined : await readBag().catch(() => undefined);
  if (countOf(cart?.items, item) > countOf(before, item)) return addItemToCartSuccess(cart!);
  // The page below would cover the exchange of another prize. The bag shows what it holds.
  if (isOperationShown()) return addItemToCartFailure();
  visit.navigate(
    'ErrorStatus',
    // The prize may still be added after the bag was read.
    isRefused || (cart && !isInProgress(failure))
      ? {
          subtitle: 'Não foi possível colocar este prêmio na sua sacola.',
          buttonText: 'Voltar ao prêmio',
          redirect: () => visit.leaveTo('ProductDetail', { id: item.productId, skuRepositoryId: item.catRefId }),
        }
      : {
          title: 'Não sabemos se o prêmio está na sua sacola',
          subtitle: 'A resposta não chegou até aqui. Confira sua sacola antes de adicionar de novo.',
          buttonText: 'Ver sacola',
          redirect: () => visit.leaveTo('Bag'),
        },
  );
  return addItemToCartFailure();
}

function send(request: BagRequest, before: readonly BagItem[] | undefined) {
  switch (request.type) {
    case BagTypes.LOAD_CART:
      return load();
    case BagTypes.ADD_ITEM_TO_CART:
      return add(request.payload.data, before);
    case BagTypes.UPDATE_ITEM_FROM_CART: {
      const { id, quantity } = request.payload;
      return change(
        () => publicApiClient.post('cart/updateItem', { item: { quantity, commerceItemId: id } }),
        updateItemsFromCartSuccess,
        updateItemsFromCartFailure,
        (items) => items.some((item) => item.commerceItemId === id && Number(item.quantity) === quantity),
      );
    }
    case BagTypes.REMOVE_ITEM_FROM_CART:
      return change(
        () => publicApiClient.delete(`cart/${request.payload.id}`),
        removeItemFromCartSuccess,
        removeItemFromCartFailure,
        (items) => items.every((item) => item.commerceItemId !== request.payload.id),
      );
  }
}

/**
 * Sends the request and returns the resulting action; undefined if the member has signed out meanwhile. `before` are the
 * items of the bag so far; undefined if they couldn't be read.
 */
export async function handleBagRequest(
  request: BagRequest,
  before: readonly BagItem[] | undefined,
): Promise<BagOutcome | undefined> {
  try {
    const inPayment = request.type === BagTypes.LOAD_CART ? undefined : await readBagInPayment();
    return inPayment ? loadItemsBagSuccess(inPayment, 'inPayment') : await send(request, before);
  } catch (error) {
    if (error instanceof MemberLeft) return undefined;
    if (!(error instanceof HttpError || error instanceof RequestFailure)) report(error, { request: request.type });
    return loadItemsBagFailure();
  }
}
