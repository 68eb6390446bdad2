/*
 * Shows an ad inside a link, with a placeholder until it has loaded. The ad component reports
 * through two callbacks: loading hands over the function that opens the ad, failing removes the
 * banner. A timer removes it as well if neither comes in time.
 */
import { memo, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import settings from '#settings';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import type { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import { AdBanner } from '@/platform/ads/AdBanner';

import { ZOVTouchable } from '../buttons/ZOVTouchable';

const LONGEST_WAIT_MS = 3000;

export interface ZOVGoogleBannerProps {
  /** Path of three levels, such as "opening/opening/opening". */
  unitId: string;
  placement: ZOVAdPlacementEnum;
  /** For example "320x100". */
  size: string;
  customStyle?: StyleProp<ViewStyle>;
}

/** An ad. If it fails or takes too long, it leaves no gap and doesn't return until the screen opens again. */
export const ZOVGoogleBanner = memo(function ZOVGoogleBanner({
  unitId,
  placement,
  size,
  customStyle,
}: ZOVGoogleBannerProps) {
  const [isGone, setIsGone] = useState(false);
  // Undefined means that the ad is still loading, so no separate flag is needed. The function is
  // stored through an updater, since React would call a bare function instead of keeping it.
  const [openAd, setOpenAd] = useState<() => void>();
  const isLoading = !openAd;
  const remove = () => setIsGone(true);

  // The clock starts at mounting, and the cleanup stops it once the ad has loaded.
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsGone(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  // Stays below the hooks, which must run in the same order on each render.
  if (isGone || !unitId) return null;
  return (
    <ZOVTouchable
      onPress={openAd}
      disabled={isLoading}
      accessibilityRole="link"
      accessibilityLabel="fidelity:home:google-ad:accessibility"
      style={customStyle}
    >
      {isLoading && <ZOVContentLoader isDarkFirst duration={600} style={styles.placeholder} />}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={isLoading ? styles.waiting : styles.ad}>
        <AdBanner
          unitPath={`${settings.ADVERIO_UNIT_ID}/${unitId}/${placement}`}
          size={size}
          onLoad={(open) => setOpenAd(() => open)}
          onFail={remove}
        />
      </View>
    </ZOVTouchable>
  );
});

/**
 * While waiting, the ad is mounted at height 0, so it can load unseen below the placeholder.
 */
const styles = StyleSheet.create({
  placeholder: { width: 320, height: 100, borderRadius: 8 },
  waiting: { height: 0, overflow: 'hidden' },
  ad: { borderRadius: 8, overflow: 'hidden' },
});
