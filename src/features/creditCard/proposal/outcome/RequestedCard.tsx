/*
 * Shows a framed row with a neutral card picture and the name of the requested card, built from
 * its variant and network.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly variant: string;
  /** Card network. */
  readonly brand: string;
}

/**
 * The picture is the same for every variant, so only the text tells cards apart. The variant is
 * passed to the translation under the parameter "name".
 */
export const RequestedCard = ({ variant, brand }: Props) => (
  <View style={styles.frame}>
    <ZOVImage source={images.NUR_CARD_NO_VARIANT} resizeMode="contain" style={styles.picture} />
    <ZOVText v4 semiBold textKey="nur-card:name:variant" textParams={{ name: variant, brand }} style={styles.name} />
  </View>
);

/**
 * The horizontal padding overrides the general one, giving 12 above and below but 16 at the sides.
 * The name takes the remaining width, so a long one wraps instead of pushing out the picture.
 */
const styles = createStyles({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginVertical: 16,
    padding: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusV2Borders',
  },
  picture: { width: 83, height: 60 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
});
