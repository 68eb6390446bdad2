/*
 * Draws the foot of a payment step: optional content, then the total beside the button that leads
 * on. The total comes from useAmountToPay and the colour from the store that is running, so the
 * caller passes only the button's state and handlers. Large system text changes the row into a
 * column.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { FootBar } from '@/components/layout/FootBar';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { useAmountToPay } from '../methods/useAmountToPay';

interface Props {
  readonly onPress: () => void;
  /**
   * Reaches ZOVButton through the rest props, as do the other members up to testID.
   */
  readonly onLoadingPress?: () => void;
  readonly disabled: boolean;
  readonly loading: boolean;
  readonly testID: string;
  /** Text of the button on the last step. */
  readonly text?: TextKey;
  /** Content above the amount. */
  readonly children?: ReactNode;
}

/** Footer with the amount to pay and the button to the next step. */
export function PaymentFoot({ text, children, ...button }: Props) {
  // The selector may give null, which becomes undefined before getStoreColor gets it.
  const color = getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined);
  const { toPay } = useAmountToPay();
  const hasLargeText = useHasLargeText();
  return (
    <FootBar>
      {children}
      <View style={[styles.row, hasLargeText && styles.column]}>
        <View>
          <ZOVText v4 textKey="common:total" style={styles.label} />
          <Reais value={toPay} size={20} />
        </View>
        <ZOVButton
          {...button}
          large
          text={text ?? 'common:continue'}
          rightIcon={text ? undefined : 'chevron-right'}
          color={color}
          containerStyle={[styles.button, !hasLargeText && styles.beside]}
        />
      </View>
    </FootBar>
  );
}

/**
 * The column style comes after the row style and so overrides its direction, alignment and gap (12
 * instead of 20). The button then drops its flex of 1, which would act on its height in a column,
 * not on its width.
 */
const styles = createStyles({
  row: { width: '100%', maxWidth: 568, alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 20 },
  column: { flexDirection: 'column', alignItems: 'stretch', gap: 12 },
  label: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  button: { margin: 0 },
  beside: { flex: 1 },
});
