/*
 * Lays out the cart for a sheet: the total, the lines in a box of fixed height and a finish
 * button, or the empty notice with that button disabled. It holds no state; the caller supplies
 * the cart, the formatted total and both callbacks.
 */
import { useWindowDimensions, View } from 'react-native';

import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVText } from '@/components/text/ZOVText';
import type { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import type { GroupedLines } from '@/features/scan/scanCart/CartReducer';
import { createStyles } from '@/theme/createStyles';

import { EmptyCartFinish } from './EmptyCartFinish';
import { Products } from './Products';

interface Props {
  readonly orderedCurrentCart: GroupedLines;
  readonly isEmpty: boolean;
  readonly isLoading: boolean;
  /**
   * Takes no argument, unlike the callback of the same name in CartFinish, so the caller has to
   * find out by itself whether the cart holds coffee.
   */
  readonly handleFinishNextScreen: () => void;
  /** Formatted amount, such as "R$ 12,34". */
  readonly totalPriceCart: string;
  readonly hideFloatingModal: () => void;
  readonly currentMode: ZOVScanGoModes | null;
}

/** The cart in a sheet over another screen. */
export function CartFloatingModal({
  orderedCurrentCart,
  isEmpty,
  isLoading,
  handleFinishNextScreen,
  totalPriceCart,
  hideFloatingModal,
  currentMode,
}: Props) {
  // A window 370 wide gets the button of 300, and one of 371 the button of 343. The hook renders
  // again when the window's size changes.
  const isNarrow = useWindowDimensions().width <= 370;
  // Separates the sign from the amount so that only the amount is bold: "R$ 12,34" gives "R$" and
  // "12,34". The separator must be one ordinary space, since without it amount is undefined.
  const [sign, amount] = totalPriceCart.split(' ');
  return (
    <>
      {isEmpty ? (
        <EmptyCartFinish currentMode={currentMode} />
      ) : (
        <>
          <View style={styles.row}>
            <ZOVText v4 textKey="scan-and-go:floating-modal:total" style={styles.text} />
            <View style={styles.sum}>
              <ZOVText v4 textKey={sign} style={styles.text} />
              <ZOVText v4 bold textKey={amount} style={styles.text} />
            </View>
          </View>
          <ZOVScrollView style={styles.lines}>
            <Products fromScanCartFloatingModal products={orderedCurrentCart} currentMode={currentMode} />
          </ZOVScrollView>
        </>
      )}
      <ZOVStoreButtonFooter
        title="scan-and-go:floating-modal:finish"
        titleStyle={styles.caption}
        disabled={isEmpty}
        isLoading={isLoading}
        onPress={() => {
          // The sheet is told to close first, so that the next step doesn't start while it is
          // still meant to be open.
          hideFloatingModal();
          handleFinishNextScreen();
        }}
        style={{ width: isNarrow ? 300 : 343 }}
        wrapperDisabledStyle={styles.disabled}
      />
    </>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  sum: { flexDirection: 'row', gap: 4 },
  text: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  lines: { height: 334 },
  caption: { fontWeight: 'bold' },
  disabled: { backgroundColor: 'transparent' },
});
