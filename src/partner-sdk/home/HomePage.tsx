/*
 * Composes the home page out of blocks that mostly fetch their own data, and decides which of them
 * appear from two facts: whether there is a logged-in member and whether the app is standalone or
 * embedded in a host. Control first passes the tour check, which shows only a loading screen.
 * After that the page renders at once, and just the commerce part waits for its content. The
 * balance loader obtained at the top is handed down so that the balance card can repeat a failed
 * load.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { BagBottomMenu } from '../components/BagBottomMenu';
import { ContentLoading, LoadingSticks } from '../components/LoadingSticks';
import { isStandalone } from '../config/environments';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { Button } from '../design-system/Button';
import { footRoom } from '../design-system/footRoom';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useAuth } from '../providers/AuthProvider';
import { useParams } from '../providers/ParamsProvider';
import { navigate } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { contentPage } from '../utils/content';
import { AnonymousCard } from './AnonymousCard';
import { Avatar } from './Avatar';
import { BalanceCardApp } from './BalanceCardApp';
import { BalanceCardEmb } from './BalanceCardEmb';
import { DownloadInvitation } from './DownloadInvitation';
import { useExpiringPoints } from './expiringPoints';
import { ExpiringPointsBar } from './ExpiringPointsBar';
import { ExpiringPointsModal } from './ExpiringPointsModal';
import { FacebookPolicy } from './FacebookPolicy';
import { HeaderDynamic } from './HeaderDynamic';
import { PartnerCarousel } from './PartnerCarousel';
import { ServiceMenu } from './ServiceMenu';
import { useFirstTour, useHomeLoads, useHomeReports } from './useHomeVisit';
import { VisitorFoot } from './VisitorFoot';

/**
 * Picked once when the module loads, so the component type stays the same between renders.
 * Choosing it in a way that created a new component on each render would remount the card.
 */
const BalanceCard = isStandalone ? BalanceCardApp : BalanceCardEmb;

/** Home page for members and visitors. */
export function HomePage() {
  const { isLogged } = useAuth();
  const reloadBalance = useHomeLoads();
  // This loading flag holds back only the commerce content, the explore button and the download
  // invitation. The balance and the service cards don't wait for it.
  const { productOptions, loading } = useContentPage(contentPage.HOME);
  const isChecking = useFirstTour();
  const { trackLogEvent } = useAnalytics();
  const hasPartnerStores = useOrbySelector((state) => state.configFeatureReducer.configFeature.affiliates);
  // The bag bar needs a member, the embedded app and at least one item. A cartAmount of 0 gives
  // false, and so does the standalone app whatever the bag holds.
  const hasBag = useOrbySelector(({ bag }) => isLogged && !isStandalone && bag.cartAmount > 0);
  const { expiring, isDialogOpen, dismiss, dismissForever } = useExpiringPoints();
  useHomeReports();

  const explore = () => {
    navigate('Explore');
    trackLogEvent('home', 'clique:botao:home', 'explorar-premios');
  };

  // This return has to stay below all the hooks above it, because React needs the same hooks in
  // the same order on each render.
  if (isChecking) {
    return (
      <View style={styles.page}>
        <LoadingSticks />
      </View>
    );
  }
  // The expiry notice has two possible places, and hasBag selects exactly one. With 2 items in an
  // embedded member's bag it is the last block of the scrolled content, above the bag bar. With 0
  // items it sits in its own fixed bar under the scroll view. The modal stays mounted and is
  // governed by its visible flag, hence the optional reads of expiring.
  return (
    <View style={styles.page}>
      <HomeHeader />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {!isStandalone && (
          <View style={styles.avatar}>
            <Avatar />
          </View>
        )}
        {isLogged ? <MemberBalance onReload={reloadBalance} /> : <AnonymousCard />}
        {isStandalone && (
          <Text type="h4" role="heading" style={styles.title}>
            Aqui você pode:
          </Text>
        )}
        <ServiceMenu />
        {hasPartnerStores && (
          <View style={styles.stores}>
            <PartnerCarousel />
          </View>
        )}
        {loading ? (
          <ContentLoading />
        ) : (
          <>
            <CommerceContent productOptions={productOptions} isLoading={false} contentPage={contentPage.HOME} />
            <View style={styles.action}>
              <Button text="Explorar prêmios" iconRight iconSource="chevron-right" onPress={explore} />
            </View>
            {!isStandalone && <DownloadInvitation />}
          </>
        )}
        {/* With the bag bar at the bottom, the notice scrolls with the page to leave room for it. */}
        {hasBag && expiring && <ExpiringPointsBar {...expiring} />}
      </ScrollView>
      {!isLogged && <VisitorFoot />}
      {!hasBag && expiring && (
        <View style={[styles.bar, footRoom]}>
          <ExpiringPointsBar {...expiring} />
        </View>
      )}
      {hasBag && <BagBottomMenu origin="Home" />}
      {isLogged && isStandalone && <FacebookPolicy />}
      <ExpiringPointsModal
        visible={isDialogOpen}
        orbyToExpire={expiring?.AccrualedTotal}
        expiresOn={expiring?.ExpirationDt}
        onDismis={dismiss}
        onDontShowAgain={dismissForever}
      />
    </View>
  );
}

function HomeHeader() {
  const { onGoBack } = useParams();
  const { isLogged } = useAuth();
  // The embedded app has this header for members and visitors alike, and its back button hands
  // control to the host's onGoBack.
  if (!isStandalone) return <HeaderDynamic onPress={onGoBack} />;
  // In the standalone app a visitor gets false here, which React renders as nothing, so the page
  // begins with its content.
  return isLogged && <Header ComponentLeft={Avatar} />;
}

function MemberBalance({ onReload }: { readonly onReload: () => void }) {
  const { balanceFormated, error, loading } = useOrbySelector((state) => state.balance);
  const { analyticsRDEvent, trackLogEvent } = useAnalytics();

  const openStatement = () => {
    navigate('Extract');
    analyticsRDEvent('interaction', {
      eventCategory: 'saldo_orby',
      eventAction: 'clicou',
      eventLabel: 'historico_atividades',
    });
    trackLogEvent('home', 'clique:link:home', 'historico-atividades');
  };
  // The card gets a retry callback only while an error is set and no load is running. Once a retry
  // has started, onRetry is undefined even if the old error is still in the store, which prevents
  // a second tap from starting a parallel load.
  return (
    <BalanceCard
      balance={balanceFormated}
      onRetry={error && !loading ? onReload : undefined}
      handleNavigateToExtract={openStatement}
    />
  );
}

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { paddingBottom: 16 },
  avatar: { marginHorizontal: 16, marginTop: 4, marginBottom: 16 },
  title: { marginHorizontal: 16, marginTop: 16, marginBottom: 4 },
  stores: { marginBottom: 24 },
  action: { paddingHorizontal: 16, paddingVertical: 24 },
  bar: { backgroundColor: greys.grey2 },
});
