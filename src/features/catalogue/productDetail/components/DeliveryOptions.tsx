/*
 * Lets the customer enter a postal code and shows what one seller's delivery to it costs and how
 * long it takes. `useFreightQuote` holds the code, the request and its outcome; this component
 * connects the field and the button to it and passes the outcome to `DeliveryOptionsResult`. Its
 * own state is a single flag that tells whether the customer asked for a quote, which decides if
 * the result is spoken.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVContainedInput } from '@/components/forms/ZOVContainedInput';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDeliveryOnlyLabel } from '@/features/checkout/deliveryOptions/components/ZOVDeliveryOnlyLabel';
import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { cepMask } from '@/utils/masks';

import { type QuotedOffer, useFreightQuote } from '../useFreightQuote';
import { DeliveryOptionsResult } from './DeliveryOptionsResult';

/**
 * Limits the text with its mask, not the bare digits: a postal code such as 01234-567 has eight
 * digits and a hyphen, nine characters in all.
 */
const FIELD_LENGTH = 9;

/** Freight and delivery time of one seller's offer to a postal code. */
export function DeliveryOptions(offer: QuotedOffer) {
  // An offer that doesn't say where it ships from counts as not coming from there, so the
  // delivery-only label stays hidden.
  const { sellerName, productIsNal, productFromCDNal = false } = offer;
  // This alone doesn't show the label below. It takes both a pick-up customer and a product with
  // `productFromCDNal` set.
  const isPickUp = useIsDriveThruDelivery();
  // The whole offer goes to the hook, while only three of its fields are read here. `isRequested`
  // keeps the result area out of the page until there is a quote to speak of, so that missing
  // options aren't shown as an error beforehand.
  const { cep, setCep, requestQuote, isLoading, isOwn, options, isRequested } = useFreightQuote(offer);
  // Starts false, so a quote that arrives without a press stays silent. Once true it is never
  // reset while the component is mounted, and later quotes are announced too.
  const [isSpoken, setSpoken] = useState(false);
  // Shared by the button and the keyboard's submit key, so both ways of asking lead to a spoken
  // result. Calling `requestQuote` directly from a new control would leave its result silent.
  const requestAndAnnounce = () => {
    setSpoken(true);
    requestQuote();
  };

  return (
    <View style={styles.section}>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="delivery-options:cep-input-header:calculate-freight"
        style={styles.title}
      />
      <View style={styles.row}>
        <ZOVContainedInput
          value={cepMask(cep)}
          onChangeText={setCep}
          onSubmitEditing={requestAndAnnounce}
          accessibilityLabel="CEP"
          inputMode="numeric"
          maxLength={FIELD_LENGTH}
          maxFontSizeMultiplier={maxFontScale.word}
          containerStyle={styles.field}
          inputStyle={styles.input}
        />
        <ZOVButton
          secondary
          large
          text="alert:confimation"
          onPress={requestAndAnnounce}
          containerStyle={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
      {isPickUp && productFromCDNal && (
        <View style={styles.deliveryOnly}>
          <ZOVDeliveryOnlyLabel hasIcon />
        </View>
      )}
      {isRequested && (
        <DeliveryOptionsResult
          options={options}
          sellerName={sellerName}
          isLoading={isLoading}
          isOwn={isOwn}
          isNal={productIsNal}
          isSpoken={isSpoken}
        />
      )}
    </View>
  );
}

/**
 * Field and button form one control: the field is rounded only on the left, the button only on the
 * right, and the margin of -1 moves the button over the field's edge.
 */
const styles = createStyles({
  section: { marginTop: 16, paddingTop: 16, borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  row: { height: 64, flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 0,
    borderTopLeftRadius: '$defaultBorderRadiusMediumV2Borders',
    borderBottomLeftRadius: '$defaultBorderRadiusMediumV2Borders',
    borderColor: '$lightGrayV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  input: { fontSize: 16, fontFamily: '$primaryFontRegularV2Fonts', fontVariant: ['tabular-nums'] },
  button: { width: 80, margin: 0, marginLeft: -1, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  buttonText: { fontSize: 14 },
  deliveryOnly: { marginBottom: 8 },
});
