/*
 * Draws an address as a card with two separate press areas. The upper one chooses the address and
 * speaks as a radio button; the foot holds the delivery detail and, if there is a handler, an edit
 * link. The parent owns the selection, so a press only reports the address and the card changes
 * when new props arrive.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceMark } from '@/components/forms/ChoiceMark';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { UserAddress } from '@/features/checkout/address/shopGo/actions';
import { createStyles, styleText } from '@/theme/createStyles';
import { addressLines } from '@/utils/streetLine';

interface Props {
  readonly address: UserAddress;
  readonly selected?: boolean;
  /**
   * Blocks the choice and hides its mark. The edit link lies outside the touchable, so it keeps
   * working.
   */
  readonly cardDisabled?: boolean;
  readonly cardBase?: StyleProp<ViewStyle>;
  readonly addressInfo?: StyleProp<TextStyle>;
  /** Delivery price, or why the store doesn't deliver there. */
  readonly deliveryDetailType: ReactNode;
  /**
   * May be left out, as for a disabled card; a press then calls nothing.
   */
  readonly onPressCard?: (address: UserAddress) => void;
  /**
   * Without it the foot shows the delivery detail alone.
   */
  readonly onEditPress?: (address: UserAddress) => void;
}

export function ZOVAddressType({
  address,
  selected = false,
  cardDisabled = false,
  cardBase,
  addressInfo,
  deliveryDetailType,
  onPressCard,
  onEditPress,
}: Props) {
  // Joined with commas, the lines form the one spoken label of the choice, which is why the
  // visible texts are marked as not accessible. The first line also ends the label of the edit
  // link, so that the links of several cards sound different.
  const lines = addressLines(address);
  // Used for both the frame and the mark. The frame's inline style doesn't pass through
  // createStyles, so the colour token goes through styleText first.
  const color = styleText('$ecommercePrimaryColor');
  return (
    <ZOVCard base style={[styles.card, cardBase]}>
      {selected && <ChoiceFrame style={{ borderColor: color }} />}
      <ZOVTouchable
        onPress={() => onPressCard?.(address)}
        disabled={cardDisabled}
        activeOpacity={0.8}
        {...spokenRadio(lines.join(', '), selected)}
        style={styles.choice}
      >
        {!cardDisabled && <ChoiceMark checked={selected} color={color} />}
        <View style={styles.texts}>
          {lines.map((line, place) => (
            // oxlint-disable-next-line react/no-array-index-key -- the lines never move
            <ZOVText key={place} v4 accessible={false} textKey={line} style={[styles.line, addressInfo]} />
          ))}
        </View>
      </ZOVTouchable>
      <View style={styles.foot}>
        {deliveryDetailType}
        {onEditPress && (
          <View style={styles.link}>
            <ZOVLink
              v4
              semiBold
              text="shop-and-go:address-selection:edit"
              accessibilityLabel={`${getText('shop-and-go:address-selection:edit')} ${lines[0]}`}
              onPress={() => onEditPress(address)}
              style={styles.edit}
            />
          </View>
        )}
      </View>
    </ZOVCard>
  );
}

/**
 * The card has no padding of its own, so the touchable reaches its edges and adds the 16 inside.
 * The foot wraps, which lets the link move below a long delivery detail.
 */
const styles = createStyles({
  card: { minHeight: 180, marginBottom: 12, padding: 0 },
  choice: { flexGrow: 1, flexDirection: 'row', gap: 16, padding: 16 },
  texts: { flex: 1 },
  line: { fontSize: 16, lineHeight: 26, color: '$graphiteV2Colors' },
  foot: {
    minHeight: 52,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: '$aluminumV2Colors',
  },
  link: { flexShrink: 1 },
  edit: { paddingVertical: 14, fontSize: 16, lineHeight: 20, color: '$ecommercePrimaryColor' },
});
