import { useEffect, useRef } from 'react';

import type { ScreenProps } from '@/components/screen/withBaseScreen';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { getErpCode } from '@/utils/delivery';

interface Opening extends Pick<ScreenProps, 'sendToAnalytics'> {
  readonly params: Partial<ProductDetailParams> | undefined;
  /** The route of the cart, from which the page may have been opened. */
  readonly cartRoute: string | undefined;
  /** What to report besides; nothing while it isn't known yet. */
  readonly data: object | undefined;
}

/** Reports once that the page was opened, and from where. */
export function usePageOpenedReport({ params, cartRoute, data, sendToAnalytics }: Opening) {
  const erpCode = useAppSelector(getErpCode);
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current || !data) return;
    isReported.current = true;
    sendToAnalytics({
      erpCode,
      ...(params?.detailedFromCart && { previousScreenName: cartRoute }),
      ...params?.analyticsShowcaseData,
      ...data,
    });
  }, [erpCode, params, cartRoute, data, sendToAnalytics]);
}
