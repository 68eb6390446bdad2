/*
 * Lays out a prize's page: the header with the picture and a padded column of content scroll
 * together, and the footer stands outside the scroll view. The bottom screen edge is padding of
 * the whole page, so it keeps the footer clear as well.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';

import { ZOVPrizeDetailHeader } from '../../wallet/prizes/ZOVPrizeDetailHeader';

interface Props {
  image: string | undefined;
  children: ReactNode;
  /** Button that stays below the scrolling content. */
  footer?: ReactNode;
}

/** Layout of a prize's page. */
export const PrizePage = ({ image = '', children, footer }: Props) => (
  <View style={[styles.page, { paddingBottom: screenEdges.bottom }]}>
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <ZOVPrizeDetailHeader imageSource={image} containerStyle={styles.picture} />
      <View style={styles.column}>{children}</View>
    </ScrollView>
    {footer}
  </View>
);

/**
 * The scroll style takes the height that the footer leaves over, which holds the footer at the
 * bottom even when the content is short.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$pearlV2Colors' },
  scroll: { flex: 1 },
  content: { paddingBottom: 24 },
  picture: { marginBottom: 20 },
  column: { paddingHorizontal: 20 },
});
