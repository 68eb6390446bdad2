/*
 * Draws one payment method as a card whose contents depend on what the store knows about it. The
 * option found by the card's code gives the title, and the selected payment found by its
 * identifier opens the section with amount, security code and installments. The same contents are
 * then placed either in one large button or in a plain view, depending on whether they hold
 * controls of their own. The card keeps no state itself: presses and security code input go out
 * through the callbacks, and removal is dispatched to the store.
 */
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { getText } from '@/core/getText';
import { getLastCardNumbers } from '@/core/models/products';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { usePaymentVersions } from '@/core/shop/usePaymentVersions';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { deleteCardFromSafe } from '@/features/checkout/myCards/actions';
import { selectHasFirstPurchaseOffer } from '@/features/creditCard/offer/selectors';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';

import { InstallmentGroupLegacySection, InstallmentGroupSection } from '../amounts/InstallmentSections';
import { PaymentDetailsSection } from '../amounts/PaymentDetailsSection';
import { selectPaymentOptions, selectSelectedPayments } from '../selectors';
import type { PaymentMethodCardProps } from './PaymentMethodCardProps';
import { CardLimitSection, Expiry } from './provisionalCard';

/**
 * With the defaults a card is an unfocused button without details. Focus alone adds the frame; the
 * details also need shouldRenderInstallment and a selected payment under the card's identifier.
 */
export function ZOVPaymentMethodCard({
  card,
  isFocused = false,
  disabled = false,
  interactable = true,
  requiresSecurityCodeFulfillment = false,
  requiresInstallmentOptionSelection = false,
  requiresPaymentMethodValueFulfillment = false,
  hideSecurityCode = false,
  shouldRenderInstallment = false,
  shouldShowVoucherMessage = false,
  wrapperStyle,
  testID = '',
  onPressCard,
  onChangeSecurityCode,
}: PaymentMethodCardProps) {
  const dispatch = useAppDispatch();
  const hasLargeText = useHasLargeText();
  // The color arrives here as a plain style value because it is used in inline styles and passed
  // on to the details section.
  const color = styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
  const options = useAppSelector(selectPaymentOptions);
  const selected = useAppSelector(selectSelectedPayments);
  const { isLegacy } = usePaymentVersions();
  // Stays undefined unless the card is focused, may show details and is among the selected
  // payments. Besides opening the details, a value here turns the card from a button into a plain
  // view further down.
  const payment = isFocused && shouldRenderInstallment ? selected[card.identifier] : undefined;
  const { LogoComponent: Logo, number, expiry, tokenId = '' } = card;
  // The selector hook must remain the first operand: behind && it would be skipped on some
  // renders, which breaks React's order of hooks. All three conditions are needed, so the token
  // alone doesn't make a card provisional.
  const isProvisional =
    useAppSelector(selectHasFirstPurchaseOffer) && tokenId === NUR_VOUCHER && !!options[card.code ?? '']?.nurCard;
  // Undefined when no option has the card's code. The card then shows its last digits in place of
  // a title, or its own name if it has no number either.
  const optionName = isProvisional ? PROVISIONAL : options[card.code ?? '']?.name;
  // In the checkout an expired card can only be removed; among the saved cards it can be opened.
  const isGone = !!card.expired && !!optionName;
  // A missing or empty number stays falsy, so the checks below treat both as a card without
  // digits.
  const lastDigits = number && { lastDigits: getLastCardNumbers(number) };
  // Parts of the label for screen readers, in the order of reading. Falsy parts are filtered out
  // before joining, so a card without number or expiry leaves no stray commas.
  const spoken = [
    getText(optionName ?? card.name),
    lastDigits && getText(LAST_DIGITS, lastDigits),
    card.expired && getText(EXPIRED, { expiry }),
  ];
  // Built once but placed in one of two spots: in the row when there is no option name, or beside
  // the removal link when there is one. The two conditions exclude each other, so the date never
  // shows twice.
  const expired = (
    <ZOVText
      v4
      italic={!optionName}
      textKey={EXPIRED}
      textParams={{ expiry }}
      style={[styles.expired, isGone && styles.besideLink]}
    />
  );

  // Shared by the button and the plain view below. An expired card with an option name gets faded
  // contents and a removal link, while one without an option name keeps its normal look. The
  // security code is hidden for the provisional card whatever hideSecurityCode says, and that card
  // adds its limit section after the installments.
  const content = (
    <>
      <View style={[styles.row, hasLargeText && styles.wrapped]}>
        <View style={[styles.logo, isGone && styles.faded]}>
          {isProvisional ? (
            <ZOVIcon name="nurVoucher" width={55} height={35} />
          ) : (
            Logo && <Logo width={55} height={35} />
          )}
        </View>
        <View style={!optionName && lastDigits ? styles.whole : styles.words}>
          {optionName && (
            <ZOVText
              v4
              semiBold
              maxFontSizeMultiplier={maxFontScale.word}
              textKey={optionName}
              style={[styles.optionName, isGone && styles.faded]}
            />
          )}
          {isProvisional && isFocused && <Expiry instant={card.expirationDate} />}
          {lastDigits ? (
            <ZOVText v4 textKey={LAST_DIGITS} textParams={lastDigits} style={!optionName && styles.digits} />
          ) : (
            !optionName && (
              <ZOVText v4 semiBold maxFontSizeMultiplier={maxFontScale.word} textKey={card.name} style={styles.name} />
            )
          )}
        </View>
        {card.expired && !optionName && expired}
      </View>
      {isGone && (
        <View style={styles.gone}>
          <View style={styles.removal}>
            <ZOVLink
              v4
              bold
              text="payment:payment-method:saved-card:remove-card"
              onPress={() => dispatch(deleteCardFromSafe({ tokenId, goToPreviousPage: false }))}
              style={[styles.link, { color }]}
            />
          </View>
          {expired}
        </View>
      )}
      {payment && (
        <>
          <PaymentDetailsSection
            paymentMethod={payment}
            paymentMethodIdentifier={card.identifier}
            storeColor={color}
            cardSecurityCode={card.securityCode}
            cardSecurityCodeLength={card.securityCodeLength}
            cardSecurityCodeInvalid={card.securityCodeInvalid}
            onChangeSecurityCode={onChangeSecurityCode}
            {...{ requiresPaymentMethodValueFulfillment, requiresSecurityCodeFulfillment }}
            hideSecurityCode={hideSecurityCode || isProvisional}
          />
          {requiresInstallmentOptionSelection &&
            (isLegacy ? <InstallmentGroupLegacySection /> : <InstallmentGroupSection />)}
          {isProvisional && <CardLimitSection limit={card.limit} uses={card.transactionLimit} />}
        </>
      )}
      {isFocused && <ChoiceFrame style={{ borderWidth: 2, borderColor: color }} />}
    </>
  );

  // A press on the focused card does nothing, so onPressCard fires only for a change of choice.
  // The live region below is rendered even while empty, because screen readers announce text that
  // appears inside an existing region more reliably than a region that arrives together with its
  // text.
  return (
    <View style={[disabled && styles.disabled, wrapperStyle]}>
      <ZOVCard base style={styles.card}>
        {/* A selected card stays a button for screen readers, unless it holds fields of its own. */}
        {interactable && !isGone && !payment ? (
          <ZOVTouchable
            activeOpacity={isFocused ? 1 : 0.8}
            avoidOpacityOnScroll
            disabled={disabled}
            onPress={() => !isFocused && onPressCard?.(card)}
            accessibilityLabel={spoken.filter(Boolean).join(', ')}
            accessibilityState={{ selected: isFocused }}
            style={styles.inside}
            testID={testID}
          >
            {content}
          </ZOVTouchable>
        ) : (
          <View style={styles.inside}>{content}</View>
        )}
      </ZOVCard>
      <View aria-live="polite">
        {shouldShowVoucherMessage && isFocused && (
          <ZOVText
            v4
            textKey="payment:payment-method:voucher-forbidden-message"
            textParams={{ paymentName: getText(card.name) }}
            style={styles.voucher}
          />
        )}
      </View>
    </View>
  );
}

/**
 * These constants stand below the component that uses them. That works because its body first runs
 * on render, after the whole module has been evaluated; code that runs while the module loads
 * could not read them from above.
 */
const { NUR_VOUCHER } = ZOVPaymentMethodTypeEnum;
const PROVISIONAL = 'payment:payment-method:nur-voucher';
const LAST_DIGITS = 'payment:card:last-digits-alternative';
const EXPIRED = 'payment:payment-method:saved-card:expired-since';

/**
 * The link is 12 + 20 + 12 = 44 high, which gives a comfortable touch area, and besideLink gives
 * the date the same height so both texts line up. The negative margin of gone cancels the bottom
 * padding of inside, so the link's own padding takes its place instead of adding to it.
 */
const styles = createStyles({
  card: { padding: 0 },
  disabled: { opacity: 0.6 },
  inside: { minHeight: 68, paddingVertical: 12, paddingHorizontal: 16, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  // The expiry date stands below the card number.
  wrapped: { flexWrap: 'wrap', rowGap: 4 },
  logo: { width: 55, height: 35, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
  words: { flex: 1 },
  // On narrow phones the expiry date beside it wraps, not the card number.
  whole: { flexGrow: 1 },
  optionName: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  digits: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  expired: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: '$errorRed' },
  voucher: { marginTop: 8, paddingHorizontal: 16, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  // As high as the link, also where it wraps below it.
  besideLink: { paddingVertical: 12 },
  removal: { maxWidth: '100%' },
  link: { paddingVertical: 12, fontSize: 14, lineHeight: 20 },
  gone: {
    marginBottom: -12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
