/*
 * Gathers the customer's prizes on the home: balance, security code, benefit and monthly
 * challenge. One hook keeps the data fresh, the main component reads the results from the store
 * and hands them to presentational cards, and the heading adapts to the layout toggle. Loading and
 * failure of the preview are passed down to the cards, so the section keeps its frame in those
 * states instead of disappearing.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState, View } from 'react-native';

import { HomeAnalytics } from '@/analytics/events/HomeAnalytics';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { usePreventNavigation } from '@/components/hooks/usePreventNavigation';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { pushToMyPrizes } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { PrizeToggleService } from '@/core/toggles/PrizeToggleService';
import { IS_KE } from '@/environments/brand';
import { clearHasFetchedPrizes, fetchPrizesPreview } from '@/features/rewards/prize/actions';
import { ZOVBalanceInformation } from '@/features/rewards/prize/balance/ZOVBalanceInformation';
import { ZOVPinCodeCard } from '@/features/rewards/prize/cards/ZOVPinCodeCard';
import { ZOVPrizeBenefit } from '@/features/rewards/prize/cards/ZOVPrizeBenefit';
import { moreDetailsInfo } from '@/features/rewards/prize/challenge/mission';
import { ZOVPrizeChallengeCard } from '@/features/rewards/prize/challenge/ZOVPrizeChallengeCard';
import {
  selectHasBalanceFailed,
  selectHasPreviewFailed,
  selectIsPreviewLoading,
  selectMyPrizesInfo,
  selectOrbyCreditsRule,
  selectPrize,
  selectTakesPart,
} from '@/features/rewards/prize/selectors';
import { selectChallenge } from '@/features/rewards/prizeMissions/selectors';
import { ZOVPrizeMoreOrby } from '@/features/rewards/prizeMissions/ZOVPrizeMoreOrby';
import { createStyles } from '@/theme/createStyles';

/** Fetches the prizes on each focus. After the app was in the background, placeholders show meanwhile. */
function useFreshPrizes() {
  const dispatch = useAppDispatch();
  // `void` is needed here because a focus effect may return only a cleanup function, not what the
  // dispatch gives back.
  useFocusEffect(useCallback(() => void dispatch(fetchPrizesPreview()), [dispatch]));
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // Reacts to the background state alone, so a brief inactive state, as when a system dialog
      // opens on iOS, keeps the prizes on screen. The listener lives as long as the section is
      // mounted, whether or not the screen has focus.
      if (state === ZOVAppStateEnum.BACKGROUND) dispatch(clearHasFetchedPrizes());
    });
    return () => subscription.remove();
  }, [dispatch]);
}

/** Points, security code and mission of the month. */
export function MyPrizesSectionConnected() {
  useFreshPrizes();
  // One guarded function for every way into the prizes page, so the heading, the balance and the
  // cards share the same protection.
  const open = usePreventNavigation(pushToMyPrizes);
  // Read directly, not through a selector: a changed toggle shows with the next render but doesn't
  // cause one.
  const isNewLayout = PrizeToggleService.isNewLayoutMyPrizes();
  // Balance and code are selected one by one, so that a change elsewhere in the prize state
  // doesn't render the section again through these two.
  const balance = useAppSelector((state) => selectPrize(state).balance);
  const pinCode = useAppSelector((state) => selectPrize(state).pinCode);
  const orbyCreditsRule = useAppSelector(selectOrbyCreditsRule);
  const loading = useAppSelector(selectIsPreviewLoading);
  const error = useAppSelector(selectHasPreviewFailed);
  // Separate from `error`: it marks the balance and the code as failed, while `error` covers the
  // preview as a whole. One can be set without the other.
  const hasBalanceFailed = useAppSelector(selectHasBalanceFailed);
  const userParticipate = useAppSelector(selectTakesPart);
  const myPrizesInfo = useAppSelector(selectMyPrizesInfo);
  // May be missing, hence the optional reads below: the card then gets undefined amounts, and
  // `achieved` becomes a plain false.
  const challenge = useAppSelector(selectChallenge);

  // After a failed preview the press opens nothing, but it is still reported.
  const openFromBalance = () => {
    if (!error) open();
    HomeAnalytics.myPrizesPress();
  };
  // Needs no check of `error`, because its link is drawn only when the preview has loaded without
  // a failure.
  const openAll = () => {
    open();
    HomeAnalytics.myPrizesMorePress();
  };
  return (
    <View style={styles.section}>
      <Head isNewLayout={isNewLayout} onPress={error ? undefined : open} />
      <ZOVBalanceInformation
        orbyBalance={balance}
        errorFetchingOrbyBalance={hasBalanceFailed}
        onPress={openFromBalance}
        {...{ userParticipate, isNewLayout, loading }}
      />
      {PrizeToggleService.isOrbyPinCodeEnabled() && (
        <ZOVPinCodeCard code={pinCode} error={hasBalanceFailed} loading={loading} />
      )}
      <ZOVPrizeBenefit onPress={open} {...{ orbyCreditsRule, error, isNewLayout, loading }} />
      <ZOVPrizeChallengeCard
        orbyCredits={challenge?.orbyCredits}
        progress={challenge?.progress}
        price={challenge?.goal}
        missingPrice={challenge?.missingPrice}
        achieved={!!challenge?.isAchieved}
        disabled={error}
        onPress={open}
        {...{ orbyCreditsRule, myPrizesInfo, error, isNewLayout, loading }}
      />
      <ZOVPrizeMoreOrby loading={loading} />
      {!error && !loading && (
        <View style={styles.more}>
          <ZOVLink v4 semiBold text="common:know-more" onPress={openAll} style={styles.link} />
        </View>
      )}
    </View>
  );
}

/**
 * Without `onPress`, which is the case after a failure, the title is plain text, so that screen
 * readers don't announce a link that leads nowhere. The new layout adds the rules button beside
 * it, the old one a subtitle below.
 */
function Head({ isNewLayout, onPress }: { isNewLayout: boolean; onPress: (() => void) | undefined }) {
  const title = isNewLayout ? 'drawer-menu:menu-items:my-prizes' : 'common:my-prizes';
  // Built once and placed in either branch below, so the pressable and the plain title look the
  // same.
  const text = (
    <ZOVText v4 semiBold uppercase={IS_KE} accessibilityRole="header" textKey={title} style={styles.title} />
  );
  return (
    <View>
      <View style={styles.row}>
        {onPress ? (
          <ZOVTouchable
            activeOpacity={1}
            onPress={onPress}
            accessibilityRole="link"
            accessibilityLabel={title}
            style={styles.grow}
          >
            {text}
          </ZOVTouchable>
        ) : (
          <View style={styles.grow}>{text}</View>
        )}
        {isNewLayout && <Rules />}
      </View>
      {!isNewLayout && <ZOVText v4 textKey="section-header:home:my-prizes:smaller-text" style={styles.subtitle} />}
    </View>
  );
}

/** Button that opens the rules of the programme. */
function Rules() {
  // Kept here, so that opening the alert renders this button again and not the whole section.
  const [isOpen, setOpen] = useState(false);
  const orbyCreditsRule = useAppSelector(selectOrbyCreditsRule);
  const info = useAppSelector(selectMyPrizesInfo);
  // Serves the button and the alert's confirmation alike; each press flips the current state.
  const toggle = () => setOpen(!isOpen);
  // The alert's text merges the credits rule with the prize info, and where both have a field of
  // the same name, the info wins because it is spread last.
  return (
    <>
      <ZOVTouchable onPress={toggle} accessibilityLabel="common:more-details" style={styles.info}>
        <ZOVIcon name="info2" size={22} style={styles.infoIcon} />
      </ZOVTouchable>
      <ZOVAlert
        v4
        isVisible={isOpen}
        title="common:more-details"
        text={moreDetailsInfo({ ...orbyCreditsRule, ...info })}
        onConfirmText="common:got-it"
        onConfirm={toggle}
      />
    </>
  );
}

/**
 * The info button keeps a touch area of 44 without stretching the row: margins of -10 above and
 * below leave 24, the title's line height. Its icon of 22 has 11 free on each side, which the
 * right margin of -11 cancels, so the icon lines up with the section's edge. The link at the
 * bottom also reaches 44, as 12 + 20 + 12.
 */
const styles = createStyles({
  section: { gap: 12, marginTop: 24, marginBottom: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  subtitle: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  info: {
    width: 44,
    height: 44,
    marginVertical: -10,
    marginRight: -11,
    alignItems: 'center',
    justifyContent: 'center',
  },
  infoIcon: { color: '$leadV2Colors' },
  more: { alignItems: 'center' },
  link: { paddingVertical: 12, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
});
