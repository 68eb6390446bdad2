/*
 * Shows a guided tour over real home sections, so that new customers see their own banners, prizes
 * and discounts while it explains them. `Tour` receives the steps in two ways: three wrap sections
 * among its children, and the fourth goes in through `fixed` because it points at the tab bar.
 * When the tour stops, `replaceToHome` takes over.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { Tour, TourStep } from '@/components/tour/Tour';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { useAppDispatch } from '@/core/state';
import { PrizeToggleService } from '@/core/toggles/PrizeToggleService';
import { fetchCustomerInfo } from '@/features/account/customer/actions';

import { OldHomeHeaderSectionConnnected } from '../headers/OldHomeHeaderSectionConnnected';
import { homeFrame } from '../homeFrame';
import { FakeFooterTab } from '../sections/FakeFooterTab';
import { GuidedPurchaseSectionConnected } from '../sections/GuidedPurchaseSectionConnected';
import { MyPrizesSectionConnected } from '../sections/MyPrizesSectionConnected';
import { SpotlightBannersSectionConnected } from '../sections/SpotlightBannersSectionConnected';

/** Tour of the loyalty home for new customers. */
function TutorialScreen() {
  const dispatch = useAppDispatch();
  // The discounts depend on the customer's favourite store, which nothing else loads here.
  useEffect(() => {
    dispatch(fetchCustomerInfo());
  }, [dispatch]);

  // The `order` values run from 1 to 4 across this component and `FooterStep`, so a new step must
  // be numbered with both in view. The header belongs to no step.
  return (
    <Tour onStop={replaceToHome} fixed={<FooterStep />}>
      <OldHomeHeaderSectionConnnected />
      <TourStep order={1} text="home-fidelity:tutorial:part-1">
        <SpotlightBannersSectionConnected />
      </TourStep>
      <TourStep
        hasMargins
        order={2}
        text={
          PrizeToggleService.isNewLayoutMyPrizes()
            ? 'home-fidelity:tutorial:part-2'
            : 'home-fidelity:tutorial:part-2-old'
        }
      >
        <MyPrizesSectionConnected />
      </TourStep>
      <TourStep hasMargins order={3} text="home-fidelity:tutorial:part-3">
        <GuidedPurchaseSectionConnected />
      </TourStep>
    </Tour>
  );
}

/** Highlights the tab bar, which extends below the screen's frame. */
function FooterStep() {
  const { bottom } = useSafeAreaInsets();
  // The negative offset pushes the block down by the safe area: with an inset of 34 it starts 34
  // below the frame, and `FakeFooterTab` adds the same 34 to its height, so both must use the same
  // inset.
  return (
    <View style={[styles.footer, { bottom: -bottom }]}>
      <TourStep isFixed order={4} text="home-fidelity:tutorial:part-4">
        <FakeFooterTab />
      </TourStep>
    </View>
  );
}

export const TutorialScreenConnected = withBaseScreen(TutorialScreen, homeFrame);

/**
 * `pointerEvents: 'none'` lets touches through to whatever lies under the block.
 */
const styles = StyleSheet.create({ footer: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' } });
