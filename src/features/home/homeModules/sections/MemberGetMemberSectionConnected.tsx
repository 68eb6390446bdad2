/*
 * Requests the invitation campaign on mount and shows its picture as a banner that leads to the
 * page for sharing. The picture comes from the store, and so does the amount read out to screen
 * readers.
 */
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { HomeAnalytics } from '@/analytics/events/HomeAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { pushToMGMCreateAndShare } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchPromoInfo } from '@/features/rewards/memberGetMember/actions';
import { selectMemberGetMember } from '@/features/rewards/memberGetMember/selectors';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

/**
 * Used both for the padding and for the picture's width, which keeps the two in step.
 */
const MARGIN = 16;

/** Banner that opens the customer's own invitation. */
export function MemberGetMemberSectionConnected() {
  const dispatch = useAppDispatch();
  // `void` drops the result of the dispatch, because React accepts nothing but a cleanup function
  // or undefined from an effect.
  useEffect(() => void dispatch(fetchPromoInfo()), [dispatch]);
  const { buttonImage, value } = useAppSelector(selectMemberGetMember);
  // The picture is half as high as it is wide: a window of 390 gives 358 by 179.
  const width = useWindowDimensions().width - 2 * MARGIN;

  // Without a picture there is no banner and no margin either. The request above still runs, as it
  // comes before this return, and its answer can bring the banner in.
  if (!buttonImage) return null;
  const open = () => {
    pushToMGMCreateAndShare();
    HomeAnalytics.mgmButtonPress();
  };
  return (
    <View style={styles.section}>
      <ZOVTouchable
        avoidOpacityOnScroll
        onPress={open}
        accessibilityLabel="mgm:accessibility-banner"
        accessibilityLabelParams={{ value: Money.reais(value) }}
      >
        <ZOVImage
          source={{ uri: buttonImage }}
          resizeMode="cover"
          style={[styles.banner, { width, height: width / 2 }]}
        />
      </ZOVTouchable>
    </View>
  );
}

const styles = createStyles({
  section: { marginTop: 24, paddingHorizontal: MARGIN },
  banner: { borderRadius: '$defaultBorderRadiusV2Borders' },
});
