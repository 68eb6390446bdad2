/*
 * Checks the models behind lists and choices: which fields they take from a record, when their
 * defaults apply, and that questions don't share marks.
 */
import { OptionModel } from './OptionModel';
import { QuestionModel } from './QuestionModel';
import { SelectItemModel } from './SelectItemModel';
import { StoreDeliveryModel } from './StoreDeliveryModel';

test('a list item takes only its key and value from a record', () => {
  expect(String(new SelectItemModel({ id: 26, key: 'SP', value: 'São Paulo' }))).toBe(
    '{"key":"SP","value":"São Paulo"}',
  );
  expect(new SelectItemModel({ value: 'Acre' }).key).toBe('');
});

test('an explicit undefined overrides the default type of a delivery option', () => {
  expect(new StoreDeliveryModel().type).toBe('driveThru');
  expect(new StoreDeliveryModel({ type: undefined }).type).toBeUndefined();
});

test('questions with shared options mark their own answers', () => {
  // Both options go to all three questions, so a question has to mark copies. Marking the
  // originals would leave answer 1 checked in the second question too.
  const options = [new OptionModel('SIM', 1), new OptionModel('NÃO', 2)];
  const [first, second, open] = [1, 2, undefined].map((answer) => new QuestionModel('q', 'field', options, answer));
  const marks = [first, second, open].map((question) => question?.options.map(({ checked }) => checked));
  expect(marks).toEqual([
    [true, false],
    [false, true],
    [false, false],
  ]);
  // The originals stay unmarked and can be used for further questions.
  expect(options.some(({ checked }) => checked)).toBe(false);
});
