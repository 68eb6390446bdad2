import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';

interface Props {
  /** The name that the page was opened with. */
  readonly opened: string | null | undefined;
}

/** The name in the top bar: always that of the product on the page. */
export function ProductTitle({ opened }: Props) {
  const name = useAppSelector(({ productDetail }) =>
    productDetail.isLoadingStoreProduct ? undefined : productDetail.storeProduct.name,
  );
  return <ZOVText v4 numberOfLines={1} textKey={name ?? opened ?? ''} style={styles.title} />;
}

const styles = sheet({ title: { paddingRight: 16, fontSize: 17, color: '$topBar.textColor' } });
