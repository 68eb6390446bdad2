import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Product name that the page was opened with. */
  readonly opened: string | null | undefined;
}

/** Product name in the top bar. Follows the product that the page shows. */
export function ProductTitle({ opened }: Props) {
  const name = useAppSelector(({ productDetail }) =>
    productDetail.isLoadingStoreProduct ? undefined : productDetail.storeProduct.name,
  );
  return (
    <ZOVText
      v4
      numberOfLines={useHasLargeText() ? 2 : 1}
      maxFontSizeMultiplier={maxFontScale.line}
      textKey={name ?? opened ?? ''}
      style={styles.title}
    />
  );
}

const styles = createStyles({ title: { paddingRight: 16, fontSize: 17, color: '$topBar.textColor' } });
