/*
 * Loads products for the product page and for the information page of a scanned barcode. Opening a
 * product pushes the page, closes the cart, loads the product for the current shop and then
 * reports the view. The grocery shop also puts actions for instalments and the card price, which
 * return to watchers of this same saga. A barcode scanned for the shop is turned into a product id
 * and put as an ordinary opening. A newer action cancels an unfinished run of the same type, and
 * `guarded` receives the action that records a failure.
 */
import { Platform } from 'react-native';
import { all, call, delay, put, takeLatest } from 'typed-redux-saga';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { LinxEventsService } from '@/analytics/services/LinxEventsService';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { isNotFound } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { SessionEnded } from '@/core/http/SessionEnded';
import { watchSession } from '@/core/http/token';
import { CategoryProduct, type ProductFields } from '@/core/models/CategoryProduct';
import { pushToProductDetailAdega } from '@/core/navigation/adegaStack';
import { pushToCozivoOrdersProductDetail } from '@/core/navigation/cozivoOrdersStack';
import { pushToStoreProductDetail } from '@/core/navigation/ecomStack';
import { pushToProductInformation } from '@/core/navigation/fidelityStack';
import { goBack, watchScreen } from '@/core/navigation/navigate';
import { pushToSameHourProductDetail } from '@/core/navigation/sameHourStack';
import { guarded } from '@/core/saga';
import { ACTION_SEARCH_PRODUCT_BY_ID, searchStoreProductById } from '@/core/shop/requests';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { IS_RU } from '@/environments/brand';
import { selectIsMember, selectUser } from '@/features/account/customer/selectors';
import type { Content } from '@/features/catalogue/products/livePrices';
import { NALProductService } from '@/features/catalogue/products/NALProductService';
import { type InstallmentOption, ProductService } from '@/features/catalogue/products/ProductService';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { SearchService } from '@/features/catalogue/search/SearchService';
import { closeCartIfReady } from '@/features/checkout/cart/actions';
import { uniqueDeviceId } from '@/platform/device/deviceInfo';
import { digitsOf } from '@/utils/digitsOf';

import {
  ACTION_CHECK_PRODUCT_IS_NUR,
  ACTION_PRODUCT_INSTALLMENT_OPTIONS,
  ACTION_SEARCH_FOR_PRODUCT,
  ACTION_SEARCH_FOR_PRODUCT_STORE,
  checkProductIsNur,
  checkProductIsNurFailed,
  checkProductIsNurSuccess,
  cleanStoreProductDetail,
  loading,
  searchInstallmentOptions,
  searchInstallmentOptionsFailed,
  searchInstallmentOptionsSuccess,
  type searchProduct,
  type searchProductStore,
  searchStoreProductByIdFailed,
  searchStoreProductByIdSuccess,
  showDetailFailed,
  showDetailSuccess,
  storeBlockLoader,
} from './actions';
import { readScannedProduct } from './readScannedProduct';

type Opened = ReturnType<typeof searchStoreProductById>;

/** Waits for the screen transition, which stutters while a page renders. Browsers have none. */
const SLIDE_MS = Platform.OS === 'web' ? 0 : 500;

const products = new ProductService();
const nalProducts = new NALProductService();
const linxEvents = new LinxEventsService();
const search = new SearchService();

/**
 * Both view reports end here when they fail, so the product already shown isn't affected.
 */
const ignore = (error: unknown) => reportHandled(error, 'report of a viewed product');

/**
 * The calls stand in the order of `withEcom`'s shops, and `openProduct` lists its loaders in the
 * same order. Swapping a pair in one place would load one shop's product on another shop's page.
 */
function* openPage({ payload }: Opened) {
  yield* withEcom(
    call(pushToStoreProductDetail, payload),
    call(pushToProductDetailAdega, payload),
    call(pushToSameHourProductDetail, payload),
    call(pushToCozivoOrdersProductDetail, payload),
  );
}

/** Also requests the instalments and the card's discount at once: shown later, they would move the counter. */
function* loadGroceryProduct(action: Opened) {
  // Without a preview both values are undefined, and nothing is requested ahead of the product.
  const { price, sku } = action.payload.preview ?? {};
  if (IS_RU && price) yield* put(searchInstallmentOptions({ productPrice: price, nurProductPrice: null }));
  if (sku) yield* put(checkProductIsNur(sku));
  yield* loadProduct(action, ZOVEcomTypeEnum.STORE);
  // Read only now, because `loadProduct` has just put the product into the state. The card check
  // is skipped if the preview's sku already started it.
  const { sku: loadedSku } = yield* select((state) => state.productDetail.storeProduct);
  if (!sku && loadedSku) yield* put(checkProductIsNur(loadedSku));
}

function* loadProduct({ payload }: Opened, ecomType: ZOVEcomTypeEnum) {
  const storeId = yield* select(selectSalesStoreId);
  const isMember = yield* select(selectIsMember);
  // Only the wine store is served by `products` here; the other three types go through
  // `nalProducts`.
  const service = ecomType === ZOVEcomTypeEnum.ADEGA ? products : nalProducts;
  // Both run at once. With a slide of 500 ms, an answer after 200 ms waits for the remaining 300,
  // and one after 800 ms isn't held up. A failed request ends the wait immediately.
  const { answer } = yield* all({
    answer: call([service, service.searchProduct], payload.productId, storeId, ecomType, isMember),
    slide: delay(SLIDE_MS),
  });
  const product = new CategoryProduct((answer as Content | null)?.content as object | null | undefined);
  // An empty answer still makes a `CategoryProduct`, but one without an id. Throwing here sends it
  // down the same path as a failed request.
  if (!product.id) throw new Error('the answer holds no product');
  const sponsoredTag = ecomType === ZOVEcomTypeEnum.STORE ? payload.sponsoredTag : undefined;
  // Copies the fields into a plain object, so the state holds no class instance. Analytics below
  // still gets the instance itself.
  const record: ProductFields = Object.assign({}, product, { sponsoredTag });
  yield* put(searchStoreProductByIdSuccess(record));
  ProductAnalytics.productDetail(product, ecomType);
}

/** Reports the view to the search service, which ranks products by it. */
function* reportView({ payload: { productId, trackingId } }: Opened) {
  const id = yield* select((state) => selectUser(state)?.bpartner);
  // The async wrapper also turns a failure to get the device id into a rejection, which the
  // `catch` below handles.
  const view = async () =>
    linxEvents.viewProductEvent({
      sku: String(productId),
      pid: productId,
      user: { id },
      deviceId: await uniqueDeviceId(),
    });
  // Not yielded, so the saga neither waits for the report nor fails with it.
  view().catch(ignore);
  if (trackingId) search.trackingSearchEvents({ trackingId }).catch(ignore);
}

function* openProduct(action: Opened) {
  const { shouldNavigateToScreen } = action.payload;
  // A retry passes false, as its page is already open. A failure then leaves the page in place and
  // shows no message.
  if (shouldNavigateToScreen) yield* openPage(action);
  // Closes the cart right away, as it may cover the new page. Later this could close a cart that was opened meanwhile.
  yield* put(closeCartIfReady());
  // Both watches start after the page was pushed and before the request, so they refer to the new
  // page and to the session the request uses.
  const isStillShown = watchScreen();
  const hasSessionEnded = watchSession();
  try {
    yield* withEcom(
      call(loadGroceryProduct, action),
      call(loadProduct, action, ZOVEcomTypeEnum.ADEGA),
      call(loadProduct, action, ZOVEcomTypeEnum.SAME_HOUR),
      call(loadProduct, action, ZOVEcomTypeEnum.COZIVO_ORDERS),
    );
  } catch (error) {
    // If the response ended the session, the sign-out shows its own message.
    if (hasSessionEnded()) throw new SessionEnded();
    if (shouldNavigateToScreen && isStillShown()) {
      goBack();
      const isGone = isNotFound(error);
      ToastrService.show(isGone ? 'camera:alert:productnotfound:body' : 'error:connection');
    } else if (shouldNavigateToScreen) {
      // The customer has left. If the page is still in the stack, it must not show the previous product.
      yield* put(cleanStoreProductDetail());
    }
    // Thrown on so that `guarded` learns of the failure. It also skips the report of a view that
    // never happened.
    throw error;
  }
  yield* reportView(action);
}

/** Only "ru" has card prices for single products. */
function* checkCardPrice({ payload: { sku } }: ReturnType<typeof checkProductIsNur>) {
  if (!IS_RU) return;
  const code = String(sku);
  let isNur = false;
  // A sku that isn't made of digits alone is never sent to the server and counts as having no card
  // price.
  if (digitsOf(code) === code) {
    try {
      isNur = !!(yield* call([products, products.checkProductNur], sku))?.isNur;
    } catch (error) {
      // A failed check counts as no card price.
      reportHandled(error, 'price with the credit card');
    }
  }
  yield* put(checkProductIsNurSuccess(isNur));
}

/**
 * An option can be offered only with a card name and at least one entry in its price tree.
 */
const hasInstallments = ({ cardName, priceTree }: Partial<InstallmentOption>) => !!cardName && !!priceTree?.length;

function* loadInstallments({ payload }: ReturnType<typeof searchInstallmentOptions>) {
  const answer = yield* call([products, products.getInstallmentOptions], payload.productPrice);
  const options = Array.isArray(answer) ? answer.filter(hasInstallments) : [];
  // An answer that isn't a list, or has no usable option, ends as a failure instead of a success
  // with an empty list.
  yield* put(options.length > 0 ? searchInstallmentOptionsSuccess(options) : searchInstallmentOptionsFailed());
}

function* offerInstallments(action: ReturnType<typeof searchInstallmentOptions>) {
  // Only the first shop gets a call, so the others load no instalments.
  yield* withEcom(call(loadInstallments, action));
}

function* findByEan(ean: string) {
  const { results } = yield* call([products, products.searchProductByEan], ean);
  const [found] = results.product_suggestions.suggestions;
  // The id is the last part of the suggestion's path: an url ending in "/5021" gives 5021. A
  // missing suggestion or a part that isn't a number gives NaN, which is refused below.
  const productId = Number(found?.url.split('/').at(-1));
  if (!found || !Number.isSafeInteger(productId)) throw new Error('the bar code stands for no product');
  return { productId, brand: found.brand };
}

/** Shows the information about a scanned product without opening the shop. */
function* showScannedProduct({ payload: ean }: ReturnType<typeof searchProduct>) {
  yield* put(loading(true));
  try {
    const { productId, brand } = yield* findByEan(ean);
    const isMember = yield* select(selectIsMember);
    // No store id is passed, so the lookup doesn't depend on a chosen store.
    const answer = yield* call(
      [products, products.searchProduct],
      productId,
      undefined,
      ZOVEcomTypeEnum.STORE,
      isMember,
    );
    // The details are stored before the page opens. If the answer holds no product, reading it
    // throws and no page is pushed.
    yield* put(showDetailSuccess(readScannedProduct(answer?.content, brand)));
    yield* call(pushToProductInformation);
  } finally {
    // Runs after success and failure, and also when a newer scan cancels this one.
    yield* put(loading(false));
  }
}

function* openScannedProduct({ payload: ean }: ReturnType<typeof searchProductStore>) {
  yield* put(storeBlockLoader(true));
  try {
    const { found } = yield* all({ found: findByEan(ean), pause: delay(SLIDE_MS) });
    // Hands over to the watcher of `openProduct`. The blocking loader thus ends with the handover,
    // not when the product has loaded.
    yield* put(searchStoreProductById({ productId: found.productId }));
  } finally {
    yield* put(storeBlockLoader(false));
  }
}

/**
 * The five watchers run side by side. Cancelling works per action type, so a new barcode search
 * doesn't stop a product that is already being opened.
 */
export function* productDetailSaga() {
  yield* takeLatest(ACTION_SEARCH_FOR_PRODUCT, guarded(showScannedProduct, showDetailFailed));
  yield* takeLatest(ACTION_SEARCH_PRODUCT_BY_ID, guarded(openProduct, searchStoreProductByIdFailed));
  yield* takeLatest(ACTION_SEARCH_FOR_PRODUCT_STORE, guarded(openScannedProduct, searchStoreProductByIdFailed));
  yield* takeLatest(ACTION_CHECK_PRODUCT_IS_NUR, guarded(checkCardPrice, checkProductIsNurFailed));
  yield* takeLatest(ACTION_PRODUCT_INSTALLMENT_OPTIONS, guarded(offerInstallments, searchInstallmentOptionsFailed));
}
