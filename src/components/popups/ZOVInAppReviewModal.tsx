/*
 * Asks for a thumbs up or down in a bottom sheet and passes the answer to the parent. The sheet's
 * close paths and the negative button share `onNoPress`, so the parent can't tell a dismissal from
 * a dislike. Neither answer hides the sheet here; the parent has to set `visible` to false.
 */
import { View } from 'react-native';

import { images } from '#images';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVImage } from '../media/ZOVImage';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVFloatingModal } from './ZOVFloatingModal';

export interface ZOVInAppReviewModalProps {
  /**
   * False renders nothing, as `ZOVFloatingModal` then returns null.
   */
  visible: boolean;
  /** Also called when the customer closes the sheet without an answer. */
  onNoPress: () => void;
  /**
   * Reached only through the positive button, so it always means an explicit answer.
   */
  onYesPress: () => void;
}

/**
 * Chosen once, when the module loads. The `Record` type makes each brand name both icons.
 */
const icons = brandSelect<Record<'no' | 'yes', IconName>>({
  ru: { no: 'deslike-outline2', yes: 'like-outline2' },
  ke: { no: 'deslike2', yes: 'like2' },
});

/** Asks whether the customer likes the app. */
export const ZOVInAppReviewModal = ({ visible, onNoPress, onYesPress }: ZOVInAppReviewModalProps) => (
  <ZOVFloatingModal
    isFloatingModalVisible={visible}
    hideFloatingModal={onNoPress}
    title="inapp-review-modal:title"
    innerScrollEnabled={false}
    padding={0}
  >
    <View style={styles.content}>
      <ZOVImage source={images.INAPP_REVIEW} resizeMode="contain" style={styles.picture} />
      <ZOVText v4 semiBold center textKey="inapp-review-modal:description" style={styles.title} />
      <ZOVText v4 center textKey="inapp-review-modal:sub-description" style={styles.text} />
      <View style={styles.buttons}>
        <ZOVTouchable onPress={onNoPress} activeOpacity={0.6} accessibilityLabel="research:answer-deslike:text">
          <ZOVIcon name={icons.no} size={56} style={styles.icon} />
        </ZOVTouchable>
        <ZOVTouchable onPress={onYesPress} activeOpacity={0.6} accessibilityLabel="research:answer-like:text">
          <ZOVIcon name={icons.yes} size={56} style={styles.icon} />
        </ZOVTouchable>
      </View>
    </View>
  </ZOVFloatingModal>
);

/**
 * The sheet gets a padding of 0, so `content` sets the spacing around the picture, texts and
 * buttons.
 */
const styles = createStyles({
  content: { alignItems: 'center', paddingTop: 24, paddingBottom: 32, paddingHorizontal: 32 },
  picture: { width: 104, height: 104, marginBottom: 16 },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { marginTop: 8, marginBottom: 24, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  buttons: { flexDirection: 'row', gap: 48 },
  icon: { color: '$lightGrayV2Colors' },
});
