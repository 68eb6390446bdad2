/*
 * Shows a link that opens a dialog with the instalment plans of an offer, one tab per card.
 * `InstallmentSection` holds the two pieces of state, whether the dialog is open and which tab was
 * pressed. `InstallmentTabs` reports presses by index, and `InstallmentTable` lists the plans of
 * the card at that index. Colours differ by brand and are picked once, when the module loads.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import { brandSelect } from '@/environments/brand';
import type { InstallmentOption } from '@/features/catalogue/products/ProductService';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStoreStyles } from '@/theme/storeColors';
import { Money } from '@/utils/Money';

/**
 * Lowers the whole name, then raises each letter that follows the start or a space: 'GOLD CARD'
 * becomes 'Gold Card'. The space is captured and put back, so the spacing survives. A letter after
 * a hyphen stays small.
 */
const capitalized = (name: string) =>
  name.toLowerCase().replaceAll(/(^|\s)(\S)/g, (_, space: string, letter: string) => space + letter.toUpperCase());

interface TabsProps {
  readonly options: readonly InstallmentOption[];
  /**
   * Index into `options`; the caller makes sure that it lies within the list.
   */
  readonly selected: number;
  readonly onSelect: (index: number) => void;
}

/**
 * The touchable carries the label and the selected state, and the text inside is hidden from
 * screen readers so that the name isn't read twice. The label keeps the name as it came; only the
 * visible text is capitalized. Names also serve as keys, so two cards must not share one.
 */
const InstallmentTabs = ({ options, selected, onSelect }: TabsProps) => {
  const styles = useStyles();
  return (
    <View style={styles.tabs}>
      {options.map(({ cardName }, index) => {
        const isSelected = index === selected;
        return (
          <ZOVTouchable
            key={cardName}
            onPress={() => onSelect(index)}
            accessibilityLabel={cardName}
            accessibilityState={{ selected: isSelected }}
            style={[styles.tab, isSelected && styles.selectedTab]}
          >
            <ZOVText
              v4
              bold
              center
              accessible={false}
              numberOfLines={2}
              textKey={capitalized(cardName)}
              style={[styles.tabText, isSelected && styles.selectedTabText]}
            />
          </ZOVTouchable>
        );
      })}
    </View>
  );
};

/** The cells of a row stand below each other with large text. */
const InstallmentTable = ({ priceTree }: Pick<InstallmentOption, 'priceTree'>) => {
  const styles = useStyles();
  // With large text the array has one element, which leaves `wide` and `cell` undefined. Style
  // arrays ignore undefined, so the cells lose their share of the width and stack.
  const [row, wide, cell] = useHasLargeText() ? [styles.stacked] : [styles.row, styles.wide, styles.cell];
  // The heading is shaded and so is every second row, starting with index 1, which makes the
  // shades alternate from the heading down. The number of instalments is the key and must be
  // unique within a card.
  return (
    <View role="table">
      <View role="row" style={[row, styles.shaded]}>
        <ZOVText v4 medium textKey="installment:parcel-value" style={[styles.head, wide]} />
        <ZOVText v4 medium textKey="installment:interest" style={[styles.head, cell]} />
        <ZOVText v4 medium textKey="installment:total" style={[styles.head, cell]} />
      </View>
      {priceTree.map(({ number, price, totalPrice }, index) => (
        <View key={number} role="row" style={[row, index % 2 === 1 && styles.shaded]}>
          <ZOVText v4 bold textKey={`${number}x  ${Money.reais(price)}`} style={[styles.value, wide]} />
          <ZOVText v4 textKey="installment:no-interest" style={[styles.note, cell]} />
          <ZOVText v4 textKey={Money.reais(totalPrice)} style={[styles.value, cell]} />
        </View>
      ))}
    </View>
  );
};

interface Props {
  /** One entry per card; never empty. */
  readonly productInstallmentOptions: readonly InstallmentOption[];
}

/**
 * Rendered for whichever offer is current, so the list can change while the component stays
 * mounted.
 */
export function InstallmentSection({ productInstallmentOptions }: Props) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // Holds the tab last pressed, which may lie beyond the current list; render with `selected`
  // instead. With tab 2 pressed and an offer of two cards, the first card is shown, and tab 2
  // comes back when a third card is available again.
  const [tab, setTab] = useState(0);
  // Another seller's offer may be payable with fewer cards.
  const selected = tab < productInstallmentOptions.length ? tab : 0;
  // Leaves the tab alone, so the dialog reopens on the same card.
  const close = () => setIsOpen(false);
  return (
    <>
      <ZOVTouchable
        onPress={() => setIsOpen(true)}
        accessibilityLabel="installment:show-installment-options"
        style={styles.link}
      >
        <ZOVText
          v4
          semiBold
          accessible={false}
          textKey="installment:show-installment-options"
          style={styles.linkText}
        />
      </ZOVTouchable>
      <View style={styles.line} />
      <ZOVFloatingModal
        isFloatingModalVisible={isOpen}
        hideFloatingModal={close}
        title="installment:modal-title"
        padding={0}
      >
        <InstallmentTabs options={productInstallmentOptions} selected={selected} onSelect={setTab} />
        <InstallmentTable priceTree={productInstallmentOptions[selected]?.priceTree ?? []} />
      </ZOVFloatingModal>
    </>
  );
}

/**
 * The order in each list is link, tab, tab text, and must match the names on the left. `as const`
 * keeps the entries as literal colour names instead of plain strings.
 */
const [linkColor, tabColor, tabTextColor] = brandSelect({
  ru: ['$primaryColorV2Colors', '$primaryColorV2Colors', '$primaryColorV2Colors'],
  ke: ['$primaryColor', '$secondaryAccent', '$secondaryColor'],
} as const);

/**
 * `tabColor` serves both the line above the tabs and the background of the selected one, so that
 * tab seems to hang from the line.
 */
const useStyles = createStoreStyles(
  {
    link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
    linkText: { fontSize: 14, lineHeight: 20, color: linkColor },
    line: { height: 1, marginBottom: 4, backgroundColor: '$aluminumV2Colors' },
    tabs: { flexDirection: 'row', marginVertical: 16, borderTopWidth: 3, borderColor: tabColor },
    tab: {
      flex: 1,
      minHeight: 46,
      paddingHorizontal: 8,
      alignItems: 'center',
      justifyContent: 'center',
      borderBottomLeftRadius: 8,
      borderBottomRightRadius: 8,
    },
    selectedTab: { backgroundColor: tabColor },
    tabText: { fontSize: 14, lineHeight: 18, color: tabTextColor },
    selectedTabText: { color: '$tertiaryFontColor' },
    row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 16, gap: 8 },
    stacked: { paddingVertical: 8, paddingHorizontal: 16 },
    shaded: { backgroundColor: '$silverV2Colors' },
    wide: { flex: 3 },
    cell: { flex: 2 },
    head: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
    value: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
    note: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  },
  { row: { gap: 4 }, value: { fontSize: 12 } },
);
