/*
 * Explains how to earn points at one partner, with a picture, an introduction, numbered steps, the
 * rules and, for some partners, a button that opens the partner's app. The route may bring the
 * partner's texts; otherwise those of ITAU are used. The partner's key then selects the header
 * drawing, the label for analytics and the app's address from the configuration. That address
 * decides whether the button can be pressed.
 */
import { useEffect, useState } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isWebAddress } from '../content/affiliates';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Illustrations } from '../design-system/images/Illustrations';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { partnerEventLabel, partnerHeaders, type PartnerInfo, partnersInfo } from './partners';

/**
 * Merges this route into the parameter map of the navigation service, which is how
 * PageProps<'PartnerDetail'> knows its type. The union with undefined allows opening the page
 * without parameters.
 */
declare module '../services/navigation' {
  interface RouteParams {
    PartnerDetail: { readonly partner?: PartnerInfo | undefined } | undefined;
  }
}

/**
 * Chosen once when the module loads, as the platform can't change while the app runs. Every
 * platform but iOS, the web included, uses the Google Play list.
 */
const appLists = Platform.OS === 'ios' ? 'partnersAppStore' : 'partnersGooglePlay';
/**
 * Icons that Step draws at 117 by 64. An icon that isn't listed gets a square of 80 by 80.
 */
const wide = new Set(['coupons', 'coupom1', 'coupom5', 'coupom20', 'coupomItau']);

/** Explains how to earn points at a partner; at Vezi by default. */
export function PartnerDetailPage({ route }: PageProps<'PartnerDetail'>) {
  // useState reads its argument on the first render only, so new route parameters don't change a
  // page that is already mounted.
  const [info] = useState(route.params?.partner ?? partnersInfo.ITAU);
  const { partner, title, introText, buttonText, ruleText, step } = info;
  const { getConfigByName } = useApiConfig();
  const { analyticsRDEvent } = useAnalytics();
  const { width } = useWindowDimensions();
  const label = partnerEventLabel(partner);
  // Looked up on each render instead of being kept in state, so an address that arrives later can
  // still enable the button.
  const link = getConfigByName(appLists, partner);

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: `/orby/${label}` });
  }, [analyticsRDEvent, label]);

  const { Drawing, width: drawingWidth } = partnerHeaders[partner];
  const openApp = () => {
    analyticsRDEvent('interaction', {
      screenName: `/orby/${label}`,
      eventCategory: 'ir_para_app',
      eventAction: 'clicou',
      eventLabel: label,
    });
    // Repeats the condition that disables the button, so nothing but a web address is opened. If
    // opening fails, the page stays as it is, with the click already recorded.
    if (isWebAddress(link)) openOutside(link).catch(() => {});
  };
  // The picture keeps a ratio of 360 to 226 up to a height of 280: a width of 360 gives 226, while
  // 800 would give about 502 and is capped. Without buttonText there is no button at all; with it
  // but without an address, the button is shown disabled.
  return (
    <View style={styles.page}>
      <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.picture, { height: Math.min((width * 226) / 360, 280) }]}>
          <Drawing width={ValuePx(drawingWidth)} height={ValuePx(124)} />
        </View>
        <Text style={styles.text}>{introText}</Text>
        <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.steps}>
          {step.map((one) => (
            <Step key={one.index} {...one} />
          ))}
        </ScrollView>
        {buttonText ? (
          <View style={styles.text}>
            <Button
              text={buttonText}
              iconRight
              iconSource="external-link-alt"
              disabled={!isWebAddress(link)}
              onPress={openApp}
            />
          </View>
        ) : null}
        <Text type="body2" colorName="grey5" style={styles.text}>
          {ruleText}
        </Text>
      </ScrollView>
    </View>
  );
}

function Step({ index, icon, text }: PartnerInfo['step'][number]) {
  const Drawing = Illustrations[icon];
  // Large text widens the card from 164 to 240, and minHeight lets it grow downwards as well.
  return (
    <View style={[styles.step, useHasLargeText() && styles.wideStep]}>
      <View style={styles.number}>
        <Text bold type="cap1" colorName="secondary">
          {index}
        </Text>
      </View>
      <Drawing width={wide.has(icon) ? 117 : 80} height={wide.has(icon) ? 64 : 80} />
      <Text type="body2" align="center">
        {text}
      </Text>
    </View>
  );
}

/**
 * May stand below the components, which read it only while rendering, but must stay above styles,
 * which reads it as the module loads.
 */
const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

/**
 * The number badge sticks out 12 above its card, which is why steps has a paddingTop of 12: the
 * scroll view would cut it off otherwise. Its radius of 13 is half its side and makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { gap: 20, paddingBottom: 24 },
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: backgrounds.sky },
  text: { marginHorizontal: 16 },
  steps: { gap: 16, paddingTop: 12, paddingHorizontal: 16 },
  step: {
    width: 164,
    minHeight: 190,
    alignItems: 'center',
    gap: 12,
    padding: 16,
    paddingTop: 24,
    borderRadius: 8,
    backgroundColor: greys.grey1,
  },
  wideStep: { width: 240 },
  number: {
    position: 'absolute',
    top: -12,
    left: -6,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: brands.yellow,
  },
});
