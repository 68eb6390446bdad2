import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { BrandCardCarousel } from '../components/BrandCardCarousel';
import { useProductOptions } from '../content/ProductOptionsProvider';
import { navigate } from '../services/navigation';

interface PartnerRecord {
  readonly imageUrl?: string;
  readonly orby?: number;
  readonly text?: string;
  readonly colorBrand?: string;
  readonly linkUrl?: string;
  readonly commissionGroup?: string | number;
}

const readPartner = ({ imageUrl = '', orby = 0, ...others }: PartnerRecord) => ({
  logoUrl: imageUrl,
  currency: orby,
  name: others.text,
  predominantColor: others.colorBrand,
  url: others.linkUrl,
  commissionGroup: String(others.commissionGroup ?? ''),
});

/** The partners' online stores, at which one earns points. */
export function PartnerCarousel() {
  const { brandOptions, getBrandOptions } = useProductOptions();
  const isMissing = useIsFocused() && !brandOptions;
  useEffect(() => {
    if (isMissing) void getBrandOptions();
  }, [isMissing, getBrandOptions]);
  const partners = useMemo(() => {
    const records: unknown = brandOptions?.orbyParceiro?.partner;
    return Array.isArray(records) ? records.map(readPartner) : [];
  }, [brandOptions]);

  return (
    <BrandCardCarousel
      title="Junte orby comprando on-line na Loja Orby"
      brandData={partners}
      onPressItem={(partner) => navigate('JoinPartner', { partner })}
      onPressTitleButton={() => navigate('JoinAllPartners')}
    />
  );
}
