import type { ListedProduct } from '@/features/catalogue/products/card/cardProduct';

import type { Subscription, SubscriptionProduct } from './Subscription';

export const CREATE_SUBSCRIPTION = 'CREATE_FORM.CREATE_SUBSCRIPTION';
export const GET_SUBSCRIPTION_SUCCESS = 'CREATE_FORM.GET_SUBSCRIPTION_SUCCESS';
export const GET_SUBSCRIPTION_FAILED = 'CREATE_FORM.GET_SUBSCRIPTION_FAILED';
export const SET_PRODUCT = 'CREATE_FORM.SET_PRODUCT';
export const GO_TO_FORM_NEXT_STEP = 'CREATE_FORM.GO_TO_FORM_NEXT_STEP';
export const GO_TO_FORM_PREVIOUS_STEP = 'CREATE_FORM.GO_TO_FORM_PREVIOUS_STEP';
export const GO_TO_STEP_SUCCESS = '$CREATE_FORM.GO_TO_STEP_SUCCESS';
export const SET_LOADING = 'CREATE_FORM.SET_LOADING';

export const FETCH_PRODUCTS = 'CREATE_FORM.FETCH_PRODUCTS';
export const FETCH_PRODUCTS_SUCCESS = 'CREATE_FORM.FETCH_PRODUCTS_SUCCESS';
export const FETCH_PRODUCTS_FAILED = 'CREATE_FORM.FETCH_PRODUCTS_FAILED';
export const CLEAR_SEARCH_INDEX = 'CREATE_FORM.CLEAR_SEARCH_INDEX';
export const SET_HAS_LOADED_ALL_PRODUCTS = 'CREATE_FORM.SET_HAS_LOADED_ALL_PRODUCTS';

export const VALIDATE_CUSTOMER = 'SCHEDULED_PURCHASE_CUSTOMER.VALIDATE_CUSTOMER';
export const VALIDATE_CUSTOMER_SUCCESS = 'SCHEDULED_PURCHASE_CUSTOMER.VALIDATE_CUSTOMER_SUCCESS';
export const VALIDATE_CUSTOMER_FAILED = 'SCHEDULED_PURCHASE_CUSTOMER.VALIDATE_CUSTOMER_FAILED';

/** Creates a scheduled purchase from a placed order. `label` is the name that the customer gives it. */
export const createSubscription = (orderid: string | number | undefined, label: string) =>
  ({ type: CREATE_SUBSCRIPTION, payload: { orderid, label } }) as const;
export const getSubscriptionSuccess = (subscription: Subscription) =>
  ({ type: GET_SUBSCRIPTION_SUCCESS, payload: { subscription } }) as const;
export const getSubscriptionFailed = () => ({ type: GET_SUBSCRIPTION_FAILED }) as const;
export const setProduct = (product: SubscriptionProduct) => ({ type: SET_PRODUCT, payload: product }) as const;
export const goToFormNextStep = () => ({ type: GO_TO_FORM_NEXT_STEP }) as const;
export const goToFormPreviousStep = () => ({ type: GO_TO_FORM_PREVIOUS_STEP }) as const;
export const goToFormStepSuccess = (step: number) => ({ type: GO_TO_STEP_SUCCESS, payload: { step } }) as const;
/** Applies to the form and to the product search. */
export const setLoading = (isLoading: boolean) => ({ type: SET_LOADING, payload: { isLoading } }) as const;

interface SearchParams {
  readonly searchTerm: string;
  /** Page size. */
  readonly quantity: number;
  /** Whether to append the products to those already found. */
  readonly isPagination: boolean;
}
export const fetchProducts = (searchParams: SearchParams) =>
  ({ type: FETCH_PRODUCTS, payload: { searchParams } }) as const;
export const fetchProductsSuccess = (searchResult: readonly ListedProduct[]) =>
  ({ type: FETCH_PRODUCTS_SUCCESS, payload: { searchResult } }) as const;
export const fetchProductsFailed = () => ({ type: FETCH_PRODUCTS_FAILED }) as const;
/** Makes the next search load the first page. */
export const clearSearchIndex = () => ({ type: CLEAR_SEARCH_INDEX }) as const;
export const setHasLoadedAllProducts = (hasLoadedAllProducts: boolean) =>
  ({ type: SET_HAS_LOADED_ALL_PRODUCTS, payload: { hasLoadedAllProducts } }) as const;

/** Checks whether the customer may schedule purchases. */
export const validateCustomer = () => ({ type: VALIDATE_CUSTOMER }) as const;
export const validateCustomerSuccess = (hasAccess: boolean) =>
  ({ type: VALIDATE_CUSTOMER_SUCCESS, payload: hasAccess }) as const;
export const validateCustomerFailed = () => ({ type: VALIDATE_CUSTOMER_FAILED }) as const;

export type CreateFormAction = ReturnType<
  | typeof getSubscriptionSuccess
  | typeof getSubscriptionFailed
  | typeof setProduct
  | typeof goToFormStepSuccess
  | typeof setLoading
>;
export type SearchProductAction = ReturnType<
  | typeof fetchProductsSuccess
  | typeof fetchProductsFailed
  | typeof clearSearchIndex
  | typeof setHasLoadedAllProducts
  | typeof setLoading
>;
export type CustomerAction = ReturnType<typeof validateCustomerSuccess | typeof validateCustomerFailed>;
