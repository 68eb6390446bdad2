/*
 * Builds the detail page of a prize, from loading it to starting its redemption. The prize comes
 * from a shared provider, and the choice of offer and variant yields the SKU that the price,
 * nearest store, redemption and footer depend on. Until the prize has a name, a preview or a
 * loading animation stands in for the body. A redemption first passes the phone check, then is
 * reported, then runs; its dialogs are drawn at the end of the page.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';

import { LoadingSticks } from '../components/LoadingSticks';
import { NearestStore } from '../components/NearestStore';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { Header } from '../design-system/Header';
import { Separator } from '../design-system/Separator';
import { OrbyThemeDefault } from '../design-system/theme';
import { useLocations } from '../providers/LocationsProvider';
import type { ChosenValues, PrizePreview } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { contentPage } from '../utils/content';
import { AvailabilityDialogs } from './AvailabilityDialogs';
import { PartnerChoiceModal } from './PartnerChoiceModal';
import { PartnerSection } from './PartnerSection';
import { isCompletePhone, PhoneField } from './PhoneField';
import { PrizeFooter } from './PrizeFooter';
import { PrizeHeader } from './PrizeHeader';
import { PrizeHelp } from './PrizeHelp';
import { PrizeOpening } from './PrizeOpening';
import { PriceHint, PrizePrice } from './PrizePrice';
import { PrizeTexts } from './PrizeTexts';
import { SpecificationsModal, specificationsOf } from './SpecificationsModal';
import { useLoadPrize, useClearStaleStores } from './useLoadPrize';
import { usePrizeAnalytics } from './usePrizeAnalytics';
import { usePrizeChoice } from './usePrizeChoice';
import { usePrizePhone } from './usePrizePhone';
import { useRedemption } from './useRedemption';
import { VariantFields } from './VariantFields';

/**
 * Adds this page's route to the shared parameter map, so that navigation to it is type-checked.
 * The parameters may be undefined, in which case the page falls back to an empty id.
 */
declare module '../services/navigation' {
  interface RouteParams {
    ProductDetail: PrizeParams | undefined;
  }
}

interface PrizeParams {
  readonly id: string;
  /** SKU whose colour, size or value is preselected. */
  readonly skuRepositoryId?: string | undefined;
  /** Preselected values; they take precedence over `skuRepositoryId`. */
  readonly itemSelected?: ChosenValues | undefined;
  /**
   * Shown while the prize is loading; without it the page shows the loading animation instead.
   */
  readonly preview?: PrizePreview | undefined;
}

/** Scroll position that keeps the fields above the keyboard. */
const FIELDS_Y = 300;

/** Keyed by the prize, so that another one resets the page's state. */
export const ProductDetailPage = ({ route }: PageProps<'ProductDetail'>) => (
  <Prize key={route.params?.id} {...(route.params ?? { id: '' })} />
);

/**
 * Holds the state that belongs to one prize. It relies on its parent's key to start afresh for
 * another id, as nothing in here resets the sheet or the phone error.
 */
function Prize({ id, skuRepositoryId, itemSelected, preview }: PrizeParams) {
  const { productId, productDetail, setProductDetail, setProductDetailFormatted } = useProductDetail();
  // The flag can be undefined before a first lookup, which counts as not locating. While it is
  // true, a cover hides the scrolled content from sight and from screen readers, and the footer is
  // removed.
  const { loading: isLocating = false } = useLocations();
  const content = useContentPage(contentPage.PDP);
  useLoadPrize(id, skuRepositoryId);
  const { phone, typePhone } = usePrizePhone();

  // The provider holds the prize of the topmost page, which may be another one.
  const prize = productId === id ? productDetail : {};
  const choice = usePrizeChoice(itemSelected);
  // The modal below finds the active partner with `indexOf`, which compares by identity. So
  // `offer` has to be an element of `offers`; an equal copy would give -1, the same as no offer.
  const { offers, offer, sku } = choice;
  useClearStaleStores(sku);
  const redemption = useRedemption(id, prize, sku);
  const { reportClick, reportView, reportRedemption } = usePrizeAnalytics(prize, choice);

  // One value for both modals, so at most one of them is open; undefined closes both.
  const [sheet, setSheet] = useState<'partners' | 'specifications'>();
  // Says that the phone error may be shown, not that the phone is wrong. It is combined with
  // `lacksPhone` wherever it is read, so the error and the blocked button vanish as soon as the
  // number is complete, without a reset here.
  const [isPhoneDue, setPhoneDue] = useState(false);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Prizes that ask for no extra information never lack a phone, whatever the field holds.
  const lacksPhone = !!prize.showExtraInfoForRedemption && !isCompletePhone(phone);
  // An empty result removes the link to the specifications, so the modal cannot be opened without
  // rows.
  const specifications = specificationsOf(prize, offer);

  // The ref is null until the prize is known, since the scroll view is not mounted before; the
  // call then does nothing.
  const showFields = () => scroller.current?.scrollTo({ y: FIELDS_Y });
  // Empties the shared prize and its offers before navigating, so that their data does not outlive
  // the page in the provider.
  const leave = () => {
    setProductDetailFormatted([]);
    setProductDetail({});
    goBackOrHome();
  };
  const redeem = () => {
    // Returns before anything is reported, so a tap without a complete phone counts neither as a
    // redemption nor as a click. It turns the error on and scrolls to the field instead.
    if (lacksPhone) {
      setPhoneDue(true);
      showFields();
      return;
    }
    // Both reports go out before the request starts, so they record the attempt and not its
    // outcome.
    reportRedemption();
    reportClick('botao', 'trocar-agora');
    redemption.redeemNow();
  };

  // The name serves as the sign that the prize has loaded. The empty object used for another
  // page's prize has none, so that page's data is never drawn here.
  const isKnown = !!prize.displayName;
  // Decides with the customer alert whether the choice block gets its top margin. A prize with no
  // phone field, variants or alert goes without it.
  const hasFields = !!prize.showExtraInfoForRedemption || choice.variants.length > 0;
  return (
    <KeyboardRoom style={styles.page}>
      <Header titleCenter="Detalhe do prêmio" iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      {!isKnown && (preview ? <PrizeOpening {...preview} /> : <LoadingSticks />)}
      {isKnown && (
        <View style={styles.body}>
          <ScrollView ref={scroller} aria-hidden={isLocating} keyboardShouldPersistTaps="handled" style={styles.body}>
            <PrizeHeader prize={prize} partnerName={offer?.partnerName} />
            <View style={[styles.choice, (hasFields || !!prize.customerAlert) && styles.lowerChoice]}>
              {prize.showExtraInfoForRedemption && (
                <PhoneField
                  phone={phone}
                  onChange={typePhone}
                  isWrong={isPhoneDue && lacksPhone}
                  onFocus={showFields}
                  onBlur={() => setPhoneDue(lacksPhone)}
                />
              )}
              <VariantFields {...choice} />
              {sku && sku.available !== false && <PrizePrice sku={sku} />}
              {!sku && offer && <PriceHint offer={offer} />}
            </View>
            <Separator big style={styles.separator} />
            {offer && (
              <PartnerSection
                offer={offer}
                onChange={
                  offers.length > 1
                    ? () => {
                        // Exists only with two or more offers; with one, the section gets no
                        // handler because there is nothing to change to.
                        reportView('alterar-parceiro');
                        reportClick('link', 'alterar');
                        setSheet('partners');
                      }
                    : undefined
                }
              />
            )}
            {prize.showLocations && sku ? <NearestStore sku={sku} /> : null}
            <Separator big />
            <PrizeTexts
              prize={prize}
              sku={sku}
              onTab={(name) => reportClick('link', name)}
              onSpecifications={
                specifications.length > 0
                  ? () => {
                      // Reports the click and the view of the modal here, as the modal itself does
                      // no tracking.
                      reportClick('link', 'zure-especificações');
                      reportView('especificacoes');
                      setSheet('specifications');
                    }
                  : undefined
              }
            />
            <Separator big style={styles.separator} />
            <CommerceContent
              productOptions={content.productOptions}
              isLoading={content.loading}
              contentPage={contentPage.PDP}
            />
            <PrizeHelp sku={sku} onPress={() => reportClick('botao', 'precisa-de-ajuda')} />
          </ScrollView>
          {isLocating && (
            <View style={styles.cover}>
              <LoadingSticks />
            </View>
          )}
        </View>
      )}
      {isKnown && !isLocating && (
        <PrizeFooter
          sku={sku}
          isBlocked={isPhoneDue && lacksPhone}
          onRedeem={redeem}
          onLogin={() => reportClick('botao', 'acesse-sua-conta-para-trocar')}
        />
      )}
      <PartnerChoiceModal
        visible={sheet === 'partners'}
        onClose={() => setSheet(undefined)}
        partners={offers}
        active={offer ? offers.indexOf(offer) : -1}
        onChange={(next) => {
          // Chooses the offer before closing; closing the modal by `onClose` leaves the current
          // offer as it is.
          choice.chooseOffer(next);
          setSheet(undefined);
        }}
      />
      <SpecificationsModal
        isVisible={sheet === 'specifications'}
        onClose={() => setSheet(undefined)}
        rows={specifications}
      />
      <AvailabilityDialogs redemption={redemption} />
    </KeyboardRoom>
  );
}

const { lightDefault } = OrbyThemeDefault.colorsOrby.backgrounds;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: lightDefault },
  body: { flex: 1 },
  choice: { gap: 20, paddingHorizontal: 16 },
  // Below the fields' labels or the alert; the picture has room of its own.
  lowerChoice: { marginTop: 20 },
  separator: { marginVertical: 20 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: lightDefault },
});
