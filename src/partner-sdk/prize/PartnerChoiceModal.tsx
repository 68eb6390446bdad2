/*
 * Shows the offers of one prize as a horizontal row of radio cards and reports the one that is
 * pressed. The parent owns both the visibility and the current index, so a press only calls
 * `onChange`, and the check mark moves once the parent passes a new `active`. Offers that can't be
 * redeemed stay in the row, dimmed and disabled, with "Indisponível" instead of a price.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { ModalView } from '../design-system/ModalView';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import type { PartnerOffer } from '../providers/prizeRecord';
import { formatToThousand } from '../utils/formatToThousand';
import { isRedeemable, lowestPrice } from './offers';

const { greys, status } = OrbyThemeDefault.colorsOrby;

/**
 * Used twice with opposite signs: the list grows by 6 points on both sides and its content is
 * padded by 6, so the first card still starts at -6 + 6 = 0. Changing only one of the two would
 * shift the cards out of line with the text above.
 */
const FOCUS_RING = 6;

interface PartnerChoiceModalProps {
  readonly visible: boolean;
  readonly onClose: () => void;
  /**
   * `active` is a position in this array, so both must come from the same order. Each `partnerId`
   * must be unique, because it is the key of its card.
   */
  readonly partners: readonly PartnerOffer[];
  /** Index of the current offer. */
  readonly active: number;
  /**
   * Also called when the current card is pressed again. The dialog doesn't close itself after a
   * choice; a parent that wants this must change `visible` here.
   */
  readonly onChange: (offer: PartnerOffer) => void;
}

/** Lets the member choose another partner for the same prize. */
export function PartnerChoiceModal({ visible, onClose, partners, active, onChange }: PartnerChoiceModalProps) {
  const { trackLogEvent } = useAnalytics();
  return (
    <ModalView visible={visible} closeOutsideModal closeHeader titleHeader="Alterar parceiro" onClose={onClose}>
      <Text>Selecione o parceiro para retirar o produto.</Text>
      <Text type="cap1" colorName="grey5" style={styles.hint}>
        Preço, características, prazos e disponibilidade podem mudar conforme cada parceiro.
      </Text>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label="Parceiro"
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      >
        {partners.map((offer, at) => (
          <PartnerCard
            key={offer.partnerId}
            offer={offer}
            isActive={at === active}
            onPress={() => {
              trackLogEvent('alterar-parceiro', 'clique:card', offer.partnerName);
              onChange(offer);
            }}
          />
        ))}
      </ScrollView>
    </ModalView>
  );
}

interface PartnerCardProps {
  readonly offer: PartnerOffer;
  readonly isActive: boolean;
  readonly onPress: () => void;
}

function PartnerCard({ offer, isActive, onPress }: PartnerCardProps) {
  // One flag drives the disabled state, the opacity of the logo and the last line, so
  // `lowestPrice` is asked only about redeemable offers. It is independent of `isActive`: a
  // current offer that is sold out keeps its check mark.
  const isOpen = isRedeemable(offer);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isActive}
      disabled={!isOpen}
      onPress={onPress}
      style={[styles.card, isActive && styles.active]}
    >
      {isActive && (
        <View style={styles.check}>
          <Icon source="check-circle" size={18} color={status.success} />
        </View>
      )}
      <ImageCustom
        imagePartner
        source={{ uri: offer.partnerImgUrl }}
        resizeMode="contain"
        style={[styles.logo, !isOpen && styles.dimmed]}
      />
      <Text type="body2" align="center">
        {offer.childSkus[0]?.seller}
      </Text>
      <Text bold={isOpen} type="body2" align="center" colorName={isOpen ? 'grey8' : 'grey5'}>
        {isOpen ? `${formatToThousand(lowestPrice(offer))} orby` : 'Indisponível'}
      </Text>
    </Touchable>
  );
}

/**
 * Every card has a border of 2 points and the active one changes only its colour, so the content
 * doesn't move when the choice changes. The check mark is positioned absolutely for the same
 * reason.
 */
const styles = StyleSheet.create({
  hint: { marginTop: 8 },
  // The list clips its cards, so it leaves room for the focus ring.
  list: { marginHorizontal: -FOCUS_RING },
  cards: { gap: 12, paddingTop: 16, paddingHorizontal: FOCUS_RING, paddingBottom: FOCUS_RING },
  card: {
    width: 136,
    alignItems: 'center',
    gap: 4,
    paddingTop: 28,
    paddingBottom: 16,
    paddingHorizontal: 8,
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 8,
  },
  active: { borderColor: status.success },
  check: { position: 'absolute', top: 8, right: 8 },
  logo: { width: 80, height: 40, marginBottom: 4 },
  dimmed: { opacity: 0.45 },
});
