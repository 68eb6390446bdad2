import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentCardCodeEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { getText } from '@/core/getText';
import type { SafeCard } from '@/models/SafeCard';
import type { IconName } from '@/theme/icons/iconList';
import { sheet, styleText } from '@/theme/sheet';

interface Props {
  readonly onPress: () => void;
  readonly card?: SafeCard;
  /** Text key, for payment methods other than a saved card. */
  readonly text?: string;
  readonly icon?: IconName;
  readonly showDetailIcon?: boolean;
}

/** A saved card or another payment method. */
export function ZOVPaymentCardComponent({ onPress, card, text, icon, showDetailIcon = false }: Props) {
  const Logo = card && ZOVPaymentCardCodeEnum[card.cardCode]?.logo;
  const spoken = card
    ? `${card.cardBrand}, ${getText('payment:card:last-digits-alternative', { lastDigits: card.text })}`
    : text;
  return (
    <ZOVTouchable onPress={onPress} accessibilityLabel={spoken}>
      <ZOVCard base style={styles.card}>
        <View style={styles.logo}>
          {Logo && <Logo width={50} height={35} />}
          {!card && icon && <ZOVIcon name={icon} size={40} color={styleText('$primaryColorV2Colors')} />}
        </View>
        {card && <ZOVText v4 semiBold textKey="scan-and-go:card-component:circles" style={styles.text} />}
        <ZOVText v4 semiBold textKey={card?.text || text} style={[styles.text, styles.name]} />
        {showDetailIcon && <ZOVIcon name="chevron-right" size={24} color={styleText('$mediumGrayV2Colors')} />}
      </ZOVCard>
    </ZOVTouchable>
  );
}

const styles = sheet({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, paddingVertical: 8, paddingLeft: 16 },
  logo: { width: 55, alignItems: 'center' },
  text: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  name: { flex: 1 },
});
