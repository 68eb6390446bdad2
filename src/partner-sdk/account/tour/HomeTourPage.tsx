/*
 * Shows a still copy of the standalone home and lets `Tour` explain four of its elements. The page
 * fits the screen without vertical scrolling, so it gives `Tour` no `onStep`. The avatar and
 * balance at the top are steps 1 and 2; the second and third tabs of the bottom menu are steps 3
 * and 4.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ServiceCard } from '../../design-system/ServiceCard';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { Avatar } from '../../home/Avatar';
import { BalanceCardApp } from '../../home/BalanceCardApp';
import { BottomMenu } from '../../home/BottomMenu';
import { service } from '../../home/service';
import { useUser } from '../../providers/UserProvider';
import { BannerMock } from './mocks';
import { Tour } from './Tour';
import { tourTexts } from './tourTexts';
import { useTourMember } from './useTourMember';

/**
 * Entry n belongs to `refOf(n)`, counted from 1. The last two explain tabs at the lower edge,
 * where a bubble has room only above.
 */
const stops = [
  { text: tourTexts.account },
  { text: tourTexts.balance },
  { text: tourTexts.prizes, isAbove: true },
  { text: tourTexts.exchanges, isAbove: true },
];

/** Tour of the home in the standalone app. */
export function HomeTourPage() {
  // An empty string stands in until the user has a member number.
  const balance = useTourMember(useUser().user.MemberNumber ?? '');
  // `collapsable={false}` keeps a wrapper as a native view on Android, where a view used only for
  // layout may be flattened away and then can't be measured. The tabs and cards get no press
  // handlers here.
  return (
    <Tour stops={stops}>
      {(refOf) => (
        <>
          <View ref={refOf(1)} collapsable={false} style={styles.avatar}>
            <Avatar />
          </View>
          <View ref={refOf(2)} collapsable={false}>
            <BalanceCardApp balance={balance} />
          </View>
          <View style={styles.rest}>
            <BannerMock />
            <Text type="h4" style={styles.title}>
              Aqui você pode:
            </Text>
            <ScrollView horizontal scrollEnabled={false} contentContainerStyle={styles.cards}>
              {service.map(({ name, title, icon, color }) => (
                <ServiceCard key={name} visible text={title} icon={icon} iconColor={color} />
              ))}
            </ScrollView>
          </View>
          <View style={styles.menu}>
            <View style={styles.tab}>
              <BottomMenu active text="Home" iconSource="home" />
            </View>
            <View ref={refOf(3)} collapsable={false} style={styles.tab}>
              <BottomMenu text="Explorar" iconSource="search" />
            </View>
            <View ref={refOf(4)} collapsable={false} style={styles.tab}>
              <BottomMenu text="Minhas Trocas" iconSource="box-open" />
            </View>
            <View style={styles.tab}>
              <BottomMenu text="Ajuda" iconSource="comments" />
            </View>
          </View>
        </>
      )}
    </Tour>
  );
}

/**
 * `rest` takes the height left between balance and menu and clips what doesn't fit, which keeps
 * the menu at the bottom on low screens. The tab width of 25% goes with exactly four tabs.
 */
const styles = StyleSheet.create({
  avatar: { padding: 16 },
  rest: { flex: 1, overflow: 'hidden', paddingTop: 16 },
  title: { marginHorizontal: 16, marginTop: 16 },
  cards: { gap: 16, paddingHorizontal: 16 },
  menu: { flexDirection: 'row', backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  tab: { width: '25%' },
});
