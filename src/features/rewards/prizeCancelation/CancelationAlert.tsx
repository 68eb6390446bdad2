/*
 * Shows an alert that lists cancellation reasons as radio buttons and can be confirmed only once
 * one is chosen. It keeps no state: the parent owns the list and the choice, and a tap on a row
 * only calls onChoose. The parent then passes the new choice down, which reaches the rows through
 * the context and the confirm button through the alert's props.
 */
import { createContext, use } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceMark } from '@/components/forms/ChoiceMark';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { brandSelect } from '@/environments/brand';
import { createStyles, styleText } from '@/theme/createStyles';

import type { CancelationReason } from './actions';

/**
 * Shared by the props and the context, so that what is left of the props after destructuring can
 * be provided as it is.
 */
interface Choice {
  reasons: readonly CancelationReason[];
  /**
   * Null until the customer picks a reason, which keeps the confirm button disabled and gray.
   */
  chosen: CancelationReason | null;
  onChoose: (reason: CancelationReason) => void;
}

interface Props extends Choice {
  isVisible: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

// A context, since the alert takes a component, which must stay the same while the customer chooses.
const Choices = createContext<Choice>({ reasons: [], chosen: null, onChoose() {} });

/**
 * Used twice: as the alert's text and as the spoken label of the radio group.
 */
const QUESTION = 'prize-detail:prize-cancelation:text';

/** Asks for the reason of a cancellation. */
export const CancelationAlert = ({ isVisible, onConfirm, onClose, ...choice }: Props) => (
  <Choices value={choice}>
    <ZOVAlert
      v4
      isVisible={isVisible}
      title="prize-detail:prize-cancelation:title"
      text={QUESTION}
      CustomComponent={Reasons}
      onConfirmText="common:yes"
      onConfirm={onConfirm}
      isConfirmDisabled={!choice.chosen}
      onCancelText="common:no"
      onCancel={onClose}
      color={choice.chosen ? undefined : '$mediumGrayV2Colors'}
    />
  </Choices>
);

const markColor = brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColorV2Colors' } as const);

/**
 * Declared at module level because a new function on each render would be a new component type to
 * React, which would mount the list again and lose its scroll position.
 */
function Reasons() {
  const { reasons, chosen, onChoose } = use(Choices);
  return (
    <View style={styles.body}>
      <ScrollView role="radiogroup" aria-label={getText(QUESTION)} style={styles.reasons}>
        {reasons.map((reason) => {
          // Compared by id, so the mark survives a reload that brings new objects. While nothing
          // is chosen the right side is undefined and no row is marked.
          const isChosen = reason.id === chosen?.id;
          return (
            <ZOVTouchable
              key={reason.id}
              avoidOpacityOnScroll
              onPress={() => onChoose(reason)}
              {...spokenRadio(reason.description, isChosen)}
              style={styles.reason}
            >
              <ChoiceMark checked={isChosen} color={styleText(markColor)} />
              <ZOVText v4 accessible={false} textKey={reason.description} style={styles.text} />
            </ZOVTouchable>
          );
        })}
      </ScrollView>
      <ZOVText v4 semiBold textKey="prize-detail:prize-cancelation:radio-confirmation" style={styles.question} />
    </View>
  );
}

/**
 * The list scrolls once it is higher than 250, while the closing question stays in view because it
 * sits outside the ScrollView.
 */
const styles = createStyles({
  body: { marginTop: -16, paddingHorizontal: 24, paddingBottom: 16 },
  reasons: { maxHeight: 250 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  question: { marginTop: 12, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
