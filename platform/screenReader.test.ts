import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';
import { announce, readFrom } from './screenReader';

const element = (tagName: string, firstElementChild?: object, nextElementSibling?: object) =>
  ({ tagName, firstElementChild, nextElementSibling }) as HostInstance;
const heading = element('RN:Paragraph', element('RN:Text'));
const sheet = element('RN:View', element('RN:View', undefined, element('RN:View', heading)));

test.each([
  ['ios', [sheet, 'Paid']],
  ['android', [heading, sheet, 'Paid']],
] as const)(
  'on %s the screen reader moves to what is new, and then reads a repeated text only once',
  (os, expected) => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', os);
    const heard: unknown[] = [];
    const { sendAccessibilityEvent: send, announceForAccessibilityWithOptions: say } = AccessibilityInfo;
    jest.mocked(send).mockImplementation((view) => heard.push(view));
    jest.mocked(say).mockImplementation((text) => heard.push(text));

    announce('Paid');
    announce('Paid');
    readFrom(element('RN:View'));
    readFrom(sheet);
    jest.runAllTimers();
    expect(heard).toEqual(expected);

    readFrom(sheet)?.();
    jest.runAllTimers();
    expect(heard).toHaveLength(expected.length);
  },
);
