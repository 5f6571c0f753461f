import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { render } from '@/testing/render';
import { OTPInput, type OTPReport } from './OTPInput';

const box = (index: number) => screen.getByTestId(`test-OTP-input-${index}`);
const values = () => [0, 1, 2, 3, 4, 5].map((index) => box(index).props.value).join('|');

async function draw() {
  const reports: OTPReport[] = [];
  const view = await render(<OTPInput otpLength={6} onChange={(report) => reports.push(report)} />);
  return { ...view, last: () => reports.at(-1), reports };
}

test.each([
  [0, '1', '1|||||', '1'],
  [3, '987654', '9|8|7|6|5|4', '987654'],
  [3, ' 987-654 ', '9|8|7|6|5|4', '987654'],
  [0, '٩٨٧٦٥٤', '9|8|7|6|5|4', '987654'],
  [4, '123', '||||1|2', '12'],
  [1, '12', '|1|2|||', '12'],
])('entered in box %i, the text "%s" leaves the six boxes as %s', async (index, text, filled, code) => {
  const { last } = await draw();
  await fireEvent.changeText(box(index), text);
  expect(values()).toBe(filled);
  expect(last()).toEqual({ code, isValid: code.length === 6, errors: {} });
});

test('an emptied box is in error until a digit fills it; a letter changes nothing', async () => {
  const { last } = await draw();
  await fireEvent.changeText(box(0), '123456');
  await fireEvent.changeText(box(0), 'x');
  await fireEvent(box(1), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(last()).toEqual({ code: '13456', isValid: false, errors: { OTP_1: true } });
  await fireEvent.changeText(box(1), 'x');
  await fireEvent.changeText(box(1), '2');
  expect(last()).toEqual({ code: '123456', isValid: true, errors: {} });
});

test('the boxes are emptied each time the screen asks for it', async () => {
  const onChange = jest.fn();
  const { rerender } = await render(<OTPInput otpLength={6} onChange={onChange} />);
  for (const code of ['123456', '654321']) {
    await fireEvent.changeText(box(0), code);
    await rerender(<OTPInput otpLength={6} onChange={onChange} resetInput />);
    expect(onChange).toHaveBeenLastCalledWith({ code: '', isValid: false, errors: {} });
    await rerender(<OTPInput otpLength={6} onChange={onChange} />);
  }
});

test('a digit that is typed beside the one in a box replaces it', async () => {
  await draw();
  await fireEvent.changeText(box(0), '1');
  await fireEvent(box(1), 'focus');
  await fireEvent.changeText(box(0), '12');
  expect(values()).toBe('2|||||');
});

test('digits that are typed faster than the focus moves still fill the next boxes', async () => {
  await draw();
  await fireEvent.changeText(box(0), '1');
  await fireEvent.changeText(box(0), '12');
  await fireEvent.changeText(box(1), '3');
  expect(values()).toBe('1|2|3|||');
});

test('on Android, after a digit is typed over itself, the digits that follow fill the next boxes', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await draw();
  await fireEvent.changeText(box(0), '870165');
  await fireEvent(box(0), 'keyPress', { nativeEvent: { key: '8' }, preventDefault: jest.fn() });
  await fireEvent.changeText(box(0), '89');
  expect(values()).toBe('8|9|0|1|6|5');
  jest.restoreAllMocks();
});

test.each(['3987654', '9876543'])(
  'a whole code that is pasted beside a digit (%s) replaces all digits',
  async (text) => {
    const onChange = jest.fn();
    await render(<OTPInput otpLength={6} onChange={onChange} />);
    await fireEvent.changeText(box(0), '123456');
    await fireEvent.changeText(box(2), text);
    expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ code: '987654' }));
  },
);
