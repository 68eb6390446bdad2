import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import { createStyles } from '@/theme/createStyles';

import { ZOVCardProduct } from '../card/ZOVCardProduct';
import type { ProductRow } from './ZOVProductList';

interface Props extends ProductRow {
  /** Number of products in the list. */
  readonly count: number;
  /** Ad unit of the screen, such as "research/research/research". */
  readonly adUnit: string;
}

const ADS_EVERY = 7;
const LAST_AD = 28;

/** Whether an ad follows the product at `place`, counted from 1. A short list has a single ad at its end. */
export const hasAdBelow = (place: number, count: number) =>
  count < ADS_EVERY ? place === count : place % ADS_EVERY === 0 && place <= LAST_AD;

/** Row of a `ZOVProductList` with ads between its products. */
export const ProductWithAd = ({ item, index, count, adUnit, ...card }: Props) => (
  <>
    <ZOVCardProduct
      {...card}
      product={item}
      isSponsored={!!item.isSponsored}
      testID={`checkout:product-list:${index}`}
    />
    {hasAdBelow(index + 1, count) && (
      <ZOVGoogleBanner
        // Lists recycle their rows: without the key, an ad that failed would hide the next one.
        key={`ad ${index}`}
        unitId={adUnit}
        size="320x100"
        placement={ZOVAdPlacementEnum.INLINE}
        customStyle={styles.ad}
      />
    )}
  </>
);

const styles = createStyles({ ad: { alignSelf: 'center', marginTop: 4, marginBottom: 12 } });
