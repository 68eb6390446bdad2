/*
 * Shows dropdowns, pickers, accordions and address suggestions, both closed and open. The states
 * are functions handed to phones under their names. Open states aren't set through props: press
 * returns a ref callback that clicks the element with a given test ID once its container is
 * mounted, so the component opens by its own handler. Suggestions has no click and instead opens
 * from a layout event, with useAutocomplete holding the position and the visibility. The option
 * lists are constants shared between the states.
 */
import { useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useAutocomplete } from '@/components/forms/useAutocomplete';
import { ZOVAndroidSelect } from '@/components/forms/ZOVAndroidSelect';
import { ZOVAutocomplete } from '@/components/forms/ZOVAutocomplete';
import { ZOVContainedInput } from '@/components/forms/ZOVContainedInput';
import { ZOVDropdown } from '@/components/forms/ZOVDropdown';
import { ZOVIosPicker } from '@/components/forms/ZOVIosPicker';
import { ZOVAccordion } from '@/components/lists/ZOVAccordion';
import { ZOVAccordionItem } from '@/components/lists/ZOVAccordionItem';
import { ZOVAccordionItemBody } from '@/components/lists/ZOVAccordionItemBody';
import { ZOVAccordionItemHeader } from '@/components/lists/ZOVAccordionItemHeader';
import { ZOVAnimatedAccordion } from '@/components/lists/ZOVAnimatedAccordion';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { SelectItemModel } from '@/core/models/SelectItemModel';

import { phones } from './Phones';
import { Section } from './Section';

const ignore = () => {};
/**
 * The value is the number of instalments, one more than the index, and the amounts all come to R$
 * 240,00: value 5 goes with 5 × 48. A selectedValue of 2 therefore picks '2x de R$ 120,00', and
 * the one-option dropdown needs 1, the only value that its slice keeps.
 */
const instalments = ['1x de R$ 240,00', '2x de R$ 120,00', '3x de R$ 80,00', '4x de R$ 60,00', '5x de R$ 48,00'].map(
  (label, index) => ({ label, value: index + 1 }),
);
/**
 * The selects are given entries of this same array as their selected value, so the selection is
 * the very object found among the items. Since keys count from 0, days[1] is 'Terça-feira' with
 * the key '1'.
 */
const days = ['Segunda-feira', 'Terça-feira', 'Quarta-feira', 'Quinta-feira', 'Sexta-feira', 'Sábado'].map(
  (value, index) => new SelectItemModel({ key: String(index), value }),
);
/**
 * As tuples, the pairs unpack into question and answer with no undefined in their types. The
 * question is also the React key, so no two may be equal. The first is drawn open and the second
 * collapsed, both by index.
 */
const questions = [
  ['Como troco meus pontos?', 'Abra a área de prêmios, escolha o que quer e confirme a troca com a sua senha.'],
  ['Meus pontos vencem?', 'Sim, doze meses depois da compra que os gerou.'],
] as const;

/** Presses the element with this test ID as soon as it exists. */
const press = (testID: string) => (view: unknown) => {
  // React calls a ref callback with null when the view goes away, hence the check. The timeout
  // lets React finish mounting before the click, and a missing element is passed over silently.
  // Every call of press makes a new callback, which React would run again after a re-render and so
  // click a second time. Use it in components that hold no state, as here.
  if (view) setTimeout(() => document.querySelector<HTMLElement>(`[data-testid="${testID}"]`)?.click());
};

/** Collapsible sections, selects and suggestions. */
export const KitLists = phones({
  // Both animated accordions are mounted with the same props apart from the test ID. Only 'shut'
  // gets a click, so the other shows the state in which the component starts.
  closed: () => (
    <View>
      <Section title="ZOVDropdown: closed, one option, loading">
        <ZOVDropdown options={instalments} selectedValue={2} onChange={ignore} storeColor="$ecommercePrimaryColor" />
        <ZOVDropdown options={instalments.slice(0, 1)} selectedValue={1} onChange={ignore} storeColor="$primaryColor" />
        <ZOVDropdown isLoading onChange={ignore} storeColor="$ecommercePrimaryColor" />
      </Section>
      <Section title="ZOVAndroidSelect">
        <ZOVAndroidSelect items={days} selectedValue={days[1]} onValueChange={ignore} />
      </Section>
      <Section title="ZOVAccordion">
        <ZOVAccordion>
          {questions.map(([question, answer], index) => (
            <ZOVAccordionItem key={question}>
              <ZOVAccordionItemHeader onPress={ignore} accessibilityLabel={question}>
                <ZOVText v4 semiBold textKey={question} style={{ flex: 1, fontSize: 14 }} />
                <ZOVIcon name={index === 0 ? 'chevron-up' : 'chevron-down'} />
              </ZOVAccordionItemHeader>
              <ZOVAccordionItemBody collapsed={index > 0}>
                <ZOVText v4 textKey={answer} style={{ paddingVertical: 12, fontSize: 14 }} />
              </ZOVAccordionItemBody>
            </ZOVAccordionItem>
          ))}
        </ZOVAccordion>
      </Section>
      <Section title="ZOVAnimatedAccordion">
        {['open', 'shut'].map((testID) => (
          <View key={testID} ref={testID === 'shut' ? press(testID) : undefined}>
            <ZOVAnimatedAccordion testID={testID} header={<ZOVText v4 semiBold textKey="Informações nutricionais" />}>
              <ZOVText v4 textKey="Porção de 30 g (2 colheres de sopa)" style={{ paddingBottom: 12, fontSize: 14 }} />
            </ZOVAnimatedAccordion>
          </View>
        ))}
      </Section>
    </View>
  ),
  'dropdown open': () => (
    <View ref={press('dropdown')} style={{ padding: 16 }}>
      <ZOVDropdown
        testID="dropdown"
        options={instalments}
        selectedValue={2}
        onChange={ignore}
        storeColor="$ecommercePrimaryColor"
        wrapperStyle={{ maxHeight: 200 }}
        selectedOptionTextStyle={{ fontWeight: '600' }}
      />
    </View>
  ),
  'wheel open': () => (
    <View ref={press('wheel')} style={{ padding: 16 }}>
      <ZOVIosPicker testID="wheel" items={days} selectedValue={days[2]} onValueChange={ignore} />
    </View>
  ),
  suggestions: Suggestions,
});

/**
 * The component for the suggestions state. It is a named function because it needs hooks, and
 * being hoisted it can be used in the call above.
 */
function Suggestions() {
  const input = useRef<TextInputInstance>(null);
  // The text feeds the input but doesn't filter the options, which stay the same three whatever is
  // typed.
  const [text, setText] = useState('paulista');
  // The hook gets the same ref that the input receives as inputRef, so it can act on the field it
  // belongs to. Both places must keep using one ref.
  const { autocompleteLayout, setAutocompleteLayout, showAutocomplete, closeAutocomplete, onSelectOption } =
    useAutocomplete(input);
  return (
    <View style={{ padding: 16 }}>
      <View
        onLayout={(event) => {
          // The position is stored before the list is shown, and ZOVAutocomplete receives it as a
          // prop. The event also comes again when the size changes, which refreshes the position
          // and shows the list again.
          setAutocompleteLayout(event);
          // A frame beside others never gets the focus, which would open the suggestions.
          showAutocomplete();
        }}
      >
        <ZOVContainedInput
          inputRef={input}
          value={text}
          onChangeText={setText}
          onFocus={showAutocomplete}
          onBlur={closeAutocomplete}
          rightIcon={<ZOVIcon name="search4" size={20} />}
        />
      </View>
      <ZOVText textKey="Escolha sua loja favorita" style={{ marginTop: 24 }} />
      <ZOVAutocomplete
        options={['Avenida Paulista, 1578', 'Rua Paulistânia, 90', 'Praça Paulistana, 7']}
        getOptionKey={(option) => option}
        autocompleteLayout={autocompleteLayout}
        renderOption={(option) => (
          <ZOVTouchable
            accessibilityLabel={option}
            onPress={() => {
              // Puts the chosen address in the field first and then tells the hook, which knows
              // nothing of this text state.
              setText(option);
              onSelectOption();
            }}
            style={{ minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 }}
          >
            <ZOVText textKey={option} style={{ fontSize: 14 }} />
          </ZOVTouchable>
        )}
      />
    </View>
  );
}
