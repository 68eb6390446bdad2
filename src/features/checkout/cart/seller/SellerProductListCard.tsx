/*
 * Lists the products of one basket in sections, with the number of items above them. The shelves
 * are regrouped by availability, and the first render takes only the leading lines of the result.
 * An editable card starts open and has no toggle. A read-only card starts closed, and its toggle
 * shows or hides both the count and the sections.
 */
import { Fragment, useDeferredValue, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import type { Basket, ShelfGroup } from '@/core/models/Basket';
import { createStyles } from '@/theme/createStyles';

import { withSellerContext } from '../contexts';
import { useStoreColor } from '../useStoreColor';
import { sellerStyles as common } from './sellerStyles';
import { ZOVCartCardProduct } from './ZOVCartCardProduct';

/** Returns the shelves with the available products, after a section with all unavailable ones. */
export function buildProductSections(shelves: readonly ShelfGroup[] | null | undefined): readonly ShelfGroup[] {
  // Missing shelves count as none. A shelf with an available A and an unavailable B gives two
  // sections, B under the unavailable heading and A under the shelf's name. A shelf whose products
  // are all unavailable disappears, as empty sections are filtered out last.
  const unavailable = (shelves ?? []).flatMap(({ products }) => products.filter(({ available }) => !available));
  return [
    { name: 'cart:products:unavailables', products: unavailable },
    ...(shelves ?? []).map(({ name, products }) => ({ name, products: products.filter(({ available }) => available) })),
  ].filter(({ products }) => products.length > 0);
}

const FIRST_LINES = 8;

/** Returns the lines that are visible at first. */
function takeFirstLines(sections: readonly ShelfGroup[]) {
  // The budget is shared by all sections and shrinks as they are visited in order. Sections of 5,
  // 6 and 4 products give 5, 3 and none; the third is dropped entirely, so that no heading stands
  // without products.
  let left = FIRST_LINES;
  return sections.flatMap(({ name, products }) => {
    const first = products.slice(0, left);
    left -= first.length;
    return first.length > 0 ? [{ name, products: first }] : [];
  });
}

/**
 * The count adds up quantities, not lines: two lines with quantities 2 and 3 make 5 items. It
 * includes unavailable products if the product list has them.
 */
const select = (basket: Basket | undefined) => ({
  shelves: basket?.productShelfList,
  sellerId: basket?.sellerId,
  count: (basket?.productList ?? []).reduce((sum, { quantity }) => sum + quantity, 0),
});

interface Own {
  readonly isReadOnly?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

export const SellerProductListCard = withSellerContext<ReturnType<typeof select>, Own>(function ProductList({
  shelves,
  sellerId,
  count,
  isReadOnly = false,
  wrapperStyle,
}) {
  const color = useStoreColor();
  // The flag only sets the initial state; a later change of it neither opens nor closes the list.
  const [isExpanded, setIsExpanded] = useState(!isReadOnly);
  // Regroups only when the shelves are a new array, not each time the list is toggled.
  const sections = useMemo(() => buildProductSections(shelves), [shelves]);
  // A week's shopping has about a hundred lines: renders the first ones, and the others after the cart has opened.
  const isFullyRendered = useDeferredValue(true, false);
  // The deferred value is false in the first render and turns true in a background render that
  // follows by itself, so no effect or timer is needed.
  const shown = isFullyRendered ? sections : takeFirstLines(sections);
  const counted = (
    <ZOVText
      v4
      center={!isReadOnly}
      textKey={count === 1 ? 'cart:products:items:singular' : 'cart:products:items:plural'}
      textParams={{ itemsQuantity: count }}
      style={common.small}
    />
  );
  // The same key labels the button for screen readers and fills its visible text, which is
  // therefore hidden from them.
  const toggle = isExpanded ? 'cart:products:hide-products' : 'cart:products:show-products';
  return (
    <View style={wrapperStyle}>
      {isReadOnly ? (
        <View style={common.row}>
          {isExpanded ? counted : <View />}
          <ZOVTouchable
            onPress={() => setIsExpanded(!isExpanded)}
            accessibilityLabel={toggle}
            accessibilityState={{ expanded: isExpanded }}
            style={common.touch}
          >
            <ZOVText v4 semiBold accessible={false} textKey={toggle} style={[common.link, { color }]} />
          </ZOVTouchable>
        </View>
      ) : (
        counted
      )}
      {isExpanded &&
        shown.map(({ name, products }) => (
          <View key={name} style={styles.section}>
            <ZOVText v4 semiBold textKey={name} style={styles.name} />
            {products.map((product, at) => (
              <Fragment key={product.id}>
                {at > 0 && <View style={styles.line} />}
                <ZOVCartCardProduct product={product} sellerId={sellerId} canInteractWithProduct={!isReadOnly} />
              </Fragment>
            ))}
          </View>
        ))}
    </View>
  );
}, select);

const styles = createStyles({
  section: { marginTop: 16 },
  name: { fontSize: 15, lineHeight: 20, color: '$graphiteV2Colors' },
  line: { height: 1, backgroundColor: '$silverV2Colors' },
});
