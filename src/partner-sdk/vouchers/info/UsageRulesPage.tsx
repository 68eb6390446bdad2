/*
 * Shows the rules of a prize as HTML and its instructions as a list of steps, both taken from the
 * route parameters. Each section appears with its separator only if it has content, so a visit
 * without parameters still gives a valid page with the header and the help bar.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { HelpBar } from '../../components/HelpBar';
import { Header } from '../../design-system/Header';
import { Html } from '../../design-system/Html';
import { Separator } from '../../design-system/Separator';
import { StepsText } from '../../design-system/StepsText';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { goBackOrHome, type PageProps } from '../../services/navigation';

declare module '../../services/navigation' {
  interface RouteParams {
    /**
     * `undefined` allows opening the page without parameters; the default `{}` in the component
     * then makes both texts undefined.
     */
    UsageRules: UsageRulesParams | undefined;
  }
}

interface UsageRulesParams {
  /** HTML. */
  readonly useRules?: string | null;
  /** One step per line. */
  readonly howToUse?: string | null;
}

/** Rules for using an exchanged prize, and the steps to get it. */
export function UsageRulesPage({ route: { params = {} } }: PageProps<'UsageRules'>) {
  const { useRules, howToUse } = params;
  const { analyticsRDEvent } = useAnalytics();
  // Reports the view once after mounting, and again only if the provider hands out a new function.
  useEffect(() => analyticsRDEvent('screenView', { screenName: '/orby/regulamento' }), [analyticsRDEvent]);

  // Accepts both kinds of line break and drops blank lines, which would otherwise become empty
  // steps: "a\r\n\r\nb" gives "a" and "b". Null or missing text gives an empty list.
  const steps = howToUse?.split(/\r?\n/).filter((step) => step.trim()) ?? [];
  return (
    <View style={styles.page}>
      <Header titleCenter="Regras de utilização" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView>
        {useRules ? (
          <>
            <View style={styles.section}>
              <Title>Regras de utilização</Title>
              <Html html={useRules} />
            </View>
            <Separator big />
          </>
        ) : null}
        {steps.length > 0 && (
          <>
            <View style={styles.section}>
              <Title>Como trocar</Title>
              <StepsText data={steps} />
            </View>
            <Separator big />
          </>
        )}
        <HelpBar />
      </ScrollView>
    </View>
  );
}

const Title = ({ children }: { readonly children: string }) => (
  <Text bold type="h4" role="heading" colorName="secondary">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  section: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
});
