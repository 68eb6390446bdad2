/*
 * Dialog that asks the customer to pick another address, with a button that leads to the address
 * list. It keeps no state of its own: the parent shows it through a flag and gets a single
 * callback for closing. Confirming, cancelling, the cross and a close request from the system all
 * end in that callback.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { createStyles, styleText } from '@/theme/createStyles';

/**
 * The parent has to set isVisible to false in handleRequestClose, since nothing in here hides the
 * dialog.
 */
interface Props {
  readonly isVisible: boolean;
  readonly handleRequestClose: () => void;
}

/** Shown when nothing is delivered to the customer's address; offers to select another. */
export function ChangeAddressWarningModal({ isVisible, handleRequestClose }: Props) {
  const { primaryColor } = useDepartmentPalette();
  const { pushToMyAddressesDepartment } = useDepartmentActions();
  // Closing belongs to the confirmation: opening the address list doesn't change isVisible, so
  // without the second call the dialog would still be open when the list appears.
  const openAddresses = () => {
    pushToMyAddressesDepartment();
    handleRequestClose();
  };
  // The cross lies outside the scroll view, so it stays in its corner while the text scrolls, and
  // after it, so it is drawn on top and gets the presses there.
  return (
    <ZOVModal
      isVisible={isVisible}
      animationIn="fadeIn"
      backOpacity={0.7}
      onRequestClose={handleRequestClose}
      accessibilityLabel={getText('delivery:update-address')}
    >
      <View style={styles.box}>
        <ZOVScrollView contentContainerStyle={styles.content}>
          <View style={styles.head}>
            <ZOVIcon name="mapOff" size={20} color={styleText(primaryColor)} />
            <ZOVText v4 medium accessibilityRole="header" textKey="delivery:update-address" style={styles.title} />
          </View>
          <ZOVText v4 textKey="delivery:update-address:question" style={styles.text} />
          <ZOVButton
            large
            text="delivery:update-address:confirm"
            onPress={openAddresses}
            containerStyle={styles.button}
          />
          <ZOVButton large secondary text="common:cancel" onPress={handleRequestClose} containerStyle={styles.button} />
        </ZOVScrollView>
        <ZOVTouchable onPress={handleRequestClose} accessibilityLabel="accessibility:close-button" style={styles.close}>
          <ZOVIcon name="close" size={18} style={styles.cross} />
        </ZOVTouchable>
      </View>
    </ZOVModal>
  );
}

/**
 * The box grows with its content up to the full height, and beyond that the scroll view takes
 * over, for example with large text. The title keeps 24 + 24 = 48 clear on the right (padding of
 * content and head), which is the width of the close button, so a long title doesn't run under the
 * cross.
 */
const styles = createStyles({
  box: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '100%',
    alignSelf: 'center',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  content: { padding: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 24 },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { marginTop: 12, marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  button: { marginHorizontal: 0 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { color: '$leadV2Colors' },
});
