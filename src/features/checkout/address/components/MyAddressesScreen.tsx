/*
 * Lists the saved addresses and lets the customer mark, edit or add one. Marking only changes the
 * selection in the store; the address takes effect when the footer button dispatches confirm. The
 * list is requested on every mount, but addresses already in the store stay visible meanwhile and
 * also after a failure. Skeleton and failure notice therefore appear only while there is nothing
 * to list. Which form opens is left to the parent through onOpenForm.
 */
import { useCallback, useEffect } from 'react';
import { FlatList, View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { FootBar } from '@/components/layout/FootBar';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { AddressRecord } from '@/core/models/Address';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectAreOptionsLoading } from '@/features/checkout/deliveryOptions/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import type { StyleVariable } from '@/theme/styleVariables';

import { choose, confirm, fetchAddresses, lockAddressFields } from '../saved/actions';
import { AddressCard } from './AddressCard';

export interface MyAddressesScreenProps {
  /** Colour of the open store. */
  readonly color: StyleVariable;
  /** Opens the store's address form. */
  readonly onOpenForm: (isEditMode: boolean, address?: AddressRecord) => void;
  /** The cart is picked up: the address is only for goods from marketplace sellers. */
  readonly isDriveThruSelected?: boolean | undefined;
}

/** List of the customer's addresses, one of which becomes the current one. */
export function MyAddressesScreen({ color, onOpenForm, isDriveThruSelected }: MyAddressesScreenProps) {
  const dispatch = useAppDispatch();
  // If the selected address is no longer in the list, marked below is undefined: no card is
  // selected and the footer button is disabled until another one is marked.
  const { addresses, selected, isLoading, hasFailed } = useAppSelector((state) => state.addresses);
  // Read from the list: the address may have been changed or deleted elsewhere.
  const marked = addresses.find(({ id }) => id === selected?.id);
  // Keeps the footer button in its loading state while the delivery options are being requested.
  const isDeliveryLoading = useAppSelector(selectAreOptionsLoading);
  // Serves both the effect below and the retry button. The void matters for the effect, since
  // React would take a returned value for a cleanup function.
  const load = useCallback(() => void dispatch(fetchAddresses()), [dispatch]);
  useEffect(load, [load]);

  // Stable callbacks let the memoized cards skip rendering, so marking another address redraws
  // only the cards whose selection changes.
  const mark = useCallback((address: AddressRecord) => void dispatch(choose(address)), [dispatch]);
  const edit = useCallback(
    (address: AddressRecord) => {
      // Comes before the form opens, because its first render already reads the addresses state to
      // decide which fields are read-only.
      dispatch(lockAddressFields());
      onOpenForm(true, address);
    },
    [dispatch, onOpenForm],
  );
  // Comparing by identity works because marked is an element of the same array that the list
  // renders.
  const renderAddress = ({ item }: { readonly item: AddressRecord }) => (
    <AddressCard address={item} selected={item === marked} color={color} onSelect={mark} onEditPress={edit} />
  );

  return (
    <>
      <View style={styles.head}>
        <ZOVText v4 textKey="myaddressesscreen:advice" style={styles.advice} />
        <ZOVLink
          v4
          semiBold
          text="myaddressesscreen:addaddress"
          onPress={() => onOpenForm(false)}
          style={[styles.add, { color: styleText(color) }]}
        />
      </View>
      {isLoading && addresses.length === 0 ? (
        <SkeletonCards count={2} lines={['40%', '60%', '45%', '50%']} style={styles.fill} cardStyle={styles.opening} />
      ) : hasFailed && addresses.length === 0 ? (
        <LoadFailed reason="home:addresses:connection-error" onRetry={load} />
      ) : (
        <FlatList
          data={addresses}
          extraData={marked}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderAddress}
          accessibilityRole="radiogroup"
          accessibilityLabel={getText('myaddressesscreen:header:title')}
          style={styles.fill}
          contentContainerStyle={styles.list}
        />
      )}
      <FootBar>
        <ZOVStoreButtonFooter
          title="footer:continue"
          onPress={() => marked && dispatch(confirm(marked, isDriveThruSelected))}
          disabled={!marked}
          isLoading={isDeliveryLoading}
          wrapperStyle={styles.buttonBox}
          style={{ minHeight: 48, backgroundColor: styleText(color) }}
          testID="addresses:continue"
        />
      </FootBar>
    </>
  );
}

/**
 * The list has the same maximum width of 600 as the page of the address form, which keeps the
 * cards narrow and centred on wide screens.
 */
const styles = createStyles({
  fill: { flex: 1 },
  head: { paddingTop: 16, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: '$aluminumV2Colors' },
  advice: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  add: { paddingVertical: 13, fontSize: 14, lineHeight: 18 },
  // Height of an address card.
  opening: { height: 180 },
  list: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, gap: 12 },
  buttonBox: { minHeight: 0, padding: 0 },
});
