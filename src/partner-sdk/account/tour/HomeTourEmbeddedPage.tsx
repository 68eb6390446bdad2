import { useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { Button } from '../../design-system/Button';
import { ServiceCard } from '../../design-system/ServiceCard';
import { Text } from '../../design-system/Text';
import { Avatar } from '../../home/Avatar';
import { BalanceCardApp } from '../../home/BalanceCardApp';
import { DownloadInvitation } from '../../home/DownloadInvitation';
import { HeaderDynamic } from '../../home/HeaderDynamic';
import { service } from '../../home/service';
import { useParams } from '../../providers/ParamsProvider';
import { BannerMock, PrizesMock } from './mocks';
import { Tour } from './Tour';
import { tourTexts } from './tourTexts';
import { useTourMember } from './useTourMember';

/**
 * The order sets the step numbers: the first entry is step 1 and belongs to `refOf(1)`. Moving an
 * entry means changing the refs below and `PRIZES` too.
 */
const stops = [
  { text: tourTexts.account },
  { text: tourTexts.balance },
  { text: tourTexts.prizes, isAbove: true },
  { text: tourTexts.exchanges },
];
/**
 * Step of the prizes button, the third entry of `stops`. It is used both for the ref and for the
 * choice of scroll position.
 */
const PRIZES = 3;
const nothing = () => {};
// Coins exist only in the standalone app.
const cards = [service[0]!, service[2]!];
/**
 * Kept apart from `cards` because its card needs a wrapper with the ref for step 4. It is looked
 * up by name, and without such an entry, reading its title would throw on render.
 */
const exchanges = service.find(({ name }) => name === 'MenuMyVouchersEnabled')!;

/** Tour of the embedded home. */
export function HomeTourEmbeddedPage() {
  const balance = useTourMember(useParams().member);
  const scroller = useRef<ScrollViewInstance>(null);
  // `Tour` runs its effect again when `onStep` changes, so a stable function avoids needless
  // scrolling and measuring on renders of this page. Scrolling isn't animated because `Tour`
  // measures in the next frame, when an animation would still be under way.
  const show = useCallback((step: number) => {
    if (step === PRIZES) scroller.current?.scrollToEnd({ animated: false });
    else scroller.current?.scrollTo({ y: 0, animated: false });
  }, []);

  // The member can't scroll, as that would move the elements away from the bounds measured for the
  // spotlight.
  return (
    <Tour stops={stops} onStep={show}>
      {(refOf) => (
        <>
          <HeaderDynamic onPress={nothing} />
          <ScrollView ref={scroller} scrollEnabled={false} showsVerticalScrollIndicator={false}>
            <View ref={refOf(1)} collapsable={false} style={styles.avatar}>
              <Avatar />
            </View>
            <View ref={refOf(2)} collapsable={false}>
              <BalanceCardApp balance={balance} />
            </View>
            <Text type="h4" style={styles.title}>
              Aqui você pode:
            </Text>
            <View style={styles.cards}>
              {cards.map(({ name, title, icon, color }) => (
                <ServiceCard key={name} visible text={title} icon={icon} iconColor={color} />
              ))}
              <View ref={refOf(4)} collapsable={false}>
                <ServiceCard visible text={exchanges.title} icon={exchanges.icon} iconColor={exchanges.color} />
              </View>
            </View>
            <BannerMock />
            <PrizesMock />
            <View ref={refOf(PRIZES)} collapsable={false} style={styles.action}>
              <Button text="Exibir todos os prêmios" buttonBackgroundColor="primaryLight" />
            </View>
            <DownloadInvitation />
          </ScrollView>
        </>
      )}
    </Tour>
  );
}

const styles = StyleSheet.create({
  avatar: { padding: 16 },
  title: { marginHorizontal: 16, marginTop: 16 },
  cards: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  action: { padding: 16 },
});
