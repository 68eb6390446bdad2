/*
 * Shows a product's name, its code and, if there is one, a description that can be expanded. The
 * `expanded` flag drives both the line limit of the text and the label of the toggle below it. The
 * flag is local, so it lasts until the component unmounts.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { HtmlText } from '@/components/media/HtmlText';
import { ZOVText } from '@/components/text/ZOVText';
import type { ProductFields } from '@/core/models/CategoryProduct';
import { createStoreStyles } from '@/theme/storeColors';
import { textCapitalize } from '@/utils/texts';

/**
 * The text is hidden from screen readers because the touchable around it already has the same
 * label, and would otherwise be announced twice.
 */
const SeeMore = ({ expanded }: { readonly expanded: boolean }) => {
  const styles = useStyles();
  return (
    <ZOVText
      v4
      semiBold
      accessible={false}
      textKey={expanded ? 'description-reduce' : 'description-expand'}
      style={styles.more}
    />
  );
};

interface Props {
  readonly product: Partial<Pick<ProductFields, 'name' | 'sku' | 'description'>>;
}

export function ProductBasicInfo({ product: { name, sku, description } }: Props) {
  const styles = useStyles();
  // Collapsed text is cut at two lines. Expanded text gets `undefined` as its limit, which means
  // no limit.
  const [expanded, setExpanded] = useState(false);
  return (
    <View>
      <ZOVText
        v4
        semiBold
        isPageTitle
        accessibilityRole="header"
        textKey={textCapitalize(name)}
        testID="buy-product-detail"
        style={styles.name}
      />
      <ZOVText v4 textKey="store-product-detail:product-sku" textParams={{ sku }} style={styles.code} />
      {!!description && (
        <>
          <HtmlText
            v4
            html={description}
            numberOfLines={expanded ? undefined : 2}
            style={styles.description}
            testID="description-product"
          />
          <ZOVTouchable
            onPress={() => setExpanded(!expanded)}
            accessibilityLabel={expanded ? 'description-reduce' : 'description-expand'}
            accessibilityState={{ expanded }}
            style={styles.toggle}
          >
            <SeeMore expanded={expanded} />
          </ZOVTouchable>
        </>
      )}
    </View>
  );
}

/**
 * The toggle is at least 44 high although its text line is 20, which leaves more room to press.
 * Name sizes are repeated in `ProductPreview`, so change both together.
 */
const useStyles = createStoreStyles({
  name: { marginTop: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  code: { marginTop: 5, marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  description: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  toggle: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  more: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
});
