/*
 * Shows the theme's colours as swatches and its typography as one sample line per text style. The
 * colours come from the theme context, while the style names are read from the default theme
 * object, so a provider with another theme would change the former alone.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/partner-sdk/design-system/Text';
import { OrbyThemeDefault, type TextType } from '@/partner-sdk/design-system/theme';
import { ThemeProvider, useThemeContext } from '@/partner-sdk/design-system/ThemeProvider';

import { Section } from './Section';

/** Colours and text styles of the partner programme. */
export const PartnerFoundation = () => (
  <ThemeProvider>
    <Section title="theme">
      <Colors />
    </Section>
    <Section title="Text">
      {Object.keys(OrbyThemeDefault.typography).map((type) => (
        <Text key={type} type={type as TextType}>
          {type} <Text bold type={type as TextType} colorName="secondary">{`1.234 orby`}</Text>
        </Text>
      ))}
    </Section>
  </ThemeProvider>
);

function Colors() {
  // The hook needs a provider above it, so the swatches are a component rendered inside
  // ThemeProvider.
  const { brands, greys, status } = useThemeContext().theme.colorsOrby;
  return (
    <View style={styles.row}>
      {Object.entries({ ...brands, ...status, ...greys }).map(([name, backgroundColor]) => (
        <View key={name} style={[styles.color, { backgroundColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  color: { width: 32, height: 32 },
});
