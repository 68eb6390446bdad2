/*
 * Draws two buttons that switch a category between kinds of offers. The parent holds the selection
 * and says which kinds exist; a kind without offers keeps its place but is greyed out and cannot
 * be pressed. The table of kinds sets both the order of the buttons and the type of the selection.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVMyDiscountCategoriesEnum as KIND } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

/** Kinds of offers within a row, in their order. */
const PROMOTION_KINDS = [
  { kind: KIND.PRODUCT_YOU_BUY, text: 'guided-purchase:kind:you-buy' },
  { kind: KIND.PRODUCT_YOU_MAY_LIKE, text: 'guided-purchase:kind:you-may-like' },
] as const;
/**
 * Derived from the table, so a kind added there widens this type as well. This relies on `as
 * const`, which keeps the single values.
 */
export type PromotionKind = (typeof PROMOTION_KINDS)[number]['kind'];

interface KindButtonsProps {
  selected: PromotionKind;
  /** Kinds that the row contains. */
  kinds: ReadonlySet<string | undefined>;
  onPress: (kind: PromotionKind) => void;
}

export const KindButtons = ({ selected, kinds, onPress }: KindButtonsProps) => (
  <View style={styles.row}>
    {PROMOTION_KINDS.map(({ kind, text }) => {
      // Independent of `isMissing`: a selected kind without offers keeps its underline but is
      // disabled and grey.
      const isSelected = kind === selected;
      const isMissing = !kinds.has(kind);
      return (
        <ZOVTouchable
          key={kind}
          disabled={isMissing}
          onPress={() => onPress(kind)}
          accessibilityLabel={text}
          accessibilityState={{ selected: isSelected, disabled: isMissing }}
          style={[styles.button, isSelected && styles.selected]}
        >
          <ZOVText
            v4
            semiBold={isSelected}
            // Both stand side by side on narrow phones at this maximum size.
            maxFontSizeMultiplier={maxFontScale.label}
            textKey={text}
            style={[styles.text, isMissing && styles.missing]}
          />
        </ZOVTouchable>
      );
    })}
  </View>
);

/**
 * Each button has a border of 2 points, transparent until it is selected, so selecting one changes
 * the colour and does not shift the text.
 */
const styles = createStyles({
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 16 },
  button: { height: 32, justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selected: { borderBottomColor: '$primaryColorV2Colors' },
  text: { fontSize: 14, color: '$graphiteV2Colors' },
  missing: { color: '$lightGrayV2Colors' },
});
