/*
 * Builds the dialog that stands between the banner's close button and the hiding. It holds no
 * state: the caller sets `isVisible` and must reset it in both callbacks, since neither button
 * closes the dialog by itself. The text scrolls in `content`, while `Actions` stands below it,
 * outside the scroll view.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { CardHeader, cardTitle } from './CardHeader';

interface Props {
  readonly isVisible: boolean;
  /**
   * Runs for the close button and for the modal's own close request, so that leaving the dialog
   * without a choice hides nothing.
   */
  readonly onClose: () => void;
  readonly onContinue: () => void;
  /**
   * If true, the box about the days and the second paragraph are left out, and the first paragraph
   * stands alone.
   */
  readonly isFirstPurchase?: boolean;
}

/**
 * Start of four text keys; with `:benefits` it gives
 * `nur-pre-approved:modal-timer:first-paragraph:benefits`.
 */
const paragraph = 'nur-pre-approved:modal-timer:first-paragraph';

/** Asks whether to hide the offer for a while. */
export const ModalTimer = ({ isVisible, onClose, onContinue, isFirstPurchase = false }: Props) => (
  <ZOVModal
    isVisible={isVisible}
    backOpacity={0.5}
    animationIn="fadeIn"
    onRequestClose={onClose}
    accessibilityLabel={cardTitle()}
  >
    <View style={styles.box}>
      <ZOVScrollView alwaysBounceVertical={false} style={styles.content}>
        <CardHeader />
        <ZOVTextBlock
          v4
          commonTextStyle={styles.text}
          texts={[
            { textKey: `${paragraph}:first-part`, textParams: { cardName: getText('nur-card:name') } },
            { textKey: `${paragraph}:benefits`, semiBold: true, style: styles.strong },
            { textKey: `${paragraph}:second-part` },
            { textKey: `${paragraph}:shopping-place`, semiBold: true, style: styles.strong },
          ]}
        />
        {!isFirstPurchase && (
          <>
            <View style={styles.note}>
              <ZOVTextBlock
                v4
                commonTextStyle={[styles.text, styles.strong]}
                texts={[
                  { textKey: 'nur-pre-approved:modal-timer:box:text' },
                  { textKey: 'nur-pre-approved:modal-timer:box:text:days', semiBold: true },
                ]}
              />
            </View>
            <ZOVText v4 textKey="nur-pre-approved:modal-timer:second-paragraph:text" style={styles.text} />
          </>
        )}
      </ZOVScrollView>
      <Actions {...{ onClose, onContinue }} />
    </View>
  </ZOVModal>
);

/** With large text the buttons stand below each other. */
function Actions({ onClose, onContinue }: Pick<Props, 'onClose' | 'onContinue'>) {
  // `half` lets both buttons share one row equally. `whole` makes each as wide as the row, and the
  // second moves down only because `actions` allows wrapping.
  const style = useHasLargeText() ? styles.whole : styles.half;
  return (
    <View style={styles.actions}>
      <ZOVButton neutral large text="nur-pre-approved:modal-timer:close" onPress={onClose} containerStyle={style} />
      <ZOVButton
        large
        text="nur-pre-approved:contact:continue"
        onPress={onContinue}
        containerStyle={style}
        testID="nur:banner:hide"
      />
    </View>
  );
}

/**
 * `flexShrink` lets the box stay within the height it is given, so that a long text scrolls
 * instead of pushing the buttons out. `flexGrow: 0` keeps the scroll view from taking more height
 * than a short text needs.
 */
const styles = createStyles({
  box: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    padding: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  content: { flexGrow: 0 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strong: { color: '$graphiteV2Colors' },
  note: {
    marginVertical: 16,
    padding: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$silverV2Colors',
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 24 },
  half: { flex: 1, margin: 0 },
  whole: { width: '100%', margin: 0 },
});
