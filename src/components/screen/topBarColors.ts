/*
 * Chooses the title and background styles of a top bar from the type of shop. Two theme-based
 * tables share their keys, so one resolved name selects a matching pair.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { createStyles } from '@/theme/createStyles';

const backgrounds = createStyles({
  default: { backgroundColor: '$topBar.backgroundColor' },
  [ZOVEcomTypeEnum.STORE]: { backgroundColor: '$topBarEcom.backgroundColor' },
  [ZOVEcomTypeEnum.ADEGA]: { backgroundColor: '$topBarAdega.backgroundColor' },
  [ZOVEcomTypeEnum.SAME_HOUR]: { backgroundColor: '$sameHourPrimaryColor' },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { backgroundColor: '$cozivoPrimaryColor' },
});
/**
 * Keep the same keys as in `backgrounds`: only this table is checked before both are read.
 */
const titles = createStyles({
  default: { color: '$topBar.textColor' },
  [ZOVEcomTypeEnum.STORE]: { color: '$topBarEcom.textColor' },
  [ZOVEcomTypeEnum.ADEGA]: { color: '$topBarAdega.textColor' },
  [ZOVEcomTypeEnum.SAME_HOUR]: { color: '$tertiaryFontColor' },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { color: '$tertiaryFontColor' },
});

/** Returns the colours of a shop's top bar; the brand's for shops without colours of their own. */
export function topBarColors(type?: ZOVEcomTypeEnum) {
  // A missing type, or one without an entry here, falls back to `default`; `STORE` selects its own
  // pair.
  const name = type && type in titles ? (type as keyof typeof titles) : 'default';
  return { title: titles[name], background: backgrounds[name] };
}
