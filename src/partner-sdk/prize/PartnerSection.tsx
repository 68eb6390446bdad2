/*
 * Shows the logo and name of the partner behind the current offer, with a button to change it. The
 * button exists only if the parent passes `onChange`, so the decision whether there is a choice is
 * made there. The row wraps when large text leaves too little room.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import type { PartnerOffer } from '../providers/prizeRecord';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/** Width of "Fornecido" at the usual text size. */
const WORD_WIDTH = 70;

interface PartnerSectionProps {
  readonly offer: PartnerOffer;
  /** Undefined if no other partner offers the prize. */
  readonly onChange: (() => void) | undefined;
}

/** The partner that provides the prize. */
export function PartnerSection({ offer, onChange }: PartnerSectionProps) {
  // The minimum width of the names grows with the system's text size: at a scale of 1.5 it is 70 *
  // 1.5 = 105 points. Without it the column could shrink until "Fornecido" breaks inside the word;
  // with it the button moves to the next line instead.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.block}>
      <Text bold type="h4" colorName="secondary" role="heading">
        Sobre o parceiro
      </Text>
      <View style={styles.row}>
        <View style={styles.frame}>
          <ImageCustom imagePartner source={{ uri: offer.partnerImgUrl }} resizeMode="contain" style={styles.logo} />
        </View>
        <View style={[styles.names, { minWidth: WORD_WIDTH * fontScale }]}>
          <Text type="body2" colorName="grey5">
            Fornecido por:
          </Text>
          <Text bold>{offer.partnerName}</Text>
        </View>
        {onChange && (
          <Touchable onPress={onChange} accessibilityLabel="Alterar parceiro" style={styles.change}>
            <Icon source="pen" size={14} color={brands.secondary} />
            <Text bold colorName="secondary">
              Alterar
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * `names` takes the free width and so pushes the button to the right edge. `flexWrap` on the row
 * is what lets the minimum width of the names take effect as a line break.
 */
const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: 20, paddingHorizontal: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  frame: {
    width: 88,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 8,
  },
  logo: { width: 66, height: 40 },
  names: { flex: 1 },
  change: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
