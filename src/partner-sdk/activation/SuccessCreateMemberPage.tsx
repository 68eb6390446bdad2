/*
 * Confirms the new account, gives a few tips and offers two ways on: downloading the app or
 * continuing without it. Each choice is reported before it is carried out. Continuing prefers the
 * callback supplied with the parameters and otherwise resets the navigation to the initial route,
 * or to `Home` if that route doesn't exist.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useParams } from '../providers/ParamsProvider';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { resetTo } from '../services/navigation';
import { thisRouteExists } from '../utils/thisRouteExists';
import { ValuePx } from '../utils/ValuePx';

const { backgrounds, status } = OrbyThemeDefault.colorsOrby;

/**
 * `as const` keeps each entry a pair, so destructuring yields a drawing and a text and not a union
 * of both. The text also serves as the React key, so no two tips may share the same wording.
 */
const tips = [
  [Images.WalletSuccess, 'Descubra como ganhar zure pontos em outros parceiros para juntar orby zure rápido.'],
  [Images.People, 'Indique amigos para participar da Orby e ganhe zure pontos!'],
  [Images.PhoneSuccess, 'Baixe o app da Orby para receber todas as novidades da sua conta.'],
] as const;

/** Shown after the account was created. */
export function SuccessCreateMemberPage() {
  const { onGoPartnerScreen, initialRoute } = useParams();
  const { deeplink } = useApiConfig().config;
  const { analyticsRDEvent } = useAnalytics();

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/cadastro/sucesso' });
  }, [analyticsRDEvent]);
  // Uses the same colour as the band at the top of the page, so that the two blend into each
  // other.
  useStatusBarColor(status.success);

  // Both buttons share this category and action, so only the label tells the choices apart.
  const reportPress = (eventLabel: string) =>
    analyticsRDEvent('interaction', { eventCategory: 'cadastro_orby', eventAction: 'clicou', eventLabel });
  const download = () => {
    reportPress('baixar_app_orby');
    // The result isn't awaited and nothing navigates within these pages, so the customer can come
    // back from the download and still press the other button.
    void openOutside(deeplink);
  };
  const proceed = () => {
    reportPress('continuar_sem_baixar');
    // The callback takes over completely: if it is given, no route is reset here. If it is
    // missing, an initial route that exists is opened, and an unknown one falls back to `Home`
    // instead of leading nowhere.
    if (onGoPartnerScreen) onGoPartnerScreen();
    else resetTo(thisRouteExists(initialRoute) ? initialRoute : 'Home');
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.band}>
        <Images.DoneFilled width={ValuePx(212)} height={ValuePx(159)} />
        <Text bold type="h2" align="center" colorName="secondary" role="heading">
          Sua conta foi criada!
        </Text>
        <Text align="center" colorName="secondary">
          Agora você faz parte da Orby e já pode começar a juntar e trocar orby.
        </Text>
      </View>
      <View style={styles.tips}>
        <Text bold type="h4" colorName="secondary" role="heading">
          Dicas para começar a usar Orby:
        </Text>
        {tips.map(([Drawing, text]) => (
          <View key={text} style={styles.tip}>
            <Drawing width={ValuePx(48)} height={ValuePx(48)} />
            <Text style={styles.words}>{text}</Text>
          </View>
        ))}
      </View>
      <View style={styles.ways}>
        <Button text="Baixar o app Orby" iconRight iconSource="external-link-alt" onPress={download} />
        <Button text="Continuar sem baixar o app" buttonBackgroundColor="primaryLight" onPress={proceed} />
      </View>
    </ScrollView>
  );
}

/**
 * `ways` grows to fill the rest of the page and aligns its buttons to the bottom. On a small
 * screen there is nothing left to fill, and they follow the tips in the scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1 },
  band: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 24,
    paddingBottom: 28,
    paddingHorizontal: 32,
    backgroundColor: status.success,
  },
  tips: { gap: 20, paddingTop: 24, paddingHorizontal: 16 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
  ways: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16, paddingTop: 28, paddingBottom: 24 },
});
