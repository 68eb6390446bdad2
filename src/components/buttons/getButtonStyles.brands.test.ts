/*
 * Checks how look flags become styles, with expectations that hold for whichever brand the tests
 * run under. IS_KE picks the expected values where the brands differ.
 */
import { IS_KE } from '@/environments/brand';
import { configureTheme } from '@/theme/configureTheme';
import { styleText } from '@/theme/createStyles';

import { getButtonStyles } from './getButtonStyles';

beforeAll(configureTheme);

test('the first type and size that are set count', () => {
  const none = getButtonStyles({});
  expect(none.container).toMatchObject({ minHeight: 40, backgroundColor: styleText('$primaryColorV2Colors') });
  // The order of flags in the call doesn't matter: primary comes before secondary in the list of
  // types, and medium before xSmall in that of sizes.
  expect(getButtonStyles({ secondary: true, primary: true, medium: true, xSmall: true })).toEqual(none);
  // Large comes before small, hence 48 and not 32.
  expect(getButtonStyles({ small: true, large: true }).container.minHeight).toBe(48);
});

test('a button grows with a caption of several lines, and leaves room round it', () => {
  const { container } = getButtonStyles({ large: true });
  expect(container).toMatchObject({ minHeight: 48, paddingVertical: 8 });
  expect(container).not.toHaveProperty('height');
});

test('disabled, an outlined button keeps its outline in one brand and is a plain grey box in the other', () => {
  const outlined = getButtonStyles({ secondary: true, color: 'red', disabled: true });
  const filled = getButtonStyles({ primary: true, disabled: true });
  expect(filled.container).toMatchObject({
    backgroundColor: styleText(IS_KE ? '$silverV2Colors' : '$quartzColorV2Colors'),
  });
  // The red is ignored in both brands, as disabled looks take no colour from the caller.
  if (IS_KE) expect(outlined).toEqual(filled);
  else expect(outlined.container).toMatchObject({ borderWidth: 1, borderColor: filled.container.backgroundColor });
});
