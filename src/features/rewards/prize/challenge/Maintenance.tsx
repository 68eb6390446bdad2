/*
 * Draws a centred card with a picture, a title and an explanation; it takes no props, so both
 * mission layouts show the same content.
 */
import { useWindowDimensions } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

function NoConnectionIcon() {
  // The picture is 94 wide on windows up to and including 370, and 104 above that. The hook
  // renders the icon again when the width changes.
  const size = useWindowDimensions().width <= 370 ? 94 : 104;
  return <ZOVImage source={images.NO_CONNECTION} style={{ width: size, height: size }} />;
}

/** Replaces the missions when fetching them has failed. */
export const Maintenance = () => (
  <ZOVCard base style={styles.card}>
    <NoConnectionIcon />
    <ZOVText v4 semiBold center textKey="my-orby:error-title" style={styles.title} />
    <ZOVText v4 center textKey="my-prizes:error-text" style={styles.text} />
  </ZOVCard>
);

const styles = createStyles({
  card: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: 16 },
  title: { marginTop: 12, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
