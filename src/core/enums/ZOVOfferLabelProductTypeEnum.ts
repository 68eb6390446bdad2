/*
 * Describes offer labels by a name for comparison, a colour and text keys. The `satisfies` clause
 * checks the entries against the interface but keeps their literal types.
 */
import { brandSelect } from '@/environments/brand';
import type { StyleVariable } from '@/theme/styleVariables';

/** Type of an offer label. Compared by `name`. The spelling of `exibitionName` is fixed. */
export interface OfferLabelProductType {
  readonly name: string;
  readonly color: StyleVariable;
  /**
   * Not unique: `MD` and `ADEGA` share one, so it cannot identify a label.
   */
  readonly exibitionName: string;
  readonly detailLabel?: string;
}

/**
 * Chosen by brand once, when the module loads; `ECOM` and `FIDELITY` share it.
 */
const offerColor = brandSelect<StyleVariable>({ ru: '$supportColorOfferV2Colors', ke: '$primaryColorV2Colors' });

export const ZOVOfferLabelProductTypeEnum = {
  MD: {
    name: 'MY_DISCOUNT',
    color: '$secondaryColorV2Colors',
    exibitionName: 'common:my-discount',
    detailLabel: 'common:my-discount',
  },
  ECOM: { name: 'ECOM', color: offerColor, exibitionName: 'offer-card:title:offer-ecom' },
  FIDELITY: { name: 'FIDELITY', color: offerColor, exibitionName: 'offer-card:title:offer-fidelity' },
  ADEGA: { name: 'ADEGA', color: '$adegaPrimaryColor', exibitionName: 'common:my-discount' },
} as const satisfies Record<string, OfferLabelProductType>;
