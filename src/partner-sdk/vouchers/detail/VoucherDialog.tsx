/*
 * Renders a modal sheet whose texts come from one data object, while a separate flag says whether
 * it is open. Closing takes only `visible` turning false, so title, message and button stay on
 * screen as long as the caller keeps `data`. Without `data` the sheet has neither title nor body.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../../design-system/Button';
import { Html } from '../../design-system/Html';
import { ModalView } from '../../design-system/ModalView';

export interface VoucherDialogData {
  readonly title: string;
  /** HTML. */
  readonly message: string;
  readonly buttonText: string;
  /** Adds an arrow to the button. */
  readonly hasIconRight?: boolean;
}

interface VoucherDialogProps {
  /** Kept while the sheet closes. */
  readonly data: VoucherDialogData | undefined;
  readonly visible: boolean;
  readonly closeModal: () => void;
  /**
   * Runs on the button press; the sheet does not close itself, so the handler has to do that.
   */
  readonly handleContinue: () => void;
}

/** Sheet with a message about an exchange and one button. */
export const VoucherDialog = ({ data, visible, closeModal, handleContinue }: VoucherDialogProps) => (
  <ModalView visible={visible} titleHeader={data?.title} closeHeader onClose={closeModal}>
    {data && (
      <View style={styles.body}>
        <Html html={data.message} />
        <Button
          text={data.buttonText}
          buttonBackgroundColor="primaryLight"
          iconRight={data.hasIconRight}
          iconSource="chevron-right"
          onPress={handleContinue}
        />
      </View>
    )}
  </ModalView>
);

const styles = StyleSheet.create({ body: { gap: 24, paddingVertical: 8 } });
