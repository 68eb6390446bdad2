/*
 * Draws a strip of bills between two arrows, with the chosen tab scrolled to the middle. The
 * choice belongs to the parent: a tab or an arrow reports an id through `onChoose`, and the new
 * `chosen` comes back as a prop. The chosen tab's position then feeds both the scrolling and the
 * arrows.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { textCapitalize } from '@/utils/texts';

import type { NurStatement } from '../OpenBanking';
import { monthOf } from './statementTabs';

/**
 * `chosen` should be the id of one of `statements`, since the arrows and the scrolling count from
 * its position. The tabs keep the order of the list.
 */
interface Props {
  readonly statements: readonly NurStatement[];
  readonly chosen: string;
  readonly onChoose: (id: string) => void;
}

/**
 * Used both as the tabs' minimum width and to work out the scroll position, so the two stay in
 * step.
 */
const TAB_WIDTH = 104;

/** Tabs with the months of the bills. */
export function Tabs({ statements, chosen, onChoose }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Stays 0 until the list has been laid out, and follows later changes such as a rotation.
  const [width, setWidth] = useState(0);
  const at = statements.findIndex(({ id }) => id === chosen);

  // Brings the middle of the chosen tab to the middle of the list. For the tab at index 3 in a
  // list 312 wide, its middle is at 3.5 * 104 = 364, and less half the width, 156, the list
  // scrolls to 208. Before the layout is known there is nothing to centre in, so the effect waits
  // for a width.
  useEffect(() => {
    if (width > 0) list.current?.scrollTo({ x: (at + 0.5) * TAB_WIDTH - width / 2, animated: true });
  }, [at, width]);

  // Builds the arrow to the previous or next bill. At either end the index falls outside the
  // array, which gives undefined, so the arrow is dimmed and disabled. At index 0 the step back
  // reads index -1, which in JavaScript isn't the last element.
  const arrow = (step: 1 | -1) => {
    const target = statements[at + step];
    return (
      <ZOVTouchable
        accessibilityLabel={step < 0 ? 'accessibility:banner:prev-button' : 'accessibility:banner:next-button'}
        accessibilityState={{ disabled: !target }}
        disabled={!target}
        onPress={() => target && onChoose(target.id)}
        style={[styles.arrow, !target && styles.off]}
      >
        <ZOVIcon name={step < 0 ? 'chevron-left' : 'chevron-right'} size={24} style={styles.icon} />
      </ZOVTouchable>
    );
  };
  return (
    <View style={styles.strip}>
      {arrow(-1)}
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.list}
        contentContainerStyle={styles.tabs}
      >
        {statements.map((statement) => {
          // The same two capitalised texts make up the visible lines and the spoken label, so the
          // tab is read as one item.
          const [name, payment] = [monthOf(statement), statement.payment_status].map((text) => textCapitalize(text));
          const isChosen = statement.id === chosen;
          return (
            <ZOVTouchable
              key={statement.id}
              accessibilityLabel={`${name}, ${payment}`}
              accessibilityState={{ selected: isChosen }}
              onPress={() => onChoose(statement.id)}
              style={[styles.tab, isChosen && styles.chosen]}
            >
              <TabText semiBold textKey={name} style={styles.name} />
              <TabText textKey={payment} style={styles.payment} />
            </ZOVTouchable>
          );
        })}
      </ScrollView>
      {arrow(1)}
    </View>
  );
}

/** Limits the font scale: larger text would leave the tab. */
const TabText = (text: ZOVTextProps) => (
  <ZOVText v4 center accessible={false} maxFontSizeMultiplier={maxFontScale.line} {...text} />
);

/**
 * Unchosen tabs carry a transparent border of the same 3 points, so choosing one changes a colour
 * and doesn't move the text. A tab's height of 59 plus the strip's bottom border of 1 makes the
 * strip's 60.
 */
const styles = createStyles({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: 1,
    borderColor: '$aluminumV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  arrow: { width: 44, minHeight: 60, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.5 },
  icon: { color: '$primaryColorV2Colors' },
  list: { flex: 1 },
  tabs: { flexGrow: 1, justifyContent: 'center' },
  tab: {
    minWidth: TAB_WIDTH,
    minHeight: 59,
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  chosen: { borderColor: '$primaryColorV2Colors' },
  name: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  payment: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
