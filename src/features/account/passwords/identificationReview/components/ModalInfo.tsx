import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { createStyles } from '@/theme/createStyles';

const documents = [
  ['reset-password-photo-review:modal-info-rg', 'reset-password-photo-review:modal-info-rg-description'],
  ['reset-password-photo-review:modal-info-cnh', 'reset-password-photo-review:modal-info-cnh-description'],
  ['reset-password-photo-review:modal-info-rne', 'reset-password-photo-review:modal-info-rne-description'],
] as const;

interface Props {
  readonly isVisible?: boolean;
  readonly onPressCloseButton: () => void;
}

/** Lists the accepted documents. */
export const ModalInfo = ({ isVisible = false, onPressCloseButton }: Props) => (
  <ZOVFloatingModal
    isFloatingModalVisible={isVisible}
    hideFloatingModal={() => {}}
    disabledBackdrop
    onClickIcon={onPressCloseButton}
    title="reset-password-photo-review:modal-info-modal-title"
  >
    <ZOVText v4 medium textKey="reset-password-photo-review:modal-info-title" style={styles.title} />
    <ZOVText v4 textKey="reset-password-photo-review:modal-info-first-label" style={[styles.text, styles.paragraph]} />
    <ZOVText v4 medium textKey="reset-password-photo-review:modal-info-subtitle" style={styles.title} />
    {documents.map(([name, description]) => (
      <ZOVTextBlock
        key={name}
        v4
        texts={[{ textKey: name, medium: true }, { textKey: description }]}
        commonTextStyle={styles.text}
        textContainerStyle={styles.entry}
      />
    ))}
  </ZOVFloatingModal>
);

const styles = createStyles({
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 21, color: '$leadV2Colors' },
  paragraph: { marginTop: 8, marginBottom: 20 },
  entry: { marginTop: 12 },
});
