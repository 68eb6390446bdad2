/*
 * Lays out the built-in partner list as a horizontal strip. The strip itself takes keyboard focus
 * for scrolling, while its tiles are skipped.
 */
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import type { ColorName } from '../design-system/Text';
import { partnerLogo } from '../points/partners';
import { PartnerTile } from '../points/PartnerTile';

interface PartnerLogoStripProps {
  /** Colour of the names. */
  readonly nameColor: ColorName;
}

/** Logos of all partners. The tiles react to touch, but open nothing. */
export const PartnerLogoStrip = ({ nameColor }: PartnerLogoStripProps) => (
  <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {partnerLogo.map((entry) => (
      <TouchableOpacity key={entry.Id} accessible={false} focusable={false} activeOpacity={0.8}>
        <PartnerTile entry={entry} nameColor={nameColor} />
      </TouchableOpacity>
    ))}
  </ScrollView>
);

/**
 * The padding belongs to the content, so tiles scroll up to the strip's edge instead of being cut
 * off before it.
 */
const styles = StyleSheet.create({ row: { gap: 16, paddingHorizontal: 16 } });
