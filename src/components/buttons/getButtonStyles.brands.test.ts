import { IS_KE } from '@/core/brand';
import { configureTheme } from '@/theme/configureTheme';
import { styleText } from '@/theme/sheet';

import { getButtonStyles } from './getButtonStyles';

beforeAll(configureTheme);

test('the first type and size that are set count', () => {
  const none = getButtonStyles({});
  expect(none.container).toMatchObject({ height: 40, backgroundColor: styleText('$primaryColorV2Colors') });
  expect(getButtonStyles({ secondary: true, primary: true, medium: true, xSmall: true })).toEqual(none);
  expect(getButtonStyles({ small: true, large: true }).container.height).toBe(48);
});

test('a caption is as large as the system wants it, as far as the button is high enough', () => {
  expect(getButtonStyles({}).caption).toEqual({ numberOfLines: 2, maxFontSizeMultiplier: 1.25 });
  expect(getButtonStyles({ small: true }).caption).toEqual({ numberOfLines: 1, maxFontSizeMultiplier: 2 });
});

test('disabled, an outlined button keeps its outline in one brand and is a plain grey box in the other', () => {
  const outlined = getButtonStyles({ secondary: true, color: 'red', disabled: true });
  const filled = getButtonStyles({ primary: true, disabled: true });
  expect(filled.container).toMatchObject({
    backgroundColor: styleText(IS_KE ? '$silverV2Colors' : '$quartzColorV2Colors'),
  });
  if (IS_KE) expect(outlined).toEqual(filled);
  else expect(outlined.container).toMatchObject({ borderWidth: 1, borderColor: filled.container.backgroundColor });
});
