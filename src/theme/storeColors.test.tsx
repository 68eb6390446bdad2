/*
 * Renders one component outside and inside a store's provider and compares the colours that reach
 * the DOM. Each render also pushes the hook's result into a shared array, so that distinct style
 * sheets can be counted by identity.
 */
import { render } from '@testing-library/react';
import { Text } from 'react-native';

import { buildStyles } from './createStyles';
import { StoreColors, createStoreStyles } from './storeColors';

const useStyles = createStoreStyles({
  price: { color: '$ecommercePrimaryColor' },
  offer: { color: '$supportColorOfferV2Colors' },
});
const seen: unknown[] = [];
function Price() {
  const styles = useStyles();
  seen.push(styles);
  return (
    <>
      <Text style={styles.price}>1,99</Text>
      <Text style={styles.offer}>-10%</Text>
    </>
  );
}

test("shared components use the current store's colours, with one style sheet per store", () => {
  // Comes before the render because styles are computed from these values when they are read, and
  // nothing here renders again after a build.
  buildStyles({
    $ecommercePrimaryColor: 'rgb(0, 128, 0)',
    $adegaPrimaryColor: 'rgb(64, 0, 64)',
    $supportColorOfferV2Colors: 'rgb(255, 0, 0)',
  });
  // One constant for the whole provider: sheets are cached by the identity of this object, so an
  // equal copy would get a sheet of its own.
  const wine = { $ecommercePrimaryColor: '$adegaPrimaryColor' } as const;
  const { getAllByText } = render(
    <>
      <Price />
      <StoreColors value={wine}>
        <Price />
        <Price />
      </StoreColors>
    </>,
  );
  const colors = (text: string) => getAllByText(text).map((one) => getComputedStyle(one).color);
  expect(colors('1,99')).toEqual(['rgba(0, 128, 0, 1.00)', 'rgba(64, 0, 64, 1.00)', 'rgba(64, 0, 64, 1.00)']);
  expect(new Set(colors('-10%'))).toEqual(new Set(['rgba(255, 0, 0, 1.00)']));
  // Three components but two sheets: one for the default replacements and one for `wine`, which
  // both inner components share.
  expect(new Set(seen).size).toBe(2);
});
