/*
 * Lists the benefits of each card variant as rows of an icon and text keys, from which the
 * benefits screen builds its sentences. The brand decides on the common rows and on whether
 * PLATINUM exists; this is settled once, when the module loads.
 */
import { ZOVNurCardEnum } from '@/core/enums/ZOVNurCardEnum';
import type { TextKey } from '@/core/getText';
import { brandSelect } from '@/environments/brand';
import type { IconName } from '@/theme/icons/iconList';

/**
 * The first part also serves as the React key of the row, so it must be unique within a variant.
 */
export interface BenefitRow {
  readonly icon: IconName;
  /** Text keys; a leading "*" highlights the text. */
  readonly parts: readonly string[];
}

interface Benefits {
  readonly subtitle: TextKey;
  readonly rows: readonly BenefitRow[];
}

const tag: BenefitRow = { icon: 'car', parts: ['*tag:text-spotlight', 'tag:text'] };

const common: readonly BenefitRow[] = brandSelect<readonly BenefitRow[]>({
  ru: [{ icon: 'discount', parts: ['*discount-twenty-percent', 'discount-products:first'] }, tag],
  ke: [
    { icon: 'discount', parts: ['*discount-ten-percent', 'discount-products-second'] },
    { icon: 'discount', parts: ['*discount-twenty-percent', 'discount-products-third'] },
    tag,
  ],
});

/**
 * Only the second highlighted value depends on the variant: 'third' gives
 * '*points:convert:third-value', while the first value is the same for both.
 */
const points = (icon: IconName, value: 'second' | 'third'): BenefitRow => ({
  icon,
  parts: [
    'points',
    '*points:money-to-points',
    'points:options',
    '*points:convert:first-value',
    'points:option:first',
    `*points:convert:${value}-value`,
    'points:option:second',
  ],
});

const { GOLD, INTERNACIONAL, PLATINUM } = ZOVNurCardEnum;
const WITH_MILES = 'benefits:subtitle:with-miles';

/** Benefits of each variant. */
export const benefitsOf: Readonly<Record<string, Benefits | undefined>> = {
  ...brandSelect({
    ru: { [PLATINUM]: { subtitle: WITH_MILES, rows: [points('star', 'third'), ...common] } },
    // This brand has no such card.
    ke: {},
  }),
  [GOLD]: { subtitle: WITH_MILES, rows: [points('starOutline', 'second'), ...common] },
  [INTERNACIONAL]: { subtitle: 'benefits:subtitle:without-miles', rows: common },
};
