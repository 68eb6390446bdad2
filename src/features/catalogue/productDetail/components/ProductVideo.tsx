/*
 * Plays a product video in a modal with a web view. It keeps no state: a press on the backdrop,
 * the modal's close request and the close button all call `requestClose`, and the parent then has
 * to set `isModalOpen` to false.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVWebView } from '@/components/media/ZOVWebView';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * The address of the video's page or of its player. One ending in `watch?v=abc` is loaded as
   * `embed/abc`; one without `watch?v=` is used unchanged.
   */
  readonly videoUrl: string;
  readonly isModalOpen: boolean;
  readonly requestClose: () => void;
}

export const ProductVideo = ({ videoUrl, isModalOpen, requestClose }: Props) => (
  <ZOVModal
    isVisible={isModalOpen}
    accessibilityLabel={getText('store-product-detail:play-video')}
    backColor="black"
    backOpacity={0.8}
    onBackdropPress={requestClose}
    onRequestClose={requestClose}
    style={styles.window}
  >
    <ZOVTouchable onPress={requestClose} accessibilityLabel="accessibility:close-button" style={styles.close}>
      <ZOVIcon name="close" size={20} style={styles.icon} />
    </ZOVTouchable>
    <View style={styles.player}>
      {/* A video's page can't be embedded, only its player can. */}
      <ZOVWebView
        source={{ uri: videoUrl.replaceAll('watch?v=', 'embed/') }}
        title={getText('store-product-detail:play-video')}
      />
    </View>
  </ZOVModal>
);

/**
 * The player has a fixed height of 250, and the window centres its content vertically.
 */
const styles = createStyles({
  window: { margin: 0, justifyContent: 'center' },
  close: { alignSelf: 'flex-end', width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$whiteIconColor' },
  player: { height: 250 },
});
