import { AccessibilityInfo, type HostInstance } from 'react-native';
import { announce, readFrom } from './screenReader';

const element = (tagName: string, firstElementChild?: object, nextElementSibling?: object) =>
  ({ tagName, firstElementChild, nextElementSibling }) as HostInstance;

test('the reader goes to the first text of what is new, and then says what there is to say, once', () => {
  jest.useFakeTimers();
  const heard: unknown[] = [];
  jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockImplementation((view) => heard.push(view));
  jest
    .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
    .mockImplementation((text) => heard.push(text));

  const heading = element('RN:Paragraph', element('RN:Text'));
  const sheet = element('RN:View', element('RN:View', undefined, element('RN:View', heading)));
  const page = element('RN:View', element('RN:WebView'));
  announce('Paid');
  announce('Paid');
  readFrom(sheet)?.();
  readFrom(sheet);
  readFrom(page);
  jest.runAllTimers();
  expect(heard).toEqual([heading, page, 'Paid']);
});
