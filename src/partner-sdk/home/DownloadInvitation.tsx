/*
 * Shows a card that invites members to install the standalone app. The address to open comes from
 * the API configuration, and each press is reported to both analytics channels.
 */
import { StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Images } from '../design-system/images/Images';
import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { ValuePx } from '../utils/ValuePx';

/** Invites members in a host app to download the standalone app. */
export function DownloadInvitation() {
  // Read on each render, so the link follows the configuration once it is loaded.
  const { deeplink } = useApiConfig().config;
  const { trackLogEvent, analyticsRDEvent } = useAnalytics();

  // Without a configured address nothing opens, but the press is still reported. Opening isn't
  // awaited, so the reports are sent without waiting for the other app or for a failure.
  const download = () => {
    if (deeplink) void openOutside(deeplink);
    trackLogEvent('home', 'clique:link:home', 'baixar-app-orby');
    analyticsRDEvent('interaction', { eventCategory: 'baixar_app', eventAction: 'clicou', eventLabel: 'orby' });
  };

  return (
    <View style={styles.card}>
      <Images.download width={ValuePx(72)} height={ValuePx(72)} />
      <View style={styles.texts}>
        <Text aria-label="Baixe o épi Orby para uma experiência completa">
          Baixe o app Orby para uma experiência completa
        </Text>
        <Link
          text="Baixar app Orby"
          iconRight
          icon="chevron-right"
          accessibilityHint="toque duas vezes para ir para épi Store."
          onPress={download}
          buttonStyle={styles.link}
        />
      </View>
    </View>
  );
}

/**
 * `flex: 1` makes the texts wrap beside the picture, and the link is aligned left to start at the
 * same edge as the sentence.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.sky,
  },
  texts: { flex: 1 },
  link: { justifyContent: 'flex-start' },
});
