/*
 * Draws a saved address as a card whose upper part is a radio button, with an optional edit link
 * at the foot. The touchable speaks the whole address as one label, and the texts inside it are
 * hidden from screen readers so that they aren't read twice. The card keeps no state: the parent
 * decides whether it is selected and gets the address back through the callbacks. The link lies
 * outside the touchable, so editing doesn't select the address.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceMark } from '@/components/forms/ChoiceMark';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { AddressRecord } from '@/core/models/Address';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { addressLines } from '@/utils/streetLine';

interface Props {
  readonly address: AddressRecord;
  readonly selected?: boolean;
  readonly color: StyleVariable;
  /**
   * Should keep its identity between renders, or memo can't spare the unchanged cards.
   */
  readonly onSelect: (address: AddressRecord) => void;
  /**
   * Without it the link is missing, but the foot with its line still takes up its space.
   */
  readonly onEditPress?: (address: AddressRecord) => void;
}

/** One of the customer's addresses as a radio button. */
export const AddressCard = memo(function AddressCard({
  address,
  selected = false,
  color,
  onSelect,
  onEditPress,
}: Props) {
  const { name } = address;
  // Joined with the name for the label: Sítio with number 870 in São Paulo, SP is spoken as
  // "Sítio, 870, São Paulo/SP".
  const lines = addressLines(address);
  const own = styleText(color);
  return (
    <ZOVCard base style={styles.card}>
      {selected && <ChoiceFrame style={{ borderColor: own }} />}
      <ZOVTouchable
        onPress={() => onSelect(address)}
        activeOpacity={0.8}
        {...spokenRadio([name, ...lines].join(', '), selected)}
        style={styles.choice}
      >
        <ChoiceMark checked={selected} color={own} />
        <View style={styles.texts}>
          <ZOVText v4 semiBold accessible={false} textKey={name} style={styles.name} />
          {lines.map((line, place) => (
            // oxlint-disable-next-line react/no-array-index-key -- the lines never move
            <ZOVText key={place} v4 accessible={false} textKey={line} style={styles.line} />
          ))}
        </View>
      </ZOVTouchable>
      <View style={styles.foot}>
        {onEditPress && (
          <ZOVLink
            v4
            semiBold
            text="myaddressesscreen:edit"
            accessibilityLabel={`${getText('myaddressesscreen:edit')} ${name}`}
            onPress={() => onEditPress(address)}
            style={[styles.edit, { color: own }]}
          />
        )}
      </View>
    </ZOVCard>
  );
});

/**
 * The minimum height of 180 is repeated for the skeleton cards of MyAddressesScreen and has to be
 * changed in both places.
 */
const styles = createStyles({
  card: { minHeight: 180, padding: 0 },
  choice: { flexGrow: 1, flexDirection: 'row', padding: 16, gap: 12 },
  texts: { flex: 1 },
  name: { marginBottom: 4, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  line: { fontSize: 14, lineHeight: 22, color: '$leadV2Colors' },
  foot: {
    minHeight: 47,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderColor: '$aluminumV2Colors',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  edit: { paddingVertical: 14, paddingLeft: 16, fontSize: 14, lineHeight: 18 },
});
