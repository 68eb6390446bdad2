import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentCardCodeEnum, ZOVPaymentCardStandardAttributes } from '@/core/enums/ZOVPaymentCardEnum';
import type { SafeCard } from '@/core/models/SafeCard';
import { createStyles, styleText } from '@/theme/createStyles';

type Card = Partial<SafeCard>;

interface Props {
  readonly onPress: () => void;
  readonly styleProps: { readonly cvcPlaceholderTextColor: string };
  readonly onChangeText?: (code: string) => void;
  readonly onConfirmSecurityCode?: (card: Card, code: string) => void;
  readonly card?: Card;
  readonly showDetailIcon?: boolean;
  readonly securityCode?: string;
  readonly index?: number;
  /** The `index` of the card whose security code is requested. */
  readonly selectedCard?: number;
  readonly testID?: string;
}

const ignore = () => {};
const NO_CARD: Card = {};

/** A saved card with a field for its security code. */
export function ZOVPaymentCardComponent({
  onPress,
  styleProps,
  onChangeText = ignore,
  onConfirmSecurityCode = ignore,
  card = NO_CARD,
  showDetailIcon = false,
  securityCode = '',
  index = -1,
  selectedCard = -1,
  testID = '',
}: Props) {
  const kind = ZOVPaymentCardCodeEnum[card.cardCode ?? ''];
  const codeLength = kind?.cvcMaxLength ?? ZOVPaymentCardStandardAttributes.CVC_MAX_LENGTH;
  const isSelected = selectedCard === index && !showDetailIcon;
  const isIncomplete = securityCode.length !== codeLength;
  const color = isIncomplete ? styleText('$creditCardDisabledContinue') : styleProps.cvcPlaceholderTextColor;
  const Logo = kind?.logo;
  return (
    <ZOVCard base style={styles.card}>
      <ZOVTouchable onPress={onPress} disabled={isSelected} testID={testID} style={styles.row}>
        {Logo && <Logo width={50} height={35} />}
        <ZOVText v4 bold textKey="scan-and-go:card-component:circles" style={styles.text} />
        <ZOVText v4 bold textKey={card.text} style={[styles.text, styles.digits]} />
        {showDetailIcon && <ZOVIcon name="chevron-right" size={30} color={styleText('$mediumGrayV2Colors')} />}
      </ZOVTouchable>
      {isSelected && (
        <View style={styles.row}>
          <ZOVTextInput
            v4
            autoFocus
            keyboardType="number-pad"
            maxLength={codeLength}
            placeholder="cardSecurityStep:placeholder:security-code"
            value={securityCode}
            onChangeText={onChangeText}
            containerStyle={styles.field}
            inputStyle={styles.input}
          />
          <ZOVTouchable
            disabled={isIncomplete}
            onPress={() => onConfirmSecurityCode(card, securityCode)}
            accessibilityLabel="cardSecurityStep:placeholder:continue"
            style={styles.button}
          >
            <ZOVText v4 bold textKey="cardSecurityStep:placeholder:continue" style={[styles.continue, { color }]} />
          </ZOVTouchable>
        </View>
      )}
    </ZOVCard>
  );
}

const styles = createStyles({
  card: { minHeight: 60, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  digits: { flex: 1 },
  field: { width: 142 },
  input: { textAlign: 'center' },
  button: { minHeight: 48, justifyContent: 'center' },
  continue: { fontSize: 18, lineHeight: 24 },
});
