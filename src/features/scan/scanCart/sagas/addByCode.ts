import { call, delay, put, race, take } from 'typed-redux-saga';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { HttpError } from '@/core/http/HttpClient';
import { isRefused } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { ProductService } from '@/features/catalogue/products/ProductService';
import { scanProductBarcodeFinished, setScanProductPreview } from '@/features/scan/scanProduct/actions';
import { EcomProductHelper } from '@/utils/EcomProductHelper';
import { readNumber } from '@/utils/readNumber';

import { type addProductByCode, GET_CART_SUCCESS } from '../actions';
import type { ScanBasket } from '../CartReducer';
import { ScanGoCartService } from '../ScanGoCartService';
import {
  currentCart,
  handleCartResponse,
  POLL_TIMEOUT_MS,
  marketplace,
  POLL_DELAY_MS,
  loadCart,
  loadCartWithRetry,
  requireValidCart,
} from './cartRequests';
import { checkBuyLimit, throwLimitReached } from './changeUnits';
import { SilentError, showCartError, WrongPrice } from './showCartError';

const CODE_LENGTH = 13;
const MAX_LINES = 30;

const service = new ScanGoCartService();
const products = new ProductService();

/** `id` comes from another back-end, which may send it as text. */
const lineOf = ({ productList }: ScanBasket, id: unknown) => productList.find((line) => line.id === readNumber(id));

/** Returns 0 if the search fails: the request that adds the product tells whether it exists. */
async function findProductId(code: string) {
  try {
    return (await products.getIdByEan(code))?.content?.[0]?.productId ?? 0;
  } catch {
    return 0;
  }
}

function checkLineLimit({ productList, limitQuantity }: ScanBasket) {
  if (productList.length + 1 < (limitQuantity || MAX_LINES)) return;
  ToastrService.show('scan-and-go:cart:limit');
  throw new SilentError();
}

/** Returns the line whose quantity has grown; only that of the given product if its id is known. */
const findIncreasedLine = (before: ScanBasket, after: ScanBasket, id: unknown) =>
  after.productList.find(
    (line) => (!id || line.id === readNumber(id)) && line.quantity > (lineOf(before, line.id)?.quantity ?? 0),
  );

/**
 * Whether the stock or the purchase limit is reached: the back-end then leaves the line as it is, with a successful
 * response.
 */
const isLimited = (line?: ScanAndGoProduct) => !!line?.limitedByStockLimit || !!line?.limitedByBuyLimit;

/**
 * Waits until the cart contains the added product. The live channel reports that, and if it is down the cart is
 * fetched.
 */
function* waitForCartLine(before: ScanBasket, id: unknown) {
  const end = Date.now() + POLL_TIMEOUT_MS;
  while (Date.now() < end) {
    const cart = yield* currentCart();
    const line = findIncreasedLine(before, cart, id);
    if (line) return line;
    if (cart !== before && isLimited(lineOf(cart, id))) throwLimitReached();
    const { isLate } = yield* race({ isLate: delay(POLL_DELAY_MS), hasNews: take(GET_CART_SUCCESS) });
    if (!isLate) continue;
    try {
      yield* loadCart();
    } catch {
      // Retried in the next round.
    }
  }
  throw new Error('the product did not appear in the cart');
}

/** Returns the product's id; undefined if the response was lost, and possibly the request. */
function* requestUnit(basketGroupId: ScanBasket['basketGroupId'], eanCode: string) {
  try {
    return (yield* call([service, service.addProductByEanPreview], basketGroupId, { eanCode, quantity: 1 }))?.id;
  } catch (error) {
    if (!(error instanceof HttpError) || isRefused(error)) throw error;
    return undefined;
  }
}

function* addUnit(code: string): Generator<unknown, ScanAndGoProduct, any> {
  const cart = yield* requireValidCart();
  const known = yield* call(findProductId, code);
  const line = lineOf(cart, known);
  if (line) checkBuyLimit(line, 1);
  else checkLineLimit(cart);
  const id = yield* requestUnit(cart.basketGroupId, code);
  if (id === undefined) {
    const added = findIncreasedLine(cart, yield* loadCartWithRetry(), known);
    if (!added) throw new Error('the product was not added');
    return added;
  }
  return yield* waitForCartLine(cart, id);
}

/** Removes a product whose price is 0, since that is an error in the store's data. */
function* checkPrice(line: ScanAndGoProduct) {
  if (!EcomProductHelper.isProductWithWrongPrice(line)) return;
  const { basketGroupId } = yield* currentCart();
  try {
    yield* handleCartResponse(
      yield* call([marketplace, marketplace.updateProduct], basketGroupId, line.id, { quantity: 0 }),
    );
  } catch (error) {
    // Without a connection the product stays in the cart; the customer still gets the message.
    if (error instanceof SessionEnded) throw error;
  }
  throw new WrongPrice();
}

/** Adds one unit of the product with this bar code, which was scanned or chosen from the coffee menu. */
export function* addByCode({ payload: { ean, setCardButtonLoader } }: ReturnType<typeof addProductByCode>) {
  try {
    const line = yield* addUnit(ean.padStart(CODE_LENGTH, '0'));
    yield* checkPrice(line);
    ProductAnalytics.addToCart({ product: line, quantity: 1, appOrigin: ZOVAppProductEnum.SCAN_AND_GO });
    yield* put(setScanProductPreview(line));
  } catch (error) {
    yield* put(scanProductBarcodeFinished());
    yield* showCartError(error);
  } finally {
    setCardButtonLoader(false);
  }
}
