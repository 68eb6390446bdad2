/*
 * Draws the picture of the card's campaign in two forms: on the home a section with header, close
 * button and dialog, on other pages a flat picture alone. Shared state decides whether anything
 * appears: `nurOffer` holds the campaign and the home's picture, `nur` the hidden flag. Closing
 * takes two steps, since the header's button only opens `ModalTimer`, and its `onContinue`
 * dispatches the hiding.
 */
import { useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { fetchHideBanners, setHideBanners } from '../../proposal/actions';
import { fetchJourney } from '../actions';
import { CardHeader } from './CardHeader';
import { ModalTimer } from './ModalTimer';

export interface JourneyBannerProps {
  /** Whether it stands on the loyalty home, where it can be closed. */
  readonly home?: boolean;
  /** Picture for other pages. */
  readonly urlImage?: string;
  /** Style of `urlImage`. */
  readonly style?: StyleProp<ImageStyle>;
}

interface Props extends JourneyBannerProps {
  readonly isOffered: boolean;
  readonly isFirstPurchase?: boolean;
  /** Only on the home. */
  readonly onPress?: () => void;
}

/** Banner of the card's campaign. Closing it on the home hides all of the card's banners for 45 days. */
export function CampaignBanner({
  home = false,
  urlImage = '',
  style,
  isOffered,
  isFirstPurchase = false,
  onPress,
}: Props) {
  const dispatch = useAppDispatch();
  const { isActive, homepageUrl } = useAppSelector(({ nurOffer }) => nurOffer.imagesJourney);
  const isHidden = useAppSelector(({ nur }) => nur.hideBanners);
  const [isClosing, setClosing] = useState(false);

  // Other pages dispatch nothing here, so there the campaign must already be in the state.
  useEffect(() => {
    if (!home) return;
    dispatch(fetchHideBanners());
    dispatch(fetchJourney());
  }, [dispatch, home]);

  // A given `urlImage` wins over the home's own picture. Off the home, without one, `uri` becomes
  // false and the banner stays away.
  const uri = urlImage || (home && homepageUrl);
  // React needs the same hooks in the same order on every render, so new hooks belong above this
  // return. An `isActive` that is still undefined counts as inactive.
  if (!uri || !isOffered || !isActive || isHidden) return null;
  if (!home) return <ZOVImage source={{ uri }} resizeMode="contain" style={[styles.flat, style]} />;

  const picture = <ZOVImage source={{ uri }} resizeMode="cover" style={styles.picture} />;
  return (
    <View style={styles.section}>
      <CardHeader onClose={() => setClosing(true)} />
      {onPress ? (
        <ZOVTouchable avoidOpacityOnScroll accessibilityLabel="nur-banner:accessibility" onPress={onPress}>
          {picture}
        </ZOVTouchable>
      ) : (
        picture
      )}
      <ModalTimer
        isVisible={isClosing}
        isFirstPurchase={isFirstPurchase}
        onClose={() => setClosing(false)}
        onContinue={() => {
          dispatch(setHideBanners());
          setClosing(false);
        }}
      />
    </View>
  );
}

const styles = createStyles({
  section: { width: '100%', maxWidth: 600, marginTop: 12, marginBottom: 6, paddingHorizontal: PAGE_MARGIN, gap: 8 },
  picture: {
    width: '100%',
    aspectRatio: 2,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$silverV2Colors',
  },
  flat: { width: '100%', aspectRatio: 2.5, borderRadius: '$defaultBorderRadiusV2Borders' },
});
