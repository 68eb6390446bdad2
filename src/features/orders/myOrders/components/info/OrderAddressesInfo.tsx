/*
 * Draws up to two address blocks, each formatted by `addressLine`. They are independent of each
 * other: a missing address leaves out its own block, heading included, and with neither of them
 * nothing appears.
 */
import { ZOVText } from '@/components/text/ZOVText';
import { isOrderDeliveryTypeDriveThru } from '@/core/models/delivery';
import type { OrderModel } from '@/core/models/OrderModel';

import { addressLine } from '../../orderFacts';
import { InfoContainer } from './InfoContainer';
import { infoStyles } from './infoStyles';

/** Delivery or pick-up address, and billing address. */
export const OrderAddressesInfo = ({
  order: { deliveryType, shippingAddress, billingAddress },
}: {
  /**
   * Its `deliveryType` changes only the heading of the first block. A drive-thru order also keeps
   * its address in `shippingAddress`, so the same field is shown under another title.
   */
  readonly order: OrderModel;
}) => (
  <>
    {shippingAddress && (
      <InfoContainer
        icon="truck"
        title={
          isOrderDeliveryTypeDriveThru(deliveryType)
            ? 'order-tracking:address-info:drive-thru-address'
            : 'order-tracking:address-info:delivery-address'
        }
        mainColor="$graphiteV2Colors"
      >
        <ZOVText v4 textKey={addressLine(shippingAddress)} style={infoStyles.text} />
      </InfoContainer>
    )}
    {billingAddress && (
      <InfoContainer icon="home" title="order-tracking:address-info:billing-address" mainColor="$graphiteV2Colors">
        <ZOVText v4 textKey={addressLine(billingAddress)} style={infoStyles.text} />
      </InfoContainer>
    )}
  </>
);
