/*
 * Turns the grouped cart into one card per group, with a rule between neighbouring lines. Groups
 * appear in the key order of the products object, and a group's key is both its React key and its
 * heading.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import type { GroupedLines } from '@/features/scan/scanCart/CartReducer';
import { ZOVScanCardProduct } from '@/features/scan/scanCart/lines/ZOVScanCardProduct';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * A sku may occur only once within a group, because it is the React key of its line. A group
   * with an empty array still gets a card.
   */
  readonly products: GroupedLines;
  /**
   * Only SCAN_GO hides the headings, so callers that leave the mode out, as Cart and CartFinish
   * do, get them.
   */
  readonly currentMode?: ZOVScanGoModes | '' | null;
  /** Drops the card's frame, since the sheet around it already looks like one. */
  readonly fromScanCartFloatingModal?: boolean;
}

/** The cart's lines by group; stores without a coffee counter have one group and no headings. */
export const Products = ({ products, currentMode = '', fromScanCartFloatingModal = false }: Props) =>
  Object.entries(products).map(([group, lines]) => (
    <View key={group}>
      {currentMode !== ZOVScanGoModes.SCAN_GO && (
        <ZOVText v4 semiBold uppercase accessibilityRole="header" textKey={group} style={styles.heading} />
      )}
      <ZOVCard style={[styles.card, fromScanCartFloatingModal && styles.flat]}>
        {lines.map((line, at) => (
          <Fragment key={line.sku}>
            {at > 0 && <View style={styles.rule} />}
            <ZOVScanCardProduct product={line} />
          </Fragment>
        ))}
      </ZOVCard>
    </View>
  ));

/**
 * flat follows card in the style array and so overrides its side margins.
 */
const styles = createStyles({
  heading: { margin: 16, marginBottom: 8, fontSize: 16, color: '$graphiteV2Colors' },
  card: { marginHorizontal: 16, marginBottom: 16, paddingHorizontal: 12 },
  flat: { marginHorizontal: 0, boxShadow: 'none', elevation: 0 },
  rule: { height: 1, backgroundColor: '$aluminumV2Colors' },
});
