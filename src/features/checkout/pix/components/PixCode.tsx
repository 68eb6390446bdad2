/*
 * Shows either a waiting box or the Pix code with its buttons and instructions, depending on the
 * payment stored for the basket. Copying is handled here and answered with a toast, while the
 * request for a check goes to the parent through onValidate. The result of that check returns
 * through the state: isValidatingPix turns the button's loading on and off.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ToastrService } from '@/core/app/ToastrService';
import type { TextKey } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';
import { copyToClipboard } from '@/utils/clipboard';

import { selectPixState } from '../PixReducer';

/**
 * Shown in this order. The icon also serves as the React key, so no icon may appear twice.
 */
const steps: readonly (readonly [icon: IconName, textKey: TextKey])[] = [
  ['payment-phone', 'payment:pix-payment:step-1'],
  ['pix-mini', 'payment:pix-payment:step-2'],
  ['payment-wallet', 'payment:pix-payment:step-3'],
  ['check-round', 'payment:pix-payment:step-4'],
];

async function copy(code: string) {
  // The toast waits for the result, so the customer reads of success only when the code was really
  // copied and of an error otherwise.
  const isCopied = await copyToClipboard(code);
  ToastrService.show(isCopied ? 'pix-payment:secret-copied' : 'unexpected:error');
}

interface Props {
  /** Id of the ordered basket group. */
  readonly basketId: string | number;
  /**
   * A theme name: the buttons and the loader take it as it is, while the icons need the value that
   * styleText resolves.
   */
  readonly storeColor: StyleVariable;
  readonly onValidate: () => void;
}

/** The code to paste into the bank's app, and the steps that explain it. */
export function PixCode({ basketId, storeColor, onValidate }: Props) {
  // The reducer replaces only the entry that an action names, so changes to another basket's
  // payment do not render this one again.
  const { isFetchingSecret, isErrorLoading, isValidatingPix, qrCodeString } = useAppSelector((state) =>
    selectPixState(state, basketId),
  );
  const color = styleText(storeColor);
  // Also true before the first request and after a failed one, as no code is stored then. The
  // customer sees the waiting text instead of an empty code.
  const isFetching = isFetchingSecret || !qrCodeString;
  // An error hides a code that is already there, so that it is no longer offered for copying. When
  // a payment with a stored code expires, isFetching is false and isErrorLoading true: the loader
  // shows alone, without the text about generating a code.
  if (isFetching || isErrorLoading) {
    return (
      <View style={[styles.box, styles.wait]}>
        <ZOVLoader color={storeColor} style={styles.loader} />
        {isFetching && !isErrorLoading && (
          <ZOVText v4 semiBold center textKey="payment:pix-payment:wait-generating-secret" style={styles.title} />
        )}
      </View>
    );
  }
  // Reached only with a stored code and no error, so both buttons have a payment to work on.
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <ZOVIcon name="copy" size={24} color={color} />
        <ZOVText v4 semiBold textKey="payment:pix-payment:copy-code-1" style={styles.title} />
      </View>
      <View style={styles.code}>
        <ZOVText v4 center selectable numberOfLines={1} textKey={qrCodeString} style={styles.title} />
      </View>
      <ZOVButton
        large
        color={storeColor}
        text="payment:pix-payment:copy-code-2"
        onPress={() => void copy(qrCodeString)}
        containerStyle={styles.button}
        testID="checkout:pix:button:copy"
      />
      <ZOVButton
        large
        secondary
        color={storeColor}
        text="payment:pix-payment:validate-payment"
        loading={isValidatingPix}
        onPress={onValidate}
        containerStyle={[styles.button, styles.second]}
        testID="checkout:pix:button:validate"
      />
      <View style={styles.steps}>
        {steps.map(([icon, textKey]) => (
          <View key={icon} style={styles.step}>
            <ZOVIcon name={icon} size={30} color={color} />
            <ZOVText v4 textKey={textKey} style={styles.text} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The minimum height of 272 keeps the waiting box from shrinking to the size of its loader. In a
 * step, the text's flex of 1 gives it the width left beside the icon, so long instructions wrap
 * there.
 */
const styles = createStyles({
  box: {
    padding: 16,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$white',
  },
  wait: { minHeight: 272, alignItems: 'center', justifyContent: 'center', gap: 16 },
  loader: { height: 40 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  code: {
    marginTop: 12,
    marginBottom: 16,
    padding: 12,
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    backgroundColor: '$silverV2Colors',
  },
  button: { margin: 0 },
  second: { marginTop: 8 },
  steps: { gap: 16, marginTop: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
