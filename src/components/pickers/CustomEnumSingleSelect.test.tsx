/*
 * Checks which option the field holds right after its first render for several kinds of default,
 * and that this choice reaches the draft of a surrounding form.
 */
import {render} from '@testing-library/react';
import {createRef} from 'react';
import {useForm, type Draft} from '../../core/Form';
import {CustomEnumSingleSelect} from './CustomEnumSingleSelect';

/**
 * One name is a text and the other a number, so the cases below can tell 12 from '12': the lookup
 * compares strictly, while the answer turns the name into text.
 */
const options = [
  {name: 'OPEN', value: 'Open'},
  {name: 12, value: 'Twelve'},
];

test.each([
  ['an option', 'OPEN', 'OPEN', 'Open'],
  ['a number', 12, '12', 'Twelve'],
  ['a text that looks like a number', '12', '', ''],
  ['the values of a parameter', ['OPEN'], 'OPEN', 'Open'],
  ['nothing', undefined, '', ''],
  ['an option that is not offered', 'GONE', '', ''],
])('starts with %s', (_, defaultValue, value, titleValue) => {
  const field = createRef<CustomEnumSingleSelect>();
  render(
    <CustomEnumSingleSelect ref={field} id="f" definitionValues={options} defaultValue={defaultValue} />,
  );
  expect(field.current?.getValue()).toEqual({id: 'f', value, titleValue, required: undefined});
});

test('what is chosen stays in the draft of its form, also when that closes', () => {
  const draft: Draft<{state: string}> = {};
  const Form = () => {
    const form = useForm({first: {state: ''}, draft});
    return (
      <CustomEnumSingleSelect {...form.picker('state')} definitionValues={options} defaultValue="OPEN" />
    );
  };
  // Nobody presses anything here, so the default alone has to reach the draft.
  render(<Form />).unmount();
  expect(draft.typed).toEqual({state: 'OPEN'});
});
