/*
 * Draws one tab with a bar on top, an icon and a label. The label text also selects the extras:
 * "Trocas" gets a badge with the number of usable exchanges, "Ler cupom" a "Beta" tag. The number
 * comes from the orders or the vouchers provider, depending on a feature flag in the store, so a
 * tab needs the store and both providers above it.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { Icon, type IconSource } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable, type TouchableProps } from '../design-system/Touchable';
import { selectMultItens } from '../store/configFeature';
import { useOrbySelector } from '../store/hooks';
import { ValuePx } from '../utils/ValuePx';
import { useMembreVoucher } from '../vouchers/MemberVoucherProvider';
import { useOrders } from '../vouchers/OrderProvider';

const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

/**
 * `children` is omitted from the inherited props so that it can be declared again below with a
 * looser type.
 */
export interface BottomMenuProps extends Omit<TouchableProps, 'children'> {
  /**
   * Also a key: the badge and the tag depend on an exact match, so renaming a tab here means
   * changing the comparisons in `BottomMenu` too.
   */
  text?: string | undefined;
  /**
   * Colours the bar, icon and label, and is announced as the selected state.
   */
  active?: boolean | undefined;
  /**
   * Without an icon, the badge and the tag disappear as well, since both are attached to it.
   */
  iconSource?: IconSource | undefined;
  /** Unused, like `textStyle`. */
  children?: unknown;
  textStyle?: unknown;
}

/** Returns the number of exchanges that the member can use, for either kind of exchange. */
function useExchanges() {
  // Both providers are read whatever the flag says, because hooks must run in the same order on
  // each render.
  const hasBag = useOrbySelector(selectMultItens);
  // The default covers `undefined`, so the badge stays hidden until a number of orders is known.
  const { availableAmount: orders = 0 } = useOrders();
  const { availableAmount: vouchers } = useMembreVoucher();
  return hasBag ? orders : vouchers;
}

/** Tab of the standalone app. */
export function BottomMenu({
  text,
  active = false,
  disabled = false,
  iconSource,
  children: _children,
  textStyle: _textStyle,
  style,
  ...others
}: BottomMenuProps) {
  // Runs for every tab, as a hook can't be called conditionally; the next line discards the number
  // where it isn't wanted.
  const exchanges = useExchanges();
  // Zero hides the badge. Up to 99 the number itself is shown, and from 100 on "+99", which keeps
  // the badge small.
  const count = text === 'Trocas' ? exchanges : 0;
  // Disabled wins over active, so a tab that is both has a grey icon, although its bar and label
  // keep the active colours.
  const iconColor = disabled ? greys.grey5 : active ? brands.primary : greys.grey4;
  return (
    <Touchable
      accessibilityRole="tab"
      activeOpacity={Platform.OS === 'android' ? 1 : 0.3}
      {...others}
      aria-selected={active}
      disabled={disabled}
      style={[styles.tab, disabled && styles.disabled, style]}
    >
      <View style={[styles.bar, active && styles.activeBar]} />
      {iconSource && (
        <View style={styles.icon}>
          <Icon source={iconSource} size={ValuePx(25)} color={iconColor} />
          {count > 0 && (
            <View style={styles.count}>
              <Text bold colorName="white" align="center" allowFontScaling={false} style={styles.countText}>
                {count > 99 ? '+99' : count}
              </Text>
            </View>
          )}
          {text === 'Ler cupom' && (
            <View style={styles.beta}>
              <Text bold type="cap2" colorName="white" align="center" maxFontSizeMultiplier={maxFontScale.label}>
                Beta
              </Text>
            </View>
          )}
        </View>
      )}
      <Text
        bold
        type="cap2"
        align="center"
        // Five labels share the width.
        maxFontSizeMultiplier={maxFontScale.label}
        colorName={active ? 'primaryDark' : 'grey4'}
        style={styles.label}
      >
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * The badge and the tag are positioned absolutely over the icon, so they don't shift it or the
 * label. The badge has only a minimum width and grows with its digits; its text ignores the
 * system's font scale because the height is fixed.
 */
const styles = StyleSheet.create({
  tab: {
    width: '100%',
    minHeight: ValuePx(63),
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 10,
    backgroundColor: backgrounds.lightDefault,
  },
  disabled: { backgroundColor: greys.grey1 },
  bar: { position: 'absolute', top: 0, right: 0, left: 0, height: 4, backgroundColor: greys.grey2 },
  activeBar: { backgroundColor: brands.primary },
  icon: { marginTop: ValuePx(14) },
  count: {
    position: 'absolute',
    top: -4,
    left: 18,
    minWidth: ValuePx(16),
    height: ValuePx(16),
    paddingHorizontal: 3,
    borderRadius: ValuePx(50),
    backgroundColor: brands.pink,
  },
  countText: { fontSize: ValuePx(10), lineHeight: ValuePx(16) },
  beta: {
    position: 'absolute',
    top: -8,
    left: 3,
    width: ValuePx(38),
    height: ValuePx(13),
    justifyContent: 'center',
    borderRadius: ValuePx(50),
    backgroundColor: brands.purpleShadowDark,
  },
  label: { marginTop: 3 },
});
