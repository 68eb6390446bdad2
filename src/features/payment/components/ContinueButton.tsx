/*
 * Draws the payment's continue button with a fixed look, in the colour of the running store, while
 * callers decide on its action and state.
 */
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useAppSelector } from '@/core/state';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';
import { sheet } from '@/theme/sheet';
import { getStoreColor } from '@/utils/storeTheme';

interface Props {
  readonly onPress: () => void;
  readonly disabled: boolean;
  readonly loading: boolean;
  readonly testID: string;
}

/** On to the next step of the payment. */
export function ContinueButton(props: Props) {
  // A null store becomes undefined, the form in which getStoreColor is given a missing store.
  const color = getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined);
  return (
    <ZOVButton
      {...props}
      large
      text="common:continue"
      rightIcon="chevron-right"
      color={color}
      containerStyle={styles.button}
    />
  );
}

const styles = sheet({ button: { margin: 0, marginTop: 16 } });
