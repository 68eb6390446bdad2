/*
 * Shows the customer's points, the shortcuts, the benefit, the month's challenge and further
 * missions, all read from the store. Each time the screen gains focus it requests the preview
 * again, and the saga's answer reaches the cards through the selectors. The same focus effect
 * starts the tour, which replaces this screen and later replaces itself with it. Two small hooks
 * record the visit and send one analytics report per mounted screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { useTutorial } from '@/components/hooks/useTutorial';
import { ZOVSpecialEventStripeCard } from '@/components/offers/ZOVSpecialEventStripeCard';
import { ZOVContextMenu } from '@/components/popups/ZOVContextMenu';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { setNavigatedScreens } from '@/core/app/NavigatedScreensReducer';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import {
  MY_PRIZES_STACK,
  pushToOrbyPartners,
  pushToTutorial,
  replaceToTutorial,
} from '@/core/navigation/myPrizesStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { PrizeToggleService } from '@/core/toggles/PrizeToggleService';
import { createStyles } from '@/theme/createStyles';

import { selectChallenge } from '../../prizeMissions/selectors';
import { ZOVPrizeMoreOrby } from '../../prizeMissions/ZOVPrizeMoreOrby';
import { fetchPrizesPreview } from '../actions';
import { ZOVBalanceInformation } from '../balance/ZOVBalanceInformation';
import { ZOVPrizeBenefit } from '../cards/ZOVPrizeBenefit';
import { ZOVPrizeChallengeCard } from '../challenge/ZOVPrizeChallengeCard';
import {
  selectHasPreviewFailed,
  selectIsPreviewLoading,
  selectMyPrizesInfo,
  selectOrbyCreditsRule,
  selectOrbyUrl,
  selectPrize,
  selectTakesPart,
  selectWarning,
} from '../selectors';
import { HomeButtons } from './HomeButtons';

/** Marks the screen as visited. */
function useVisit() {
  const dispatch = useAppDispatch();
  const visited = useAppSelector(({ navigatedScreens }) => navigatedScreens.screens);
  const name = MY_PRIZES_STACK.SCREEN.HOME;
  useEffect(() => {
    // The dispatch changes the visited list, which runs this effect again. The check ends that
    // cycle and keeps the name from being added twice.
    if (!visited.includes(name)) dispatch(setNavigatedScreens([...visited, name]));
  }, [dispatch, visited, name]);
}

/** Reports the screen once, with the points if they could be fetched. */
function useReport(sendToAnalytics: ScreenProps['sendToAnalytics']) {
  const { balance } = useAppSelector(selectPrize);
  const hasFailed = useAppSelector(selectHasPreviewFailed);
  // A ref rather than state, since marking the report as sent needs no new render.
  const isReported = useRef(false);
  useEffect(() => {
    // Waits until there is either a failure or a balance. A balance of 0 counts as known, because
    // only null means that none has arrived.
    if (isReported.current || (!hasFailed && balance === null)) return;
    isReported.current = true;
    // With 12345 points the report carries { orbyBalance: 12345 }, and after a failed preview it
    // carries null. Later fetches change the balance but send nothing more.
    sendToAnalytics(hasFailed ? null : { orbyBalance: balance });
  }, [sendToAnalytics, hasFailed, balance]);
}

/** The customer's points, ways to earn more, and the month's mission. */
function MyPrizesScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const showTourOnce = useTutorial(ZOVStorageEnum.MY_PRIZES, replaceToTutorial);
  useVisit();
  useReport(sendToAnalytics);
  useFocusEffect(
    useCallback(() => {
      // Runs on each focus, so coming back from another screen refreshes the points. The callback
      // has to be memoized: useFocusEffect runs again whenever it receives a new function, and a
      // fresh one on each render would fetch after each store update.
      dispatch(fetchPrizesPreview());
      // If the storage fails, the prizes are shown without the tour.
      void showTourOnce().catch(() => {});
    }, [dispatch, showTourOnce]),
  );

  const isNewLayout = PrizeToggleService.isNewLayoutMyPrizes();
  const balance = useAppSelector((state) => selectPrize(state).balance);
  const orbyCreditsRule = useAppSelector(selectOrbyCreditsRule);
  const loading = useAppSelector(selectIsPreviewLoading);
  const error = useAppSelector(selectHasPreviewFailed);
  const userParticipate = useAppSelector(selectTakesPart);
  const challenge = useAppSelector(selectChallenge);
  const { warningMessage, warningBackgroundColor } = useAppSelector(selectWarning);
  const myPrizesInfo = useAppSelector(selectMyPrizesInfo);
  const orbyUrl = useAppSelector(selectOrbyUrl);

  // Without a challenge its card receives undefined amounts and counts as not achieved. The
  // storage key of the stripe contains the message, so a changed message gets a key of its own.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ZOVBalanceInformation
        orbyBalance={balance}
        // If only the balance fails, the last known one stays.
        errorFetchingOrbyBalance={error}
        {...{ userParticipate, isNewLayout, loading }}
      />
      <View style={styles.shortcuts}>
        <HomeButtons orbyUrl={orbyUrl} />
      </View>
      <ZOVPrizeBenefit {...{ orbyCreditsRule, error, isNewLayout, loading }} />
      <ZOVPrizeChallengeCard
        myPrizesHome
        orbyCredits={challenge?.orbyCredits}
        progress={challenge?.progress}
        price={challenge?.goal}
        missingPrice={challenge?.missingPrice}
        achieved={!!challenge?.isAchieved}
        {...{ orbyCreditsRule, myPrizesInfo, error, isNewLayout, loading }}
      />
      <ZOVPrizeMoreOrby loading={loading} />
      {!!warningMessage && (
        <ZOVSpecialEventStripeCard
          text={warningMessage}
          stringStorage={`MY_PRIZES.${warningMessage}`}
          {...(warningBackgroundColor && { color: warningBackgroundColor })}
        />
      )}
    </ScrollView>
  );
}

function HelpMenu() {
  // The arrow function keeps whatever the menu passes to onPress away from the navigation call.
  const partners = { text: 'my-prizes:orby-partners:screen-title', onPress: () => pushToOrbyPartners() };
  return (
    <ZOVContextMenu
      menuOptions={[
        { text: 'my-prizes:context-menu:tutorial', onPress: () => pushToTutorial() },
        ...(PrizeToggleService.isNewLayoutMyPrizes() ? [partners] : []),
      ]}
    />
  );
}

/**
 * The options are a function because the title depends on the layout toggle, which would otherwise
 * be read as soon as this module is imported. There is no reportsOpening here, as useReport sends
 * the report once the points are known.
 */
export const MyPrizesScreenConnected = withBaseScreen(MyPrizesScreen, () => ({
  topBar: {
    title: { text: PrizeToggleService.isNewLayoutMyPrizes() ? 'drawer-menu:menu-items:my-prizes' : 'common:my-prizes' },
    rightButtons: [{ component: HelpMenu }],
  },
  layout: { hasTabBar: false, forceSafeAreaViewInset: { bottom: 'never' } },
}));

const styles = createStyles({
  page: { gap: 12, padding: 16, paddingBottom: 40 },
  shortcuts: { marginVertical: 4 },
});
