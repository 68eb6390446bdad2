/*
 * Renders the list of participating partners where points can be earned, plus a bar for
 * transferring points from one of them. The heading and intro come from institutional content,
 * which is requested on demand and has fixed Portuguese fallbacks, so the page is usable before
 * that content arrives. Tiles are built from partnerLogo, and a press first reports an interaction
 * and then opens PartnerDetail with the matching record from partnersInfo.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Html } from '../design-system/Html';
import { Images } from '../design-system/images/Images';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { navigate } from '../services/navigation';
import { EarnPage } from './EarnPage';
import { useInsitutional } from './InstitutionalProvider';
import { partnerEventLabel, partnerLogo, partnersInfo } from './partners';
import { PartnerTile } from './PartnerTile';

const { greys, partners } = OrbyThemeDefault.colorsOrby;

/** Ways to earn points in the partners' stores. */
export function JoinOrbyBasic() {
  const { analyticsRDEvent } = useAnalytics();
  const { institutionalJoin, getInstitutionalJoin } = useInsitutional();
  // The content lives in the provider, so a page that finds it already there sends no request.
  // While it is still empty, a new identity of getInstitutionalJoin also runs this effect again.
  useEffect(() => {
    if (!institutionalJoin) void getInstitutionalJoin();
  }, [institutionalJoin, getInstitutionalJoin]);

  // The empty object keeps the destructuring from throwing while nothing is loaded. Both values
  // are then undefined, and the fallbacks below apply; an empty string counts as missing too,
  // because they test for truthiness.
  const { title, subTitle } = institutionalJoin?.junteOrby?.partners ?? {};
  const reportPress = (eventCategory: string, eventLabel: string) =>
    analyticsRDEvent('interaction', {
      screenName: '/orby/juntar-orby',
      eventCategory,
      eventAction: 'clicou',
      eventLabel,
    });
  return (
    <EarnPage title="Juntar orby" Picture={Images.earnHeader}>
      <View style={styles.texts}>
        <Text bold type="h3" colorName="secondary" role="heading">
          {title || 'Ganhe pontos fazendo suas compras nas grandes marcas'}
        </Text>
        {subTitle ? (
          <Html html={subTitle} />
        ) : (
          <Text>
            Cada parceiro tem um jeito único para ganhar orby. Selecione o parceiro para saber zure detalhes sobre como
            ganhar orby.
          </Text>
        )}
      </View>
      <View style={styles.tiles}>
        {partnerLogo.map((entry) => (
          <PartnerTile
            key={entry.Id}
            entry={entry}
            onPress={() => {
              reportPress('marcas_participantes', partnerEventLabel(entry.partner));
              // The key that labels the event also selects the record, so each key used in
              // partnerLogo needs an entry in partnersInfo, otherwise the detail page gets
              // undefined.
              navigate('PartnerDetail', { partner: partnersInfo[entry.partner] });
            }}
          />
        ))}
      </View>
      <MessageBar
        icon="gift"
        iconColor={greys.grey8}
        showIconNavigation
        text="Transfira seus pontos Vezi para a Orby. 1 ponto Vezi = 1 orby"
        onPress={() => {
          reportPress('transfira_pontos', 'transferir_pontara');
          navigate('PartnerDetail', { partner: partnersInfo.ITAU });
        }}
        style={styles.vezi}
      />
    </EarnPage>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8, padding: 16 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 20,
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  vezi: { backgroundColor: partners.itauBlue },
});
