/*
 * Draws a pressable row for a saved card or for another payment method, such as one with an icon
 * and a text. A card takes precedence: its logo, last digits and expiry are shown, and `icon` is
 * ignored. The whole row gets one spoken label, built apart from the visible texts. When disabled,
 * the row can't be pressed and its logo and name fade, while an expiry notice keeps its full
 * strength.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentCardCodeEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { getText } from '@/core/getText';
import type { SafeCard } from '@/core/models/SafeCard';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

interface Props {
  readonly onPress: () => void;
  readonly card?: SafeCard;
  /** Text key or finished text, for payment methods other than a saved card. */
  readonly text?: string;
  /**
   * Drawn only when there is no `card`.
   */
  readonly icon?: IconName;
  readonly showDetailIcon?: boolean;
  readonly disabled?: boolean;
}

const LAST_DIGITS = 'payment:card:last-digits-alternative';
const EXPIRED = 'payment:payment-method:saved-card:expired-since';

/** A saved card or another payment method. */
export function ZOVPaymentCardComponent({
  onPress,
  card,
  text,
  icon,
  showDetailIcon = false,
  disabled = false,
}: Props) {
  // Undefined without a card or for a code missing from the table. An unknown card then leaves the
  // logo space empty, since the icon is only for other methods.
  const Logo = card && ZOVPaymentCardCodeEnum[card.cardCode]?.logo;
  // Stays falsy unless the card has expired. Both the spoken label and the red line below the name
  // use it.
  const expired = card?.expired && getText(EXPIRED, { expiry: card.validTo });
  // For a card: brand, last digits and, if expired, the expiry notice. The falsy parts are
  // filtered out before joining, so a valid card gives two parts with one comma and no trailing
  // separator.
  const spoken = card ? [card.cardBrand, getText(LAST_DIGITS, { lastDigits: card.text }), expired] : [text];
  // The expiry line is marked as not accessible because the label already contains it. The circles
  // before the digits don't grow with the system font size. A card with an empty `text` falls back
  // to the `text` prop.
  return (
    <ZOVTouchable onPress={onPress} disabled={disabled} accessibilityLabel={spoken.filter(Boolean).join(', ')}>
      <ZOVCard base style={styles.card}>
        <View style={[styles.logo, disabled && styles.disabled]}>
          {Logo && <Logo width={50} height={35} />}
          {!card && icon && <ZOVIcon name={icon} size={40} color={styleText('$primaryColorV2Colors')} />}
        </View>
        <View style={styles.words}>
          <View style={[styles.line, disabled && styles.disabled]}>
            {card && (
              <ZOVText
                v4
                semiBold
                allowFontScaling={false}
                textKey="scan-and-go:card-component:circles"
                style={styles.text}
              />
            )}
            <ZOVText v4 semiBold textKey={card?.text || text} style={[styles.text, styles.name]} />
          </View>
          {expired && <ZOVText v4 accessible={false} textKey={expired} style={styles.expired} />}
        </View>
        {showDetailIcon && <ZOVIcon name="chevron-right" size={24} color={styleText('$mediumGrayV2Colors')} />}
      </ZOVCard>
    </ZOVTouchable>
  );
}

/**
 * The logo column is 55 wide for a logo of 50 and an icon of 40, so the names of all rows start at
 * the same place.
 */
const styles = createStyles({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, paddingVertical: 8, paddingLeft: 16 },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  logo: { width: 55, alignItems: 'center' },
  text: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  name: { flex: 1 },
  expired: { fontSize: 14, lineHeight: 20, color: '$errorRed' },
});
