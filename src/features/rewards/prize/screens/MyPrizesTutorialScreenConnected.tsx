/*
 * Walks the customer through the same cards that the prizes screen uses, in two or three ordered
 * steps. The balance is a made-up sample, while the rule, the first goal and the missions come
 * from the store. Nothing is fetched here, so the texts must cope with a rule that is not known
 * yet. Stopping the tour replaces it with the prizes screen.
 */
import { View } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { Tour, TourStep } from '@/components/tour/Tour';
import { getText } from '@/core/getText';
import { replaceToMyPrizes } from '@/core/navigation/myPrizesStack';
import { useAppSelector } from '@/core/state';
import { PrizeToggleService } from '@/core/toggles/PrizeToggleService';
import { createStyles } from '@/theme/createStyles';
import { getCurrentMonth } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

import { selectMissions } from '../../prizeMissions/selectors';
import { ZOVPrizeMoreOrby } from '../../prizeMissions/ZOVPrizeMoreOrby';
import { ZOVBalanceInformation } from '../balance/ZOVBalanceInformation';
import { ZOVPrizeBenefit } from '../cards/ZOVPrizeBenefit';
import { ZOVPrizeChallengeCard } from '../challenge/ZOVPrizeChallengeCard';
import type { OrbyCreditsRule } from '../preview';
import { selectMyPrizesInfo, selectPrize } from '../selectors';
import { HomeButtons } from './HomeButtons';

/**
 * Shown instead of the customer's own points, so the first step looks the same while the balance
 * is loading or has failed.
 */
const SAMPLE_BALANCE = 50_000;
/**
 * Stands in as the press handler, so that a tap on the sample balance does nothing.
 */
const ignore = () => {};

/** Leaves out the lines about the rule until it is known. */
function describeMonth({ moneyAmount, orby }: OrbyCreditsRule, isNewLayout: boolean) {
  const key = isNewLayout
    ? 'my-prizes:month-challenge-tutorial:description'
    : 'my-prizes:month-challenge-tutorial:description-old';
  // A known rule fills the placeholders, so the whole text can be kept.
  if (orby) return getText(key, { moneyAmount, orby });
  // Without values the placeholders stay in the text as {{name}}. Each line that contains one is
  // dropped: of three lines with {{orby}} in the second, the first and third remain. A translation
  // must therefore keep a sentence about the rule on a line of its own.
  return getText(key)
    .split('\n')
    .filter((line) => !line.includes('{{'))
    .join('\n');
}

/** Explains my prizes with sample cards. */
function MyPrizesTutorialScreen() {
  const isNewLayout = PrizeToggleService.isNewLayoutMyPrizes();
  const { orbyCreditsRule, prizesPreview } = useAppSelector(selectPrize);
  const myPrizesInfo = useAppSelector(selectMyPrizesInfo);
  // Decides whether the third step exists. It has the highest order, so leaving it out does not
  // break the sequence of the others.
  const hasMissions = useAppSelector(selectMissions).length > 0;
  // Only the first goal serves as the example. Without goals, the card gets no points and no
  // price.
  const goal = prizesPreview.goals?.[0];
  // Replacing instead of pushing keeps the finished tour out of the back history.
  return (
    <Tour onStop={() => replaceToMyPrizes()}>
      <View style={styles.top} />
      <TourStep
        hasMargins
        order={1}
        text={{
          title: 'my-prizes:orby-tutorial:title',
          description: isNewLayout ? 'my-prizes:orby-tutorial:description' : 'my-prizes:orby-tutorial:description-old',
        }}
      >
        <View style={[styles.step, !isNewLayout && styles.oldStep]}>
          <ZOVBalanceInformation
            userParticipate
            orbyBalance={SAMPLE_BALANCE}
            errorFetchingOrbyBalance={false}
            isNewLayout={isNewLayout}
            onPress={ignore}
          />
          {isNewLayout && <HomeButtons />}
        </View>
      </TourStep>
      <TourStep
        hasMargins
        order={2}
        text={{
          title: getText('prize-challenge-card:title', { month: getCurrentMonth(dayjs()) }),
          description: describeMonth(orbyCreditsRule, isNewLayout),
        }}
      >
        <View style={styles.step}>
          <ZOVPrizeBenefit error={false} {...{ orbyCreditsRule, isNewLayout }} />
          <ZOVPrizeChallengeCard
            achieved={false}
            loading={false}
            orbyCredits={goal?.points}
            price={goal?.moneyToSpend}
            {...{ orbyCreditsRule, myPrizesInfo, isNewLayout }}
          />
        </View>
      </TourStep>
      {hasMissions && (
        <TourStep
          hasMargins
          order={3}
          text={{
            title: 'my-prizes:orby-missions-tutorial:title',
            description: 'my-prizes:orby-missions-tutorial:description',
          }}
        >
          <View style={styles.step}>
            <ZOVPrizeMoreOrby />
          </View>
        </TourStep>
      )}
      <View style={styles.end} />
    </Tour>
  );
}

export const MyPrizesTutorialScreenConnected = withBaseScreen(MyPrizesTutorialScreen, {
  reportsOpening: true,
  topBar: { visible: true, hideShadow: true, title: { text: 'my-prizes:title' } },
  layout: {
    hasTabBar: false,
    forceSafeAreaViewInset: { top: 'always', bottom: 'always' },
    statusBar: { barStyle: 'light-content', color: 'transparent', translucent: true },
  },
});

/**
 * In oldStep the top padding of 40 overrides the 8 that paddingVertical sets in step, while the
 * bottom keeps its 8. It applies to the first step of the older layout only.
 */
const styles = createStyles({
  top: { height: 17 },
  // The spotlight of the tour reaches 8 points beyond the cards.
  step: { gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  oldStep: { paddingTop: 40 },
  end: { height: 100 },
});
