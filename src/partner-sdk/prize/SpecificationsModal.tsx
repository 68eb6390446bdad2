/*
 * Turns a prize and its chosen offer into rows of name and text, and shows them in a full-screen
 * modal. The two are separate so that the caller can build the rows first and offer the modal only
 * if there are some.
 */
import { StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/platform/modal/ModalLayer';
import { screenEdges } from '@/platform/screen/screenEdges';

import { Header } from '../design-system/Header';
import { ScrollArea } from '../design-system/ScrollArea';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { PartnerOffer, PrizeRecord } from '../providers/prizeRecord';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

/** Name and value of each specification, without empty ones. */
export function specificationsOf(prize: PrizeRecord, offer: PartnerOffer | undefined) {
  // The order here is the order on screen, with the offer's options after the fixed rows. An
  // option with the values P and M becomes the single text "P, M".
  const rows: [string, string | number | undefined][] = [
    ['Marca', prize.brand],
    ['Observações', prize.technicalSpecification],
    ['Altura', prize.height],
    ['Largura', prize.width],
    ['Comprimento', prize.length],
    ['Peso', prize.weight],
    ...(offer?.variantOptions ?? []).map(({ optionName, options }): [string, string] => [
      optionName,
      options.map(({ value }) => value).join(', '),
    ]),
  ];
  // Drops undefined, empty text and the number 0 by truthiness. The text "0" is truthy and needs
  // its own test. What remains becomes text, so a weight of 12 is shown as "12".
  return rows.filter(([, text]) => text && text !== '0').map(([name, text]) => ({ name, text: String(text) }));
}

interface SpecificationsModalProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
  /**
   * Derived from the function above, so a change to its rows reaches the modal's type by itself.
   */
  readonly rows: ReturnType<typeof specificationsOf>;
}

/**
 * Shading starts with the first row and takes every second one. It follows the position after
 * filtering, so dropped specifications leave no break in the pattern.
 */
export const SpecificationsModal = ({ isVisible, onClose, rows }: SpecificationsModalProps) => (
  <ModalLayer
    isVisible={isVisible}
    accessibilityLabel="Especificações"
    onRequestClose={onClose}
    animationIn="fadeIn"
    style={styles.layer}
  >
    <View style={styles.page}>
      <Header titleCenter="Especificações" iconRight={{ iconSource: 'times', onPress: onClose }} />
      <ScrollArea>
        {rows.map(({ name, text }, at) => (
          // oxlint-disable-next-line react/no-array-index-key -- options may have the same name
          <View key={at} style={[styles.row, at % 2 === 0 && styles.shaded]}>
            <Text bold>{name}</Text>
            <Text colorName="grey5">{text}</Text>
          </View>
        ))}
      </ScrollArea>
    </View>
  </ModalLayer>
);

/**
 * The layer has no margin, so the page reaches the screen's edges and has to keep its content
 * clear of them with its own padding.
 */
const styles = StyleSheet.create({
  layer: { margin: 0 },
  page: {
    flex: 1,
    paddingTop: screenEdges.top,
    paddingBottom: screenEdges.bottom,
    backgroundColor: backgrounds.lightDefault,
  },
  row: { gap: 4, paddingVertical: 12, paddingHorizontal: 16 },
  shaded: { backgroundColor: greys.grey1 },
});
