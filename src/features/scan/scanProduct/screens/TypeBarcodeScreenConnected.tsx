/*
 * Lets the customer type a product's code and sends it to the cart. The text lives in local state,
 * and both the button and the keyboard's submit key go through the same function. It dispatches
 * the cart's action directly instead of the scan action, so the camera's preview isn't opened and
 * its remembered code doesn't change. The screen closes right after the dispatch, without waiting
 * for the result.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { BaseKeyboardScreen } from '@/components/screen/BaseKeyboardScreen';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { addProductByCode } from '@/features/scan/scanCart/actions';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/**
 * An upper limit for the input, not a required length: any code that isn't empty can be added, so
 * shorter ones pass as well.
 */
const CODE_LENGTH = 13;

/** For a bar code that the camera can't read. */
function TypeBarcode({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  // Kept as text, since a number would lose leading zeros: 0012 would turn into 12.
  const [productCode, setProductCode] = useState('');
  // `BaseKeyboardScreen` reports the opening first, without the store.
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  const add = () => {
    // The button is disabled without a code, but the keyboard's submit key still calls this
    // function, so the check is needed here too.
    if (!productCode) return;
    dispatch(addProductByCode(productCode));
    // A failure to add the product arrives after this screen has closed, and shows up through the
    // cart's error state, which the camera screen turns into an alert.
    goBack();
  };

  // The link back to the camera carries its label on the touchable, so its caption is hidden from
  // screen readers to avoid a second element with the same words. The button is passed as a render
  // function, which leaves its placement to the keyboard screen.
  return (
    <BaseKeyboardScreen
      sendToAnalytics={sendToAnalytics}
      renderButton={() => (
        <View style={styles.foot}>
          <MainButton text="common:add" onPress={add} disabled={!productCode} />
        </View>
      )}
    >
      <View style={styles.page}>
        <ZOVTextInput
          v4
          autoFocus
          keyboardType="number-pad"
          maxLength={CODE_LENGTH}
          placeholder="type-barcode:text-input:placeholder"
          value={productCode}
          onChangeText={setProductCode}
          onSubmitEditing={add}
          onFocusColor={styleText('$primaryColorV2Colors')}
          containerStyle={styles.field}
          inputStyle={[styles.input, !!productCode && styles.code]}
        />
        <ZOVTouchable onPress={goBack} accessibilityLabel="common:bar-code-reader" style={styles.link}>
          <ZOVIcon name="camera-outline" size={22} style={styles.linkText} />
          <ZOVText
            v4
            semiBold
            underline
            accessible={false}
            textKey="common:bar-code-reader"
            style={[styles.linkText, styles.linkCaption]}
          />
        </ZOVTouchable>
      </View>
    </BaseKeyboardScreen>
  );
}

export const TypeBarcodeScreenConnected = withBaseScreen(TypeBarcode);

/**
 * The code style is added once something is typed, so the placeholder keeps the input's normal
 * size. Tabular digits have equal widths, which keeps the digits evenly spaced while typing. The
 * field is 310 wide but shrinks with a narrower page, and the link keeps a height of at least 44
 * to stay easy to press.
 */
const styles = createStyles({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: PAGE_MARGIN },
  field: { width: 310, maxWidth: '100%' },
  input: { height: 62, textAlign: 'center' },
  // Large enough to be compared with the code on the package.
  code: {
    fontSize: 28,
    letterSpacing: 1,
    fontFamily: '$primaryFontSemiBoldV2Fonts',
    color: '$graphiteV2Colors',
    fontVariant: ['tabular-nums'],
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 16 },
  linkText: { color: '$primaryColorV2Colors' },
  linkCaption: { fontSize: 16, lineHeight: 24 },
  foot: { paddingVertical: 12, paddingHorizontal: PAGE_MARGIN },
});
