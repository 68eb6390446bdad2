import type { TextKey } from '@/core/getText';
import type { AddressRecord } from '@/core/models/Address';
import type { OrderModel } from '@/core/models/OrderModel';

import type { ZOVNavigatedFromEnum } from '../enums/ZOVNavigatedFromEnum';
import type { ZOVProductsListTypeEnum } from '../enums/ZOVProductsListTypeEnum';

// Route params of screens that all store variants have.

/** The banner or shortcut that opened the screen, for analytics. */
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
  /** "cart" when the customer changes the delivery of an existing cart. */
  readonly origin?: ZOVNavigatedFromEnum;
  /** Whether the address can no longer be changed. */
  readonly isCheckout?: boolean;
  /** Whether collecting at a store is impossible. */
  readonly hideDeliveryOptionDriveThru?: boolean;
}

export interface AddressFormParams {
  readonly isEditMode?: boolean | undefined;
  readonly address?: AddressRecord | undefined;
}

export interface MyAddressesParams extends FromShowcase {
  /** Whether the cart is collected at a store: then the address is for the marketplace sellers' deliveries. */
  readonly isDriveThru?: boolean;
}

export interface ScheduleParams {
  /** Label of the button that confirms the slot. */
  readonly footerButtonText?: TextKey;
  readonly isReschedule?: boolean;
  /** The placed order to reschedule. */
  readonly order?: OrderModel;
  /** The basket to schedule. */
  readonly selectedBasketId?: string | number;
  readonly deliveryInfo?: {
    readonly isNal?: boolean;
    readonly deliveryDescription?: string | undefined;
  };
}

export interface CreditCardFormParams {
  /** The only type of card that is accepted. */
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
  /** The product's name, shown until the product has loaded. */
  readonly productDescription?: string | null | undefined;
  /** Content of the pressed product card, shown until the product has loaded. */
  readonly preview?:
    | {
        readonly picture?: string | undefined;
        readonly price?: number | null | undefined;
        readonly priceFrom?: number | null | undefined;
        readonly sku?: number | string | null | undefined;
        /** Certificate of an electrical product. */
        readonly inmetroCode?: string | null | undefined;
      }
    | undefined;
  readonly detailedFromCart?: boolean | undefined;
  readonly sponsoredTag?: string | null | undefined;
  readonly trackingId?: string | null | undefined;
}

export interface ProductsListParams extends FromShowcase {
  readonly categoryLink?: string;
  readonly subcategory?: unknown;
  readonly listType?: ZOVProductsListTypeEnum;
  /** Time of opening: distinguishes two visits of the same category. */
  readonly openedAt?: number;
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
