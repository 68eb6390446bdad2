/*
 * Draws a banner with a card over its lower part. The picture is positioned absolutely and takes
 * no room in the layout, so the card alone sets the header's height.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage, type ZOVImageProps } from '@/components/media/ZOVImage';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly source?: ZOVImageProps['source'];
  readonly children: ReactNode;
  readonly style?: { readonly image?: StyleProp<ImageStyle>; readonly card?: StyleProp<ViewStyle> };
}

/** A picture across the screen, overlapped by a card. */
export const ZOVScanHeader = ({ source = images.HEADER_CART_SCAN_GO, children, style = {} }: Props) => (
  <View>
    <ZOVImage source={source} resizeMode="cover" style={[styles.image, style.image]} />
    <ZOVCard style={[styles.card, style.card]}>{children}</ZOVCard>
  </View>
);

/**
 * The picture is 80 high and the card starts at 50, so they overlap by 30. A caller that changes
 * one through style must keep the other in step.
 */
const styles = createStyles({
  image: { position: 'absolute', top: 0, width: '100%', height: 80 },
  card: { marginTop: 50, marginHorizontal: 16 },
});
