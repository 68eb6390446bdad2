import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useFootButton } from '@/components/popups/useFootButton';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';
import { getStoreColor } from '@/utils/storeTheme';

interface Props {
  readonly onPress: () => void;
  readonly disabled: boolean;
  readonly loading: boolean;
  readonly testID: string;
}

/** Its height, and the page's end below it. */
const PLACE = 72;

/** On to the next step of the payment. */
export function ContinueButton(props: Props) {
  const color = getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined);
  // It ends the page: messages appear above it there.
  useFootButton(PLACE);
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
