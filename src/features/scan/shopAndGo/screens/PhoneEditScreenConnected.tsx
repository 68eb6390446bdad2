/*
 * Keeps a draft of the number in local state and hands it to the save function on press, so typing
 * doesn't touch the account. The validator returns a value for a bad number, and that value
 * disables the button.
 */
import { useState } from 'react';

import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { validateCellPhone } from '@/core/form/validators';
import { useAppSelector } from '@/core/state';
import { cellphoneOf } from '@/features/account/customer/customerForm';
import { selectUser } from '@/features/account/customer/selectors';
import { createStyles } from '@/theme/createStyles';

import { ShopAndGoPage } from '../components/ShopAndGoPage';
import { shopAndGoFrame } from '../frame';
import { useSavePhone } from '../useSavePhone';

/** Changes the phone number for the delivery, and with it that of the account. */
function PhoneEdit() {
  const user = useAppSelector(selectUser);
  // The initializer runs on mount only, so a later change of the user in the store doesn't
  // overwrite what the customer is typing.
  const [phone, setPhone] = useState(() => cellphoneOf(user));
  // Receives the draft just as it stands in the field; nothing is stripped or formatted here.
  const save = useSavePhone();
  return (
    <ShopAndGoPage
      button={{ text: 'common:add', onPress: () => save(phone), disabled: !!validateCellPhone(phone) }}
      contentStyle={styles.page}
    >
      <ZOVTextInput
        v4
        autoFocus
        value={phone}
        onChangeText={setPhone}
        keyboardType="numeric"
        maxLength={15}
        accessibilityLabel="common:cellphone"
        inputStyle={styles.input}
      />
    </ShopAndGoPage>
  );
}

export const PhoneEditScreenConnected = withBaseScreen(
  PhoneEdit,
  shopAndGoFrame('shop-and-go:address-selection:header:title'),
);

const styles = createStyles({
  page: { paddingTop: 40 },
  input: { fontSize: 24, textAlign: 'center', color: '$graphiteV2Colors' },
});
