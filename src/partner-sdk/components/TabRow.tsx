/*
 * Renders a tab for each entry of a record. The selection belongs to the parent: a press reports
 * the tab's name, and the highlight moves when the parent passes that name back as active.
 */
import { StyleSheet, View } from 'react-native';

import { TabBar } from '../design-system/TabBar';

/**
 * The tabs follow the record's key order, which is insertion order for names that aren't whole
 * numbers.
 */
interface TabRowProps<Name extends string> {
  /** Labels by the name that analytics use. */
  readonly tabs: Readonly<Record<Name, string>>;
  readonly active: Name;
  readonly onChange: (tab: Name) => void;
}

/** Tabs of equal width. */
export const TabRow = <Name extends string>({ tabs, active, onChange }: TabRowProps<Name>) => (
  <View role="tablist" style={styles.row}>
    {(Object.keys(tabs) as Name[]).map((name) => (
      <View key={name} style={styles.tab}>
        <TabBar text={tabs[name]} active={name === active} onPress={() => onChange(name)} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, tab: { flex: 1 } });
