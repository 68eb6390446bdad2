/*
 * Fetches one ad for a unit and size and draws it as an image. A failed request, an incomplete
 * answer and an image that doesn't load are all reported through `onFail`. The image has no press
 * handler of its own: the parent receives `open` once the image has loaded and decides when to
 * call it.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import settings from '#settings';

import { CachedImage } from '../image/CachedImage';
import { openOutside } from '../linking/openOutside';
import { sendToVendor } from '../vendors/sendToVendor';

const SDK = 'ads';

export interface AdBannerProps {
  unitPath: string;
  /** Such as "320x100". */
  size: string;
  /** Called when the ad's image has loaded; `open` opens the advertiser's page. */
  onLoad: (open: () => void) => void;
  onFail: () => void;
}

interface Ad {
  readonly image: string;
  readonly link: string;
}

async function fetchAd(unitPath: string, size: string): Promise<Ad> {
  const query = `unit=${encodeURIComponent(unitPath)}&size=${encodeURIComponent(size)}`;
  const response = await fetch(`${settings.URL_VENDORS}/${SDK}?${query}`);
  if (!response.ok) throw new Error(`no ad: ${response.status}`);
  const { image, link } = (await response.json()) as Partial<Ad>;
  // A missing link is tested as an empty string and fails, as does a link that isn't http or
  // https.
  if (!image || !/^https?:/.test(link ?? '')) throw new Error('no ad in the answer');
  return { image, link: String(link) };
}

/**
 * An ad of the ad network. Requested when the banner mounts, and reported as an impression when its image has loaded.
 */
export function AdBanner({ unitPath, size, onLoad, onFail }: AdBannerProps) {
  const [ad, setAd] = useState<Ad>();
  // Keeps `onFail` out of the effect's dependencies, so a new callback doesn't request another ad.
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    // Cleared on unmount or when the unit or size changes, so a late answer is ignored.
    let isWanted = true;
    fetchAd(unitPath, size).then(
      (found) => isWanted && setAd(found),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [unitPath, size]);

  if (!ad) return null;
  // "320x100" gives 320 and 100.
  const [width = 0, height = 0] = size.split('x').map(Number);
  const open = () => {
    sendToVendor(SDK, 'click', { unitPath });
    // The click is already reported by now, and a failure to open the page is ignored.
    void openOutside(ad.link).catch(() => {});
  };
  return (
    <CachedImage
      source={{ uri: ad.image }}
      style={{ width, height }}
      onLoad={() => {
        sendToVendor(SDK, 'impression', { unitPath });
        onLoad(open);
      }}
      onError={onFail}
    />
  );
}
