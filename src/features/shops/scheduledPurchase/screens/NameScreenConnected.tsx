/*
 * Asks for a name and starts the creation of a scheduled purchase from the order in the route. The
 * text and its error mark live in this component, while the progress comes from the store. After a
 * success it is the saga that opens the form, so nothing here navigates.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import type { OrderDetailParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { createSubscription } from '../actions';
import { selectIsCreating } from '../selectors';

/**
 * Applied by the input itself, so submit doesn't check the length again.
 */
const MAX_LENGTH = 20;

/** Asks for the name of a new scheduled purchase. */
function NameScreen({ route }: ScreenProps<OrderDetailParams>) {
  const dispatch = useAppDispatch();
  const isCreating = useAppSelector(selectIsCreating);
  const [label, setLabel] = useState('');
  // Set only by an attempt to submit, so the empty field isn't marked as wrong when the screen
  // opens.
  const [isInvalidInput, setInvalidInput] = useState(false);

  // Typing removes the error at once; the next submit decides again.
  const type = (text: string) => {
    setLabel(text);
    setInvalidInput(false);
  };
  const submit = () => {
    // The keyboard's done key calls submit as well, without passing through the button, so the
    // loading state of the button alone wouldn't stop it.
    if (isCreating) return;
    // An empty name sends nothing and marks the input instead. The order number may be undefined
    // when the route has no params, and is passed on as it is.
    if (label) dispatch(createSubscription(route.params?.orderNumber, label));
    else setInvalidInput(true);
  };

  return (
    <View style={styles.page}>
      <ZOVScrollView contentContainerStyle={styles.content}>
        <ZOVTextInput
          v4
          autoFocus
          value={label}
          maxLength={MAX_LENGTH}
          placeholder="scheduled-purchase:name-screen:input-placeholder"
          onChangeText={type}
          onSubmitEditing={submit}
          returnKeyType="done"
          invalidInput={isInvalidInput}
          errorMessage="error:required"
        />
        <ZOVText v4 textKey="scheduled-purchase:name-screen:advise" style={styles.advice} />
      </ZOVScrollView>
      <FootBar>
        <ZOVButton
          large
          text="scheduled-purchase:continue-button"
          loading={isCreating}
          onPress={submit}
          containerStyle={styles.button}
        />
      </FootBar>
    </View>
  );
}

export const NameScreenConnected = withBaseScreen<OrderDetailParams>(NameScreen, {
  topBar: { title: { text: 'scheduled-purchase:title' } },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  content: { padding: PAGE_MARGIN, gap: 16 },
  advice: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center', margin: 0 },
});
