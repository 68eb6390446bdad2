import { useState } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';

import { useNextPage } from '@/components/lists/useNextPage';
import { createStyles } from '@/theme/createStyles';

import { ZOVCashbackTransation } from '../cashback/ZOVCashbackTransation';
import type { useMovements } from './useMovements';

interface Props {
  movements: ReturnType<typeof useMovements>;
  style?: StyleProp<ViewStyle>;
}

const Line = () => <View style={styles.line} />;

/** Scrolling card of movements that loads more at its end. */
export function MovementList({ movements: { rows, isLoading, isComplete, load }, style }: Props) {
  // Short lists load their next page at once, and would grow and shrink with the loader.
  const [hasScrolled, setScrolled] = useState(false);
  const { footer, onScroll, onEndReached } = useNextPage({
    loaded: rows,
    isLoading,
    isComplete,
    onLoad: load,
    skeleton: hasScrolled ? undefined : <></>,
  });
  return (
    <FlatList
      // Nothing in it can be focused; with `tabIndex` the keyboard can scroll it.
      tabIndex={0}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id: _id, reversal, ...movement } }) => (
        <ZOVCashbackTransation {...movement} isReversal={reversal} />
      )}
      ItemSeparatorComponent={Line}
      ListFooterComponent={footer ?? undefined}
      showsVerticalScrollIndicator={false}
      onScroll={(event) => {
        setScrolled(true);
        onScroll(event);
      }}
      onEndReached={onEndReached}
      style={[styles.list, style]}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = createStyles({
  list: { flexGrow: 0, borderRadius: '$defaultBorderRadiusV2Borders', backgroundColor: '$white' },
  content: { paddingVertical: 4, paddingHorizontal: 16 },
  line: { height: 1, backgroundColor: '$aluminumV2Colors' },
});
