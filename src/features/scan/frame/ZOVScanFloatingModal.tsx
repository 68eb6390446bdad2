/*
 * Adapts ZOVFloatingModal with rounded top corners and an optional header text. The caller's props
 * are spread first, so the box style has to merge customModalBoxStyle back in, after its own
 * corners.
 */
import { ZOVFloatingModal, type ZOVFloatingModalProps } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props extends Omit<ZOVFloatingModalProps, 'headerRight' | 'hideFloatingModal'> {
  readonly hideFloatingModal?: () => void;
  readonly rightModalHeaderText?: TextKey;
}

/**
 * Default for a caller without a closing callback; being defined once, it keeps the same identity
 * between renders.
 */
const noop = () => {};

/** A sheet with room for a text at the right of its title. */
export const ZOVScanFloatingModal = ({ rightModalHeaderText, hideFloatingModal = noop, ...sheetProps }: Props) => (
  <ZOVFloatingModal
    {...sheetProps}
    hideFloatingModal={hideFloatingModal}
    customModalBoxStyle={[styles.box, sheetProps.customModalBoxStyle]}
    headerRight={
      rightModalHeaderText ? <ZOVText bold textKey={rightModalHeaderText} style={styles.right} /> : undefined
    }
  />
);

const styles = createStyles({
  box: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  right: { paddingRight: 16, fontSize: 14 },
});
