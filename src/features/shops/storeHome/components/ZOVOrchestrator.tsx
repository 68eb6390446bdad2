import { memo, type ReactNode, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import type { CmsBlock, CmsPage } from '../cms/CmsPage';
import { selectIsLoadingPage } from '../cms/selectors';
import { ZOVBannerSettingsEnum, ZOVGenericBanner } from './banners/ZOVGenericBanner';

interface Props {
  readonly screenData?: CmsPage;
  /** Blocks that the screen renders itself, by kind. */
  readonly externalBlocks?: Readonly<Record<string, ReactNode>>;
}

/** Number of sections that fill a phone's screen. */
const FIRST_SECTIONS = 4;
const noPage: CmsPage = {};
const noBlocks: Props['externalBlocks'] = {};

const isBannerKind = (kind: string): kind is keyof typeof ZOVBannerSettingsEnum =>
  Object.hasOwn(ZOVBannerSettingsEnum, kind);

function BannerBlock({ block, department }: { readonly block: CmsBlock; readonly department: string | undefined }) {
  const { component, name: showcaseName, attributes } = block;
  // Memoised, since the banner components compare them by identity.
  const banners = useMemo(() => {
    const data = Array.isArray(attributes?.data) ? attributes.data : [];
    return data.filter((banner) => banner?.image?.buyOnline?.url);
  }, [attributes]);
  const bannersGroupData = useMemo(
    () => ({ showcaseName, showcaseType: component, department }),
    [showcaseName, component, department],
  );
  if (!isBannerKind(component)) return null;
  return (
    <ZOVGenericBanner
      {...ZOVBannerSettingsEnum[component]}
      component={component}
      banners={banners}
      bannersGroupData={bannersGroupData}
    />
  );
}

/** Renders the layout of a shop's home block by block. Skips blocks of an unknown kind. */
export const ZOVOrchestrator = memo(function ZOVOrchestrator({
  screenData = noPage,
  externalBlocks = noBlocks,
}: Props) {
  // Renders the sections further down after the first frame, so that the page shows sooner. With `useDeferredValue`
  // they would wait for placeholders and touches, and customers who scroll at once would find the page's end.
  const [count, setCount] = useState(FIRST_SECTIONS);
  useEffect(() => {
    const timer = setTimeout(() => setCount(Infinity));
    return () => clearTimeout(timer);
  }, []);
  if (useAppSelector(selectIsLoadingPage)) return <PageSkeleton />;
  const { structure, department } = screenData;
  return structure?.content?.slice(0, count).map((section, at) => {
    if (section?.blocktype !== 'section' || !section.content?.length) return null;
    return (
      // A page's sections change only with the page.
      // oxlint-disable-next-line react/no-array-index-key
      <View key={at}>
        {section.content.map((block, index) => {
          const kind = block?.component;
          if (!kind) return null;
          const key = block.groupId ?? index;
          if (Object.hasOwn(externalBlocks, kind)) return <View key={key}>{externalBlocks[kind]}</View>;
          return <BannerBlock key={key} block={block} department={department} />;
        })}
      </View>
    );
  });
});

/** Placeholder for a page with banner, shortcuts and categories. */
export const PageSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    <Bone height="auto" style={styles.slide} />
    <View style={styles.shortcuts}>
      {[0, 1, 2].map((at) => (
        <Bone key={at} width={58} height={58} style={styles.bone} />
      ))}
    </View>
    <View style={styles.categories}>
      {[0, 1, 2, 3, 4, 5, 6, 7].map((at) => (
        <Bone key={at} width="48%" height={56} style={styles.bone} />
      ))}
    </View>
    <Bone height="auto" style={styles.slide} />
  </Skeleton>
);

const styles = createStyles({
  skeleton: { gap: 16, padding: PAGE_MARGIN },
  bone: { borderRadius: '$defaultBorderRadiusV2Borders' },
  slide: { aspectRatio: 2, borderRadius: '$defaultBorderRadiusV2Borders' },
  shortcuts: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: 12 },
  categories: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
});
