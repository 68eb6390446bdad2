/*
 * Shows a carousel of affiliated stores, derived from brand options that a provider shares, and
 * asks that provider to load them when they are missing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { BrandCardCarousel } from '../components/BrandCardCarousel';
import { affiliatesOf } from '../content/affiliates';
import { useProductOptions } from '../content/ProductOptionsProvider';
import { navigate } from '../services/navigation';

/** Online stores where purchases earn points. */
export function PartnerCarousel() {
  const { brandOptions, getBrandOptions } = useProductOptions();
  // Includes focus so that a load that left no options is tried again when the member returns:
  // losing focus turns this false, and regaining it turns it true, which reruns the effect.
  const isMissing = useIsFocused() && !brandOptions;
  useEffect(() => {
    if (isMissing) void getBrandOptions();
  }, [isMissing, getBrandOptions]);
  const partners = useMemo(() => affiliatesOf(brandOptions), [brandOptions]);

  return (
    <BrandCardCarousel
      title="Junte orby comprando on-line na Loja Orby"
      brandData={partners}
      onPressItem={(partner) => navigate('JoinPartner', { partner })}
      onPressTitleButton={() => navigate('JoinAllPartners')}
    />
  );
}
