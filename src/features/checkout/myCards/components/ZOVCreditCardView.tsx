import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentCardEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { Turn } from '@/platform/turn/Turn';
import type { Drawing } from '@/platform/vector/drawing';
import { type CardLogoName, cardLogos } from '@/theme/cardLogos';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

export interface ZOVCreditCardViewProps {
  readonly focused?: '' | 'number' | 'expiry' | 'cvc' | 'name' | undefined;
  /** Code of the card's kind. */
  readonly brand?: string | undefined;
  /** URL, name of a drawing, or a drawing. */
  readonly logo?: string | undefined;
  readonly logoVector?: CardLogoName | undefined;
  readonly logoComponent?: Drawing | undefined;
  readonly name?: string | undefined;
  readonly number?: string | undefined;
  readonly expiry?: string | undefined;
  readonly cvc?: string | undefined;
  readonly placeholder?: Partial<typeof hints>;
  readonly cardColorFront?: StyleVariable | undefined;
  readonly cardColorBack?: StyleVariable | undefined;
  readonly textStyle?: StyleProp<TextStyle> | undefined;
  readonly v4?: boolean | undefined;
}

const hints = { number: '•••• •••• •••• ••••', name: 'FULL NAME', expiry: 'MM/AA', cvc: '•••', longCvc: '••••' };

/** Picture of a card with the entered values. It turns to its back for the security code. */
export function ZOVCreditCardView({
  focused,
  brand,
  logo,
  logoVector,
  logoComponent,
  name,
  number,
  expiry,
  cvc,
  placeholder,
  cardColorFront = '$primaryColor',
  cardColorBack = cardColorFront,
  textStyle,
  v4,
}: ZOVCreditCardViewProps) {
  const hint = { ...hints, ...placeholder };
  // American Express prints the security code on the front.
  const isAmex = brand === ZOVPaymentCardEnum.AMEX.code;
  const Logo = logoVector ? cardLogos[logoVector] : logoComponent;
  const ink = String(StyleSheet.flatten(textStyle)?.color ?? styleText('$white'));
  const text = (field: ZOVCreditCardViewProps['focused'], value: string | undefined, empty: string, style: object) => (
    <ZOVText
      v4={v4}
      bold={focused === field}
      numberOfLines={1}
      // The drawn card has a fixed size.
      allowFontScaling={false}
      textKey={value || empty}
      style={[styles.text, style, !value && empty.startsWith('•') && styles.hint, textStyle]}
    />
  );
  const light = <LinearGradient colors={LIGHT} start={LEFT} end={MIDDLE} style={StyleSheet.absoluteFill} />;

  return (
    <Turn
      isTurned={focused === 'cvc' && !isAmex}
      style={styles.card}
      front={
        <View style={[styles.face, { backgroundColor: styleText(cardColorFront) }]}>
          {light}
          <View style={styles.logos}>
            {logo && <ZOVImage source={{ uri: logo }} resizeMode="contain" style={styles.logo} />}
            {Logo && <Logo width={60} height={40} fill={ink} />}
          </View>
          {isAmex && <View style={styles.frontCode}>{text('cvc', cvc, hint.longCvc, styles.small)}</View>}
          <View style={styles.number}>{text('number', number, hint.number, styles.large)}</View>
          <View style={styles.foot}>
            <View style={styles.name}>{text('name', name, hint.name, styles.small)}</View>
            {text('expiry', expiry, hint.expiry, styles.small)}
          </View>
        </View>
      }
      back={
        <View style={[styles.face, { backgroundColor: styleText(cardColorBack) }]}>
          {light}
          <View style={styles.stripe} />
          <View style={styles.signature}>
            <View style={styles.paper} />
            {text('cvc', cvc, hint.cvc, styles.code)}
          </View>
        </View>
      }
    />
  );
}

const LIGHT = ['rgba(255, 255, 255, 0.14)', 'rgba(255, 255, 255, 0)'] as const;
const LEFT = { x: 0, y: 0.2 };
const MIDDLE = { x: 0.6, y: 0.6 };

const styles = createStyles({
  card: { width: 300, height: 190, alignSelf: 'center' },
  face: { flex: 1, borderRadius: 10, overflow: 'hidden', boxShadow: '0 6px 12px rgba(0, 2, 5, 0.16)' },
  text: { color: '$white' },
  logos: { position: 'absolute', top: 12, right: 16, height: 40, flexDirection: 'row', gap: 8 },
  logo: { width: 60, height: 40 },
  frontCode: { position: 'absolute', top: 66, right: 20 },
  number: { position: 'absolute', top: 88, left: 20, right: 20 },
  large: { fontSize: 21, lineHeight: 28, letterSpacing: 0.4 },
  hint: { fontSize: 26 },
  foot: { position: 'absolute', bottom: 20, left: 20, right: 20, flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  small: { fontSize: 14, lineHeight: 20 },
  stripe: { height: 40, marginTop: 24, backgroundColor: '$black' },
  signature: { flexDirection: 'row', alignItems: 'center', marginTop: 24, paddingLeft: 20, gap: 12 },
  paper: { width: 200, height: 36, borderRadius: 2, backgroundColor: '#F2F2F5' },
  code: { fontSize: 18, lineHeight: 28 },
});
