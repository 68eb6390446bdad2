import { brandSelect } from '@/core/brand';

import { configureTheme } from './configureTheme';
import { styleValue } from './sheet';
import { styleVariables } from './styleVariables';

test('the built-in theme', () => {
  configureTheme();
  expect(Object.keys(styleVariables())).toHaveLength(311);
  const [primary, ecommerce, radius, semiBold] = brandSelect({
    ru: ['#409A3C', '#88B04B', 12, 'Montserrat-SemiBold'],
    ke: ['#D20041', '#c02b27', 8, 'Roboto-Medium'],
  });
  const expected = {
    $primaryColorV2Colors: primary,
    $sameHourPrimaryColor: primary,
    $ecommercePrimaryColor: ecommerce,
    '$topBarEcom.backgroundColor': ecommerce,
    $defaultBorderRadiusV2Borders: radius,
    $primaryFontSemiBoldV2Fonts: semiBold,
    $fontSize14: 14,
    $dandelionWithOpacity16: '#FFD65941',
    $cozivoPrimaryColor: '#409A3C',
  };
  expect(Object.fromEntries(Object.keys(expected).map((name) => [name, styleValue(name)]))).toEqual(expected);
});
