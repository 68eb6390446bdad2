/*
 * Draws the field for the phone number and leaves its value to the surrounding form, under
 * `cellPhone`, the name that UpdatedData uses too.
 */
import { View } from 'react-native';

import { ZOVTextFormInput } from '@/components/forms/ZOVTextFormInput';
import { ZOVText } from '@/components/text/ZOVText';
import { requireCellphone, validateCellPhone } from '@/core/form/validators';
import { createStyles } from '@/theme/createStyles';
import { cellphoneMask } from '@/utils/masks';

/**
 * Kept outside the component, so the input gets the same array on each render instead of a new
 * one.
 */
const rules = [requireCellphone, validateCellPhone];

/** Asks for the phone number to which the prize is sent. */
export const ConfirmDataStep = () => (
  <View>
    <ZOVText v4 semiBold textKey="prize-detail:prize-redeem:data-confirmation" style={styles.title} />
    <ZOVTextFormInput
      v4
      autoFocus
      name="cellPhone"
      kind="cellphone"
      label="prize-detail:prize-redeem:confirm-number"
      normalize={cellphoneMask}
      validate={rules}
    />
  </View>
);

const styles = createStyles({ title: { marginBottom: 16, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' } });
