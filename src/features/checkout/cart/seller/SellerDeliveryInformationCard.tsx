/*
 * Shows where and when a basket is delivered, in up to two titled blocks with an optional link to
 * change each. The basket's fields come from the seller context, while the selected delivery, the
 * saved addresses and the schedule come from the store. `isDynamicDelivery` steers nearly
 * everything: which address is shown, which titles are used, where the links lead and whether a
 * slot can be selected. The time is either the quotation section or a plain estimate text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToMyAddresses } from '@/core/navigation/ecomStack';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { selectAddresses, selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { useDeliveryCustomName } from '@/features/checkout/deliveryOptions/useDeliveryCustomName';
import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { streetLine } from '@/utils/streetLine';

import { navigateToDeliveryScreen } from '../actions';
import { withSellerContext } from '../contexts';
import { useDeliveryEstimateTextProps } from '../useDeliveryEstimateTextProps';
import { useStoreColor } from '../useStoreColor';
import { selectSellerDelivery, useBasketSlot, useOpenSlots } from './sellerDelivery';
import { sellerStyles as common } from './sellerStyles';
import { ZOVQuotationOptionSection } from './ZOVQuotationOptionSection';

/**
 * Read once at module load. It changes the title of the estimate in any store, but the quotation
 * section appears only outside a department.
 */
const isNalActive = NALToggleService.isActive();

interface Place {
  readonly street: string;
  readonly number: string;
  readonly neighborhood?: string | undefined;
  readonly city: string;
  readonly state: string;
}

/**
 * With the neighborhood "Centro", the city "Santos" and the state "SP" this gives "Centro -
 * Santos/SP"; without a neighborhood, "Santos/SP".
 */
const districtOf = ({ neighborhood, city, state }: Place) =>
  `${neighborhood ? `${neighborhood} - ` : ''}${city}/${state}`;

/**
 * `onAlter` also accepts false, so callers can put their conditions before the handler with `&&`.
 */
interface BlockProps {
  readonly title: string;
  readonly children: ReactNode;
  /** Opens the screen to change it; without it the block is read-only. */
  readonly onAlter?: (() => void) | false;
}

/**
 * The link's label adds the block's title, because the word for changing alone would sound the
 * same in both blocks.
 */
function Block({ title, children, onAlter }: BlockProps) {
  const color = useStoreColor();
  return (
    <View>
      <ZOVText v4 semiBold textKey={title} style={common.title} />
      <View style={[common.row, { alignItems: 'flex-start' }]}>
        <View style={{ flex: 1 }}>{children}</View>
        {!!onAlter && (
          <ZOVTouchable
            onPress={onAlter}
            accessibilityLabel={`${getText('common:alter')} ${getText(title)}`}
            style={common.touch}
          >
            <ZOVText v4 semiBold accessible={false} textKey="common:alter" style={[common.link, { color }]} />
          </ZOVTouchable>
        )}
      </View>
    </View>
  );
}

interface Own {
  readonly isReadOnly?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

/** Delivery method, address and time of a basket. */
export const SellerDeliveryInformationCard = withSellerContext<ReturnType<typeof selectSellerDelivery>, Own>(
  function DeliveryInformation({ isReadOnly = false, wrapperStyle, ...basket }) {
    const { id, isDynamicDelivery, estimateDays, addressId } = basket;
    const schedule = useBasketSlot(basket);
    const dispatch = useAppDispatch();
    const color = useStoreColor();
    const isDepartment = checkIsDepartment(useAppSelector(selectCurrentRunning));
    const { pushToMyAddressesDepartment } = useDepartmentActions();
    const isCollected = useIsDriveThruDelivery();
    const deliveryName = useDeliveryCustomName(useAppSelector(selectDeliveryOption));
    const ownAddress = useAppSelector((state) => selectAddresses(state).find((one) => one.id === addressId));
    const deliveryAddress = useAppSelector(selectDeliveryAddress);
    // A basket with dynamic delivery goes to the saved address that its `addressId` names; any
    // other follows the address of the selected delivery. If none is found, the address lines are
    // left out.
    const address = isDynamicDelivery ? ownAddress : deliveryAddress;
    const { day, hour } = useAppSelector(selectSchedule);
    const openSlots = useOpenSlots(basket);
    const when = useDeliveryEstimateTextProps({
      isDynamicDelivery,
      freightEstimateDays: estimateDays,
      selectedDeliveryDay: day,
      selectedInitialHour: hour.ini,
      selectedEndHour: hour.end,
    });

    // Without dynamic delivery this opens only the delivery screen. With it, a pick-up opens only
    // the address list, and any other method dispatches the delivery screen first and then opens
    // the address list.
    const changeAddress = () => {
      if (!isDynamicDelivery || !isCollected) dispatch(navigateToDeliveryScreen());
      if (!isDynamicDelivery) return;
      if (isDepartment) pushToMyAddressesDepartment();
      else pushToMyAddresses({ isDriveThru: true });
    };
    // With a pick-up, only the grocery store saves an address for other sellers' goods.
    const canChangeAddress = !(isDepartment && isDynamicDelivery && isCollected);
    // Decides where the time comes from. When quoted, the section finds it by basket id and `when`
    // isn't shown, so a selected day alone doesn't make the block appear: the basket needs its own
    // slot or dynamic delivery. In a department, or with the toggle off, either a slot or an
    // estimate text is enough.
    const isQuoted = isNalActive && !isDepartment;
    // A slot that couldn't be saved is still selected, but not on the basket.
    const isTimeKnown = isQuoted ? isDynamicDelivery || !!schedule : !!schedule || !!when;
    const slotTitle = isCollected ? 'cart:delivery:withdraw-hour' : 'cart:delivery:delivery-hour';
    const estimateTitle = isNalActive ? 'cart:delivery:new-delivery-estimate' : 'cart:delivery:delivery-estimate';
    // The time block has a link only when a slot can be selected, so never for dynamic delivery.
    // The basket id is passed on only when there is one.
    return (
      <View style={wrapperStyle}>
        <Block
          title={isDynamicDelivery ? 'cart:delivery:delivery-address' : 'cart:delivery:delivery-method'}
          onAlter={!isReadOnly && canChangeAddress && changeAddress}
        >
          {!isDynamicDelivery && <ZOVText v4 textKey={deliveryName} style={[common.text, { color }]} />}
          {address && (
            <>
              <ZOVText v4 textKey={streetLine(address)} style={common.text} />
              <ZOVText v4 textKey={districtOf(address)} style={common.text} />
            </>
          )}
        </Block>
        {isTimeKnown && (
          <>
            <View style={common.line} />
            <Block
              title={isDynamicDelivery ? estimateTitle : slotTitle}
              onAlter={!isReadOnly && !isDynamicDelivery && openSlots}
            >
              {isQuoted ? (
                <ZOVQuotationOptionSection isReadOnly={isReadOnly} {...(id !== undefined && { basketId: id })} />
              ) : (
                when && <ZOVText v4 {...when} style={common.text} />
              )}
            </Block>
          </>
        )}
      </View>
    );
  },
  selectSellerDelivery,
);
