import { memo, type ReactNode, useMemo } from 'react';
import { View } from 'react-native';

import { ZOVContentLoader } from '@/components/screen/ZOVContentLoader';
import { useAppSelector } from '@/core/state';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

import type { CmsBlock, CmsPage } from '../cms/CmsPage';
import { selectIsLoadingPage } from '../cms/selectors';
import { ZOVBannerSettingsEnum, ZOVGenericBanner } from './banners/ZOVGenericBanner';

interface Props {
  readonly screenData?: CmsPage;
  /** What the screen draws itself, by the kind of block. */
  readonly externalBlocks?: Readonly<Record<string, ReactNode>>;
}

const noPage: CmsPage = {};
const noBlocks: Props['externalBlocks'] = {};

const isBannerKind = (kind: string): kind is keyof typeof ZOVBannerSettingsEnum =>
  Object.hasOwn(ZOVBannerSettingsEnum, kind);

function BannerBlock({ block, department }: { readonly block: CmsBlock; readonly department: string | undefined }) {
  const { component, name: showcaseName, attributes } = block;
  // The drawing components compare them by identity.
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

/** Draws a store's content page, block by block. Blocks of an unknown kind are left out. */
export const ZOVOrchestrator = memo(function ZOVOrchestrator({
  screenData = noPage,
  externalBlocks = noBlocks,
}: Props) {
  if (useAppSelector(selectIsLoadingPage)) return <Skeleton />;
  const { structure, department } = screenData;
  return structure?.content?.map((section, at) => {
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

const Skeleton = () => (
  <View style={styles.skeleton}>
    <ZOVContentLoader style={[styles.bone, styles.slide]} />
    <ZOVContentLoader style={[styles.bone, styles.strip]} />
    <View style={styles.moments}>
      <ZOVContentLoader style={[styles.bone, styles.moment]} />
      <ZOVContentLoader style={[styles.bone, styles.moment]} />
      <ZOVContentLoader style={[styles.bone, styles.moment]} />
    </View>
    <ZOVContentLoader style={[styles.bone, styles.slide]} />
    <ZOVContentLoader style={[styles.bone, styles.slide]} />
  </View>
);

const styles = sheet({
  skeleton: { gap: 16, padding: PAGE_MARGIN },
  // The pulse fades to the colour of the page: the edge stays, so that the page never looks empty.
  bone: { borderWidth: 1, borderColor: '$aluminumV2Colors', borderRadius: '$defaultBorderRadiusSmall' },
  slide: { aspectRatio: 2 },
  strip: { height: 100 },
  moments: { flexDirection: 'row', gap: 8 },
  moment: { flex: 1, height: 150 },
});
