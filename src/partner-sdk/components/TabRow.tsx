import { StyleSheet, View } from 'react-native';

import { TabBar } from '../design-system/TabBar';

interface TabRowProps<Name extends string> {
  /** Their texts, by their names in the reports. */
  readonly tabs: Readonly<Record<Name, string>>;
  readonly active: Name;
  readonly onChange: (tab: Name) => void;
}

/** The tabs of a page, equally wide. */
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
