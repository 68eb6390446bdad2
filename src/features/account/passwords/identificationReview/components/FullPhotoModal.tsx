import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly isVisible: boolean;
  readonly title: string;
  readonly imageBase64: string;
  readonly onClose: () => void;
}

/** Enlarged photo. */
export function FullPhotoModal({ isVisible, title, imageBase64, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <ZOVModal isVisible={isVisible} accessibilityLabel={getText(title)}>
      <View style={[styles.box, { width: width - 20, height: 0.75 * height }]}>
        <ZOVImage isBase64 source={{ uri: imageBase64 }} accessibilityLabel={title} style={styles.photo} />
        <ZOVTouchable onPress={onClose} accessibilityLabel="accessibility:close-button" style={styles.close}>
          <View style={styles.circle}>
            <ZOVIcon name="close" size={12} style={styles.icon} />
          </View>
        </ZOVTouchable>
      </View>
    </ZOVModal>
  );
}

const styles = createStyles({
  box: { borderRadius: 10, overflow: 'hidden', alignSelf: 'center', backgroundColor: '$black' },
  photo: { width: '100%', height: '100%' },
  close: { position: 'absolute', top: 0, left: 0, padding: 10 },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryBackgroundColor',
  },
  icon: { color: '$graphiteV2Colors' },
});
