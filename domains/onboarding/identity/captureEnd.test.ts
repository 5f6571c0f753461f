import { Platform } from 'react-native';
import { captureEnd } from './captureEnd';

const UNREAD = 'Error: Unknown result intent (-1)';

test.each([
  ['User canceled flow.', false, 'ios', 'closed'],
  ['User canceled flow', false, 'ios', 'failed'],
  ['User exited by manual action.', true, 'android', 'closed'],
  ['Error: Unexpected result Intent', false, 'ios', 'done'],
  [UNREAD, true, 'android', 'done'],
  [UNREAD, false, 'android', 'failed'],
  [UNREAD, true, 'ios', 'failed'],
  ['', true, 'android', 'failed'],
] as const)('the error "%s" (workflow: %s, on %s) counts as %s', (message, hasWorkflow, platform, end) => {
  jest.replaceProperty(Platform, 'OS', platform);
  expect(captureEnd(message, hasWorkflow)).toBe(end);
});
