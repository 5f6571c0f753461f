import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useForm } from 'react-hook-form';
import { Platform } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { DATE_SHAPE } from './mask';
import { TextInput } from './TextInput';

type Props = Partial<ComponentProps<typeof TextInput<{ field: string }>>>;

function Form(props: Props) {
  const { control } = useForm({ defaultValues: { field: '' } });
  return <TextInput control={control} name="field" testID="field" {...props} />;
}

const field = () => screen.getByTestId('field');
const date = { placeholder: 'DD/MM/YYYY', shape: DATE_SHAPE };

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(clearJournal);
afterEach(() => jest.restoreAllMocks());

test.each<[string, Props, string, string]>([
  ['capitalises names', { autoCapitalize: 'words' }, "anne-marie o'neil", "Anne-Marie O'Neil"],
  ['drops what is not allowed', { limitChars: /[^a-z0-9 ]/gi }, 'SW1A-1AA', 'SW1A1AA'],
  ['transforms the allowed text', { limitChars: /-/g, transformValue: (text) => `${text}!` }, 'a-b', 'ab!'],
  ['puts the slashes into a date as it is typed', { mask: date }, '120519901', '12/05/1990'],
  ['takes a date that is pasted', { mask: date }, '12/05/1990', '12/05/1990'],
  ['takes a date without its zeros', { mask: date }, '4/5/1990', '04/05/1990'],
  ['keeps letters out of a date', { mask: date }, '1a2b', '12'],
  ['takes a date from a Hindi number pad', { mask: date, inputMode: 'numeric' }, '१२०५१९९०', '12/05/1990'],
])('a text field %s', async (_rule, props, typed, stored) => {
  const onChanged = jest.fn();
  const onFilled = jest.fn();
  await render(<Form {...props} onChanged={onChanged} onFilled={onFilled} />);
  await fireEvent.changeText(field(), typed);
  await fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue(stored);
  expect(onChanged).toHaveBeenLastCalledWith(stored);
  expect(onFilled).toHaveBeenLastCalledWith(stored);
});

test('the day of a date can be corrected', async () => {
  await render(<Form mask={date} />);
  const edit = async (text: string, caret: number) => {
    await fireEvent(field(), 'change', { nativeEvent: { selection: { end: caret } } });
    await fireEvent.changeText(field(), text);
  };
  await edit('12/05/1990', 10);
  await edit('1/05/1990', 1);
  await edit(field().props.value.replace('1', '15'), 2);
  expect(field()).toHaveDisplayValue('15/05/1990');
});

/** Types as Android's keyboards do: if the app changes the word being typed, they write the whole word again. */
async function typeAsAndroid(text: string) {
  let inHand = '';
  for (const key of text) {
    const shown: string = field().props.value;
    const before = shown.endsWith(inHand) ? shown.slice(0, shown.length - inHand.length) : shown;
    inHand = inHand || /\p{L}/u.test(key) ? inHand + key : '';
    await fireEvent.changeText(field(), before + (inHand || key));
  }
}

test.each<[string, Props, string, { shown: string; stored: string }]>([
  ['a name', { autoCapitalize: 'words' }, "o'neill", { shown: "o'neill", stored: "O'Neill" }],
  ['a town', { limitChars: /[^a-z ]/gi }, 'cañada', { shown: 'cañada', stored: 'canada' }],
  ['a postcode', { limitChars: /[^a-z0-9 ]/gi }, 'SW1A-1AA', { shown: 'SW1A-1AA', stored: 'SW1A1AA' }],
  ['a date', { mask: date, inputMode: 'numeric' }, '12051990', { shown: '12/05/1990', stored: '12/05/1990' }],
])('on Android %s is not doubled, and is tidied up when the field is left', async (_, props, typed, text) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onChanged = jest.fn();
  const form = await renderHook(() => useForm({ defaultValues: { field: '' } }));
  const { control, setValue } = form.result.current;
  await render(<Form {...props} control={control} onChanged={onChanged} />);
  await fireEvent(field(), 'focus');
  await typeAsAndroid(typed);
  expect(field()).toHaveDisplayValue(text.shown);
  expect(onChanged).toHaveBeenLastCalledWith(text.stored);
  await fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue(text.stored);

  await fireEvent(field(), 'focus');
  expect(field()).toHaveDisplayValue(text.stored);
  await typeAsAndroid('a');
  await act(async () => setValue('field', 'Eva'));
  expect(field()).toHaveDisplayValue('Eva');
});

test('the rest of the mask shows while the field is focused', async () => {
  await render(<Form mask={date} />);
  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), '120');
  expect(screen.getByDisplayValue('12/0M/YYYY', { includeHiddenElements: true })).toBeTruthy();
  await fireEvent(field(), 'blur');
  expect(screen.queryByDisplayValue('12/0M/YYYY', { includeHiddenElements: true })).toBeNull();
});

test.each<[Props, string | undefined]>([
  [{ errorMessage: 'Wrong' }, 'Wrong'],
  [{ errorMessage: 'Wrong', successMessage: 'Right' }, 'Wrong'],
  [{ errorMessage: 'Wrong', successMessage: 'Right', hideErrorMessage: true }, 'Right'],
  [{ errorMessage: 'Wrong', hideErrorMessage: true }, undefined],
  [{ successMessage: 'Right' }, 'Right'],
])('with %j the message under a field is %s', async (props, caption) => {
  await render(<Form {...props} />);
  const drawn = screen.queryByTestId('field-error-validation');
  if (caption) expect(drawn).toHaveTextContent(caption);
  else expect(drawn).toBeNull();
});

test('the customer can show a hidden text, and hide it again', async () => {
  const { user } = await render(<Form secureTextEntry />);
  const eye = () => screen.getByTestId('show-hide-icon-field');
  expect(field()).toHaveProp('secureTextEntry', true);
  await user.press(eye());
  expect(field()).toHaveProp('secureTextEntry', false);
  await user.press(eye());
  expect(field()).toHaveProp('secureTextEntry', true);
  expect(told('analytics', 'track')).toMatchObject([
    ['show_hide_icon_pressed', { new_state: 'show' }],
    ['show_hide_icon_pressed', { new_state: 'hide' }],
  ]);
});

test('a field reports each time it is focused, and each time its value changes from the default', async () => {
  await render(<Form trackingContext="login_email" />);
  await fireEvent(field(), 'focus');
  for (const text of ['a', 'ab', '', 'a']) await fireEvent.changeText(field(), text);
  const about = { id: 'field', label: 'field' };
  expect(told('analytics', 'track')).toEqual([
    ['login_email_field_focused', about],
    ['login_email_field_data_inputted', about],
    ['login_email_field_data_inputted', about],
  ]);
});
