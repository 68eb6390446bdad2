import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { sheet } from '@/theme/sheet';

const backgrounds = sheet({
  default: { backgroundColor: '$topBar.backgroundColor' },
  [ZOVEcomTypeEnum.STORE]: { backgroundColor: '$topBarEcom.backgroundColor' },
  [ZOVEcomTypeEnum.ADEGA]: { backgroundColor: '$topBarAdega.backgroundColor' },
  [ZOVEcomTypeEnum.SAME_HOUR]: { backgroundColor: '$sameHourPrimaryColor' },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { backgroundColor: '$cozivoPrimaryColor' },
});
const titles = sheet({
  default: { color: '$topBar.textColor' },
  [ZOVEcomTypeEnum.STORE]: { color: '$topBarEcom.textColor' },
  [ZOVEcomTypeEnum.ADEGA]: { color: '$topBarAdega.textColor' },
  [ZOVEcomTypeEnum.SAME_HOUR]: { color: '$tertiaryFontColor' },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { color: '$tertiaryFontColor' },
});

/** The colours of a store's top bar; stores without any of their own have those of the brand. */
export function topBarColors(type?: ZOVEcomTypeEnum) {
  const name = type && type in titles ? (type as keyof typeof titles) : 'default';
  return { title: titles[name], background: backgrounds[name] };
}
