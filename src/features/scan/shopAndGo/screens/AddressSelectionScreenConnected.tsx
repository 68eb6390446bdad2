/*
 * Requests the customer's addresses on mount and lets them choose, edit or add one before the
 * phone step. List, selection and load state live in the userAddresses slice: a press on a card
 * dispatches the choice, and the new selection comes back through the selector. Loader, error and
 * list exclude one another, in that order, while the store's name and the link for a new address
 * stay visible.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToPhoneConfirmation, pushToShopAndGoAddEditAddress } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { lockAddressFields } from '@/features/checkout/address/saved/actions';
import { fetchUserAddresses, selectAddress, type UserAddress } from '@/features/checkout/address/shopGo/actions';
import { createStyles } from '@/theme/createStyles';

import { ShopAndGoPage } from '../components/ShopAndGoPage';
import { ZOVAddressItem } from '../components/ZOVAddressItem';
import { ZOVShopMenu } from '../components/ZOVShopMenu';
import { shopAndGoFrame } from '../frame';

/** Asks where the products should be delivered. */
function AddressSelection() {
  const dispatch = useAppDispatch();
  // The selection is a whole address, so the list compares ids, and does so as strings: 12 and
  // '12' count as the same address.
  const { userAddresses, selected, isLoading, hasFailed } = useAppSelector((state) => state.userAddresses);
  // Stays an empty text until the store info has a name.
  const { name = '' } = useAppSelector(({ shopStore }) => shopStore.storeInfo);
  // The void makes this return undefined, as React would take another returned value for the
  // effect's cleanup. useCallback keeps the function the same between renders; otherwise the
  // effect below would send a new request after each one. The retry button uses it too.
  const load = useCallback(() => void dispatch(fetchUserAddresses()), [dispatch]);
  useEffect(load, [load]);

  // Dispatches the lock before the push, so the form already finds it in the state on its first
  // render. The link for a new address pushes the same form with false and sends no lock.
  const edit = (address: UserAddress) => {
    dispatch(lockAddressFields());
    pushToShopAndGoAddEditAddress(true, address);
  };
  // A selection alone isn't enough: with an address selected and a request still running, this is
  // false, since the customer can't see the list at that moment.
  const canContinue = !!selected && !isLoading && !hasFailed;
  return (
    <ShopAndGoPage
      button={{ text: 'footer:continue', onPress: pushToPhoneConfirmation, disabled: !canContinue }}
      contentStyle={styles.page}
    >
      <View style={styles.store}>
        <ZOVIcon name="pin" size={24} style={styles.pin} />
        <ZOVText v4 semiBold textKey={name} style={styles.name} />
      </View>
      <ZOVText v4 textKey="shop-and-go:address-selection:instruction" style={styles.instruction} />
      <ZOVLink
        v4
        semiBold
        text="shop-and-go:address-selection:add-new-address"
        onPress={() => pushToShopAndGoAddEditAddress(false)}
        style={styles.add}
      />
      {isLoading ? (
        <ZOVLoader color="$ecommercePrimaryColor" style={styles.loader} />
      ) : hasFailed ? (
        <LoadFailed reason="home:addresses:connection-error" onRetry={load} />
      ) : (
        <View accessibilityRole="radiogroup" accessibilityLabel={getText('myaddressesscreen:header:title')}>
          {userAddresses.map((address) => (
            <ZOVAddressItem
              key={address.id}
              address={address}
              selected={String(address.id) === String(selected?.id)}
              onSelect={(chosen) => dispatch(selectAddress(chosen))}
              onEditPress={edit}
            />
          ))}
        </View>
      )}
    </ShopAndGoPage>
  );
}

/**
 * The topBar below replaces the one from the spread frame as a whole, without merging, so the
 * title has to be repeated to keep it. The layout with the tab bar still comes from the frame.
 */
export const AddressSelectionScreenConnected = withBaseScreen(AddressSelection, {
  ...shopAndGoFrame('shop-and-go:header:title'),
  topBar: {
    visible: true,
    title: { text: 'shop-and-go:header:title' },
    rightButtons: [{ component: () => <ZOVShopMenu /> }],
  },
});

/**
 * The page gives up its top padding because the store row brings its own height of at least 52.
 */
const styles = createStyles({
  page: { paddingTop: 0 },
  store: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
  },
  pin: { color: '$pinAccent' },
  name: { flex: 1, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  instruction: { marginTop: 16, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  add: {
    alignSelf: 'flex-start',
    marginBottom: 8,
    paddingVertical: 13,
    fontSize: 14,
    lineHeight: 18,
    color: '$ecommercePrimaryColor',
  },
  loader: { marginTop: 40 },
});
