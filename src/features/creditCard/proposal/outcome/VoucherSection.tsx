/*
 * Shows the approval page in two forms, depending on whether a provisional card is available. With
 * one, the requested card and instructions for using it come first, along with a button to start
 * shopping; without one, there is a plain card picture and a closing button at the end. Both forms
 * list the next steps and end with the contacts, including the app link. Either button leaves
 * through the same function, whose target depends on the brand.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { brandSelect, IS_RU } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { StepTitle } from '../StepTitle';
import { CHOICE, HIGHLIGHT, texts } from '../textStyles';
import { InformationFooter } from './InformationFooter';
import { outcomeStyles } from './outcomeStyles';
import { RequestedCard } from './RequestedCard';

interface Props {
  /**
   * Only shown together with a voucher; the empty default stands in when the name is missing.
   */
  readonly variant?: string;
  readonly brand: string;
  /** Whether a provisional card can be used until the real one arrives. */
  readonly hasVoucher: boolean;
}

/**
 * Most texts here share this prefix: "title" becomes
 * "nur-pre-approved:form:success:voucher:title".
 */
const key = (name: string) => `nur-pre-approved:form:success:voucher:${name}`;
/** The proposal's screen must be gone before the other tab opens. */
const TAB_DELAY_MS = 200;

/**
 * The brand's function is picked once, when the module loads, and both buttons call that result.
 */
const leave = brandSelect({
  ru: () => {
    // This has to come first, because the jump to the other tab counts on the proposal's screen
    // having closed during the delay.
    goBack();
    // The timer belongs to no component, so it still fires after this page has been unmounted,
    // which is exactly what happens here.
    setTimeout(() => jumpToGuidedPurchaseFidelity(), TAB_DELAY_MS);
  },
  // One replacing navigation is enough for this brand, so no delay is needed.
  ke: () => replaceToHome(),
});

/**
 * The text takes the width left by the icon and wraps inside it. The connecting line between next
 * steps is aligned to the icon size used here.
 */
const LabelWithIcon = ({ icon, label }: { readonly icon: IconName; readonly label: string }) => (
  <View style={styles.row}>
    <ZOVIcon name={icon} size={29} style={styles.icon} />
    <ZOVText v4 textKey={key(label)} style={[texts.text, styles.words]} />
  </View>
);

/**
 * Pairs of icon and label key in display order. The icon also serves as React key below, so no
 * icon may appear twice. "as const" keeps the names as literal types, which the icon prop
 * requires.
 */
const nextSteps = [
  ['home-nur', 'benefits:step-one'],
  ['phone-check-inside', 'benefits:step-two'],
  ['safe_environment_outline', 'benefits:step-three'],
] as const;

/**
 * Rendered only with a voucher. It brings its own leave button, which is why the page adds the
 * other button only when there is no voucher; so exactly one of the two is shown. The discount
 * line exists for one brand only.
 */
const HowToUse = () => (
  <>
    <ZOVText v4 semiBold textKey={key('benefits:title')} style={styles.heading} />
    {IS_RU && <LabelWithIcon icon="discount" label="benefits:discount" />}
    <LabelWithIcon icon="shopping-cart-nur" label="benefits:buy" />
    <LabelWithIcon icon="nur" label="benefits:voucher" />
    <View style={styles.attention}>
      <ZOVTextBlock
        v4
        commonTextStyle={texts.text}
        texts={[
          { textKey: 'cart:regulation:attention', semiBold: true, style: styles.accent },
          { textKey: key('attention:content') },
        ]}
      />
    </View>
    <ZOVButton large text={key('button')} onPress={leave} containerStyle={outcomeStyles.button} />
    <View style={styles.line} />
  </>
);

/** Shown once the card was approved. */
export const VoucherSection = ({ variant = '', brand, hasVoucher }: Props) => (
  <View style={outcomeStyles.page}>
    <View style={styles.good}>
      <StepTitle semiBold textKey={key('title')} style={styles.title} />
      <View aria-hidden style={styles.badge}>
        <ZOVIcon name="check" size={16} style={styles.tick} />
      </View>
    </View>
    <ZOVText v4 center textKey="nur-pre-approved:form:success:voucer:subtitle" style={texts.strong} />
    {hasVoucher ? (
      <RequestedCard variant={variant} brand={brand} />
    ) : (
      <ZOVImage source={images.NUR_CARD_NO_VARIANT} resizeMode="contain" style={styles.picture} />
    )}
    <View style={[styles.line, styles.first]} />
    {hasVoucher && <HowToUse />}
    <ZOVText v4 semiBold textKey={key('next-steps')} style={styles.heading} />
    {nextSteps.map(([icon, label], at) => (
      <Fragment key={icon}>
        {at > 0 && <View style={styles.link} />}
        <LabelWithIcon icon={icon} label={label} />
      </Fragment>
    ))}
    {!hasVoucher && <ZOVButton large text="common:got-it" onPress={leave} containerStyle={outcomeStyles.button} />}
    <InformationFooter hasAppLink />
  </View>
);

/**
 * The left margin of "link" centres the line under the icons: with 29 for the icon and 1 for the
 * line, (29 - 1) / 2 = 14. "first" overrides the margins of "line" and must therefore follow it in
 * the array.
 */
const styles = createStyles({
  good: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 8 },
  title: { fontSize: 24, lineHeight: 32, color: CHOICE },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    // "ke" marks what is positive in blue, but this is green in both brands.
    backgroundColor: brandSelect({ ru: CHOICE, ke: '$storageLevelHigh' } as const),
  },
  tick: { color: '$whiteIconColor' },
  picture: { alignSelf: 'center', width: 205, height: 155, marginVertical: 8 },
  line: { height: 1, marginVertical: 24, backgroundColor: '$aluminumV2Colors' },
  first: { marginTop: 0, marginBottom: 16 },
  heading: { marginBottom: 8, fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 4 },
  icon: { color: '$primaryColorV2Colors' },
  words: { flex: 1 },
  link: { width: 1, height: 10, marginLeft: 14, backgroundColor: '$aluminumV2Colors' },
  attention: { marginTop: 8 },
  accent: { color: HIGHLIGHT },
});
