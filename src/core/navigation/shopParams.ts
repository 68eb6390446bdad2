import type { AddressRecord } from '@/models/Address';
import type { OrderModel } from '@/models/OrderModel';

import type { ZOVNavigatedFromEnum } from '../enums/ZOVNavigatedFromEnum';
import type { ZOVProductsListTypeEnum } from '../enums/ZOVProductsListTypeEnum';

// Route params of the screens that every store variant has.

/** The banner or shortcut that opened a screen, for analytics. */
export interface ShowcaseData {
  readonly banner_click?: boolean;
  readonly bannerName?: string;
  readonly showcaseName?: string;
  readonly showcaseType?: string;
}

export interface FromShowcase {
  readonly analyticsShowcaseData?: ShowcaseData | null | undefined;
}

export interface ShopHomeParams {
  readonly userName?: string | undefined;
}

export interface DeliveryParams {
  /** "cart": the customer changes the delivery of a cart. */
  readonly origin?: ZOVNavigatedFromEnum;
  /** The address can't be changed any more. */
  readonly isCheckout?: boolean;
  /** The goods can't be collected at a store. */
  readonly hideDeliveryOptionDriveThru?: boolean;
}

export interface AddressFormParams {
  readonly isEditMode?: boolean | undefined;
  readonly address?: AddressRecord | undefined;
}

export interface MyAddressesParams extends FromShowcase {
  /** A cart that is collected: the address is for what marketplace sellers send. */
  readonly isDriveThru?: boolean;
}

export interface ScheduleParams {
  /** Text key of the button that confirms the slot. */
  readonly footerButtonText?: string;
  readonly isReschedule?: boolean;
  /** The placed order that gets another slot. */
  readonly order?: OrderModel;
  /** The basket that gets the slot. */
  readonly selectedBasketId?: string | number;
  readonly deliveryInfo?: {
    readonly isNal?: boolean;
    readonly deliveryDescription?: string | undefined;
  };
}

export interface CreditCardFormParams {
  /** The one type of card that may pay. */
  readonly cardTypeRestriction?: string | undefined;
}

export interface OrderDetailParams {
  readonly orderNumber?: string | number | undefined;
}

export interface OrderTrackingParams {
  readonly orderId: string | number;
  readonly origin?: string;
}

export interface ProductDetailParams extends FromShowcase {
  readonly productId: string | number;
  /** Its name, shown until the product is there. */
  readonly productDescription?: string | null | undefined;
  /** What the card that was pressed shows, until the product is there. */
  readonly preview?: { readonly picture?: string | undefined; readonly price?: number | null | undefined } | undefined;
  readonly detailedFromCart?: boolean | undefined;
  readonly sponsoredTag?: string | null | undefined;
  readonly trackingId?: string | null | undefined;
}

export interface ProductsListParams extends FromShowcase {
  readonly categoryLink?: string;
  readonly subcategory?: unknown;
  readonly listType?: ZOVProductsListTypeEnum;
  /** Added to the list's analytics events. */
  readonly analyticParams?: { readonly categoryLink: string };
}

export interface CategoryDetailParams {
  readonly categoryId: string | number;
}

export interface SearchParams {
  readonly searchTerm?: string;
}

export interface SearchResultParams extends FromShowcase {
  readonly searchTerm: string;
  readonly totalProductsSearched?: number | undefined;
}
