import { Alert, Linking } from 'react-native';
import { openLink } from './openLink';

const open = jest.spyOn(Linking, 'openURL');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

test('a link that the device refuses is shown to the customer', async () => {
  open.mockRejectedValueOnce(new Error('No app for this link'));
  await openLink('varbo://nowhere');
  expect(alert.mock.lastCall?.[0]).toBe('Could not open link: varbo://nowhere');
});

test('nothing happens without an address', async () => {
  open.mockClear();
  alert.mockClear();
  await openLink('');
  await openLink(undefined);
  expect(open).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});
