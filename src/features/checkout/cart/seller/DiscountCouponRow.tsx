/*
 * Shows one of three views for a seller's basket: the coupon it has, a link that asks for one, or
 * a field to type it. The basket's coupon name decides first, then read-only mode, then the local
 * edit state. Applying and removing go out as actions with callbacks, which write the outcome back
 * into that local state, while the loading flag comes from the store. An edit also ends when the
 * coupon name changes, the keyboard closes or the cart's sheet moves.
 */
import { useContext, useEffect, useState } from 'react';
import { Keyboard, Platform, TextInput, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { AmountRow } from '@/components/layout/AmountRow';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import type { Basket } from '@/core/models/Basket';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { keyboard } from '@/platform/keyboard/keyboard';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { CartBackdropContext, withSellerContext } from '../contexts';
import { applyDiscountCoupon, removeDiscountCoupon } from '../coupon/actions';
import { useStoreColor } from '../useStoreColor';
import { sellerStyles as common } from './sellerStyles';

/**
 * Read once when the module loads, so a toggle that changes later has no effect on this row until
 * the app is loaded again.
 */
const isNalActive = NALToggleService.isActive();

/**
 * The coupon belongs to the basket itself when the toggle is active, otherwise to the whole basket
 * group. Only the first coupon is read, so further ones wouldn't show here.
 */
const select = (basket: Basket | undefined) => ({
  targetId: (isNalActive ? basket?.id : basket?.basketGroupId) ?? '',
  name: basket?.coupons?.[0]?.cuponName,
  discount: basket?.coupons?.[0]?.cuponValue,
});

/**
 * Cancelling and success both return to this one object, which drops the typed code and the error
 * together. Setting it again while the row is already closed causes no new state.
 */
const closed = { isEditing: false, code: '', error: '' };

/** Field for a coupon, or the coupon that the basket already has. */
export const DiscountCouponRow = withSellerContext<ReturnType<typeof select>, { readonly isReadOnly: boolean }>(
  function CouponRow({ targetId, name, discount, isReadOnly }) {
    const dispatch = useAppDispatch();
    const isLoading = useAppSelector(({ coupon }) => coupon.isLoading);
    const { isOpen, isSnapping } = useContext(CartBackdropContext);
    const color = useStoreColor();
    const [{ isEditing, code, error }, setRow] = useState(closed);
    // The answer comes later, so this builds on the row as it is then and keeps what was typed in
    // the meantime.
    const onFail = (textKey: TextKey) => setRow((row) => ({ ...row, error: textKey }));
    // The coupon may have been applied although the response was lost.
    const onApplyFail = (textKey: TextKey) => setRow((row) => (row.isEditing ? { ...row, error: textKey } : row));
    // A coupon that was added, replaced or removed changes `name`; without this reset the old code
    // or error would linger beside the new state.
    useEffect(() => setRow(closed), [name]);

    // Closing the keyboard cancels the edit.
    useEffect(() => {
      if (!isEditing || Platform.OS === 'web') return undefined;
      // The edit starts before the keyboard is up, so a first report of "closed" must not cancel
      // it. Reports of false, true, false close the row only at the last one.
      let wasOpen = false;
      return keyboard.listen((isKeyboardOpen) => {
        if (wasOpen && !isKeyboardOpen) setRow(closed);
        wasOpen = isKeyboardOpen;
      });
    }, [isEditing]);
    // The field is usable only while the sheet is open and at rest.
    const isSheetMoving = isSnapping || !isOpen;
    useEffect(() => {
      if (!isEditing || !isSheetMoving) return;
      Keyboard.dismiss();
      // Dismissing the keyboard isn't enough to end the edit, as the listener above doesn't run on
      // the web.
      setRow(closed);
    }, [isEditing, isSheetMoving]);

    const apply = () => {
      // The keyboard's submit key calls this as well as the button, so the check here stops a
      // second request while one is running.
      if (isLoading) return;
      if (code)
        dispatch(
          applyDiscountCoupon({
            basketId: targetId,
            couponName: code,
            onSuccess: () => setRow(closed),
            onFail: onApplyFail,
          }),
        );
      else onFail('coupon:error:not-informed');
    };
    const loader = <ZOVLoader color={color} size="small" />;
    const errorText = !!error && <ZOVText v4 textKey={error} accessibilityRole="alert" style={styles.error} />;

    if (name) {
      // Uses `onFail`, not `onApplyFail`: the row isn't being edited while a coupon is shown, so
      // the latter would drop the error.
      const remove = () => dispatch(removeDiscountCoupon({ basketId: targetId, couponName: name, onFail }));
      // A discount of 0 is known and shown as an amount. Null, undefined or a negative value such
      // as -1 shows the loader instead.
      const isKnown = discount != null && discount >= 0;
      return (
        <View>
          <AmountRow
            label={
              <View style={styles.row}>
                <ZOVText v4 semiBold textKey={name} style={[common.link, { color }]} />
                {!isReadOnly && (
                  <ZOVTouchable
                    onPress={remove}
                    disabled={isLoading}
                    accessibilityLabel={`${getText('cart:summary:remove-coupon')} ${name}`}
                    hitSlop={10}
                    style={[styles.round, { backgroundColor: isLoading ? undefined : color }]}
                  >
                    {isLoading ? loader : <ZOVIcon name="close" size={12} style={styles.onColor} />}
                  </ZOVTouchable>
                )}
              </View>
            }
            amount={
              isKnown ? (
                <ZOVText
                  v4
                  textKey="coupon:label:discount-value"
                  textParams={{ value: Money.reais(discount) }}
                  style={common.value}
                />
              ) : (
                loader
              )
            }
          />
          {errorText}
        </View>
      );
    }
    // Comes after the coupon's own view, so a read-only cart still shows a coupon it has but never
    // offers to enter one.
    if (isReadOnly) return null;
    if (!isEditing) {
      return (
        <ZOVTouchable
          onPress={() => setRow({ ...closed, isEditing: true })}
          accessibilityLabel="coupon:input:do-you-have-coupon"
          style={common.touch}
        >
          <ZOVText v4 semiBold textKey="coupon:input:do-you-have-coupon" style={[common.link, { color }]} />
        </ZOVTouchable>
      );
    }
    // `submitBehavior` keeps the focus in the field on submit. Otherwise the keyboard would close,
    // and that cancels the edit before the answer arrives. Typing turns the text into capitals and
    // clears the last error.
    return (
      <View>
        <View style={common.row}>
          <View style={styles.row}>
            <TextInput
              autoFocus
              autoCorrect={false}
              autoCapitalize="characters"
              keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
              placeholder={getText('coupon:input:insert-your-coupon')}
              accessibilityLabel={getText('coupon:input:insert-your-coupon')}
              value={code}
              onChangeText={(text) => setRow({ isEditing, code: text.toUpperCase(), error: '' })}
              onSubmitEditing={apply}
              submitBehavior="submit"
              style={[styles.input, { borderBottomColor: color }]}
            />
            <ZOVTouchable
              onPress={() => setRow(closed)}
              accessibilityLabel="cart:coupon:close"
              hitSlop={10}
              style={[styles.round, { backgroundColor: color }]}
            >
              <ZOVIcon name="close" size={12} style={styles.onColor} />
            </ZOVTouchable>
          </View>
          <ZOVTouchable onPress={apply} accessibilityLabel="common:apply" style={common.touch}>
            {isLoading ? loader : <ZOVText v4 semiBold textKey="common:apply" style={[common.link, { color }]} />}
          </ZOVTouchable>
        </View>
        {errorText}
      </View>
    );
  },
  select,
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  round: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  onColor: { color: '$tertiaryFontColor' },
  input: {
    width: 168,
    height: 40,
    fontSize: 14,
    borderBottomWidth: 1,
    color: '$graphiteV2Colors',
    // The line marks the field; browsers would add an outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: { marginTop: 4, fontSize: 11, lineHeight: 16, color: '$errorRed' },
});
