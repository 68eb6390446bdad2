/*
 * Shows the search for a pick-up store in a sheet that slides up over the current screen. Two
 * effects prepare the search through the app's state: one reports whether the location may be
 * used, the other requests the first page of stores. The sheet passes no result back; its own ways
 * out all end in `onClose`, and the parent then changes `isVisible`.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVKeyboardAvoidingView } from '@/components/screen/ZOVKeyboardAvoidingView';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE } from '@/core/device/permissions';
import { getText } from '@/core/getText';
import { locationAuthorized, locationUnauthorized } from '@/core/location/actions';
import { useAppDispatch } from '@/core/state';
import { cleanStoresWithoutSchedule, firstFetchAvailableStores } from '@/features/stores/storeFinder/actions';
import { PickUpStoreSearch } from '@/features/stores/storeFinder/pickUp/PickUpStoreSearch';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly isVisible: boolean;
  readonly onClose: () => void;
}

const { GRANTED, BLOCKED } = PERMISSION_STATUS;

/** Sorts the stores by distance if the app may use the location. */
function useLocationPermission() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // An effect may not return a promise, so the waiting happens in an inner function.
    async function check() {
      const always = await checkPermission(PERMISSION_TYPE.LOCATION);
      // The second permission is asked for only after the first has answered.
      const answers = [always, await checkPermission(PERMISSION_TYPE.LOCATION_WHEN_IN_USE)];
      // One granted permission is enough: blocked and granted together count as authorized. If
      // neither answer is granted or blocked, nothing is dispatched and the state stays as it was.
      if (answers.includes(GRANTED)) dispatch(locationAuthorized());
      else if (answers.includes(BLOCKED)) dispatch(locationUnauthorized());
    }
    void check();
  }, [dispatch]);
}

/** Sheet with the pick-up stores. Controlled: the parent closes it after the choice. */
export function StoreSwitchModalConnected({ isVisible, onClose }: Props) {
  // Runs when this component mounts, even while `isVisible` is still false.
  useLocationPermission();
  return (
    <ZOVModal
      isVisible={isVisible}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      backOpacity={0.5}
      animationIn="slideInUp"
      accessibilityLabel={getText('store:select:title')}
      style={styles.layer}
    >
      <Sheet onClose={onClose} />
    </ZOVModal>
  );
}

/**
 * A component of its own, so that its effect belongs to the mounting of the sheet and not to that
 * of the parent.
 */
function Sheet({ onClose }: Pick<Props, 'onClose'>) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The clean-up is dispatched before the request, so it can't touch the stores that this
    // request brings.
    dispatch(cleanStoresWithoutSchedule());
    dispatch(firstFetchAvailableStores({ page: 0 }));
  }, [dispatch]);
  return (
    <ZOVKeyboardAvoidingView style={styles.sheet}>
      <View style={styles.header}>
        <ZOVTouchable onPress={onClose} accessibilityLabel="accessibility:close-button" style={styles.slot}>
          <ZOVIcon name="close" size={18} style={styles.icon} />
        </ZOVTouchable>
        <ZOVText v4 semiBold center accessibilityRole="header" textKey="store:select:title" style={styles.title} />
        <View style={styles.slot} />
      </View>
      <PickUpStoreSearch />
    </ZOVKeyboardAvoidingView>
  );
}

/**
 * `layer` pushes the sheet to the bottom and keeps 48 points free above it. The empty `slot` on
 * the right is as wide as the close button, which keeps the title centred.
 */
const styles = createStyles({
  layer: { margin: 0, paddingTop: 48, justifyContent: 'flex-end' },
  sheet: {
    flex: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '$pearlV2Colors',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    backgroundColor: '$secondaryBackgroundColor',
  },
  slot: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$leadV2Colors' },
  title: { flex: 1, marginVertical: 8, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
