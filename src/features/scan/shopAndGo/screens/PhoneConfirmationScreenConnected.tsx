/*
 * Shows the account's phone number and lets the customer go on to the QR code once there is one.
 * Nothing is edited here: the link, worded for a change or a first number, opens the edit screen.
 * Since the number is read from the store, a saved change appears here without being passed back.
 */
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToEditPhone, pushToQrCodeFinish } from '@/core/navigation/scanAndGoStack';
import { useAppSelector } from '@/core/state';
import { cellphoneOf } from '@/features/account/customer/customerForm';
import { selectUser } from '@/features/account/customer/selectors';
import { createStyles } from '@/theme/createStyles';

import { ShopAndGoPage } from '../components/ShopAndGoPage';
import { shopAndGoFrame } from '../frame';

/** Asks for the phone number that the driver can call. */
function PhoneConfirmation() {
  const user = useAppSelector(selectUser);
  // Comes from the signUp slice, because the number belongs to the account and not to this
  // purchase. It puts the button in its loading state while the account is being saved.
  const isSaving = useAppSelector(({ signUp }) => signUp.savingUser);
  // A missing user and an empty list both give false, which disables the button and offers to
  // register a number. When it is true, the user is known to exist, so the card can read the
  // number from it.
  const hasPhone = !!user?.phones.length;
  return (
    <ShopAndGoPage
      button={{ text: 'footer:continue', onPress: pushToQrCodeFinish, disabled: !hasPhone, loading: isSaving }}
    >
      <ZOVText v4 textKey="shop-and-go:confirm-phone" style={styles.label} />
      {hasPhone ? (
        <ZOVCard base style={styles.card}>
          <View style={styles.number}>
            <ZOVText
              v4
              bold
              textKey="shop-and-go:user-phone"
              textParams={{ phone: cellphoneOf(user) }}
              style={styles.phone}
            />
          </View>
          <ZOVLink v4 semiBold text="shop-and-go:edit-phone" onPress={pushToEditPhone} style={styles.link} />
        </ZOVCard>
      ) : (
        <ZOVLink v4 semiBold text="shop-and-go:register-new-phone" onPress={pushToEditPhone} style={styles.link} />
      )}
    </ShopAndGoPage>
  );
}

/**
 * The edit and QR code screens use the same title key, so the top bar reads the same through these
 * steps.
 */
export const PhoneConfirmationScreenConnected = withBaseScreen(
  PhoneConfirmation,
  shopAndGoFrame('shop-and-go:address-selection:header:title'),
);

/**
 * The number grows to push the link to the far side, and the link wraps below it when the two
 * don't fit on one row.
 */
const styles = createStyles({
  label: { marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  card: {
    minHeight: 72,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  number: { flexGrow: 1, flexShrink: 1 },
  phone: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  link: { alignSelf: 'flex-start', paddingVertical: 14, fontSize: 16, lineHeight: 20, color: '$ecommercePrimaryColor' },
});
