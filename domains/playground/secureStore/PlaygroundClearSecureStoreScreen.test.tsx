import { screen } from '@testing-library/react-native';
import { CountryCode } from '@/shared/domain/country';
import { render } from '@/testing/render';
import { PlaygroundClearSecureStoreScreen } from './PlaygroundClearSecureStoreScreen';

jest.mock('@/platform/keyStore');
const { entries } = jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore');

test('clearing a passcode deletes only that entry of that customer, in the mocked country', async () => {
  const names = ['826_ann1x.comPASSCODE', '840_ann1x.comDEVICE_TOKEN', '840_ann1x.comPASSCODE'];
  for (const name of names) entries.set(name, 'kept');
  const { user } = await render(<PlaygroundClearSecureStoreScreen />, {
    state: { app: { country: CountryCode.GB }, mock: { country: CountryCode.US } },
  });
  await user.press(screen.getByTestId('clear-token-button'));
  await user.type(screen.getByTestId('passcodeEmail'), 'Ann+1@X.com');
  await user.press(screen.getByTestId('clear-passcode-button'));
  expect([...entries.keys()]).toEqual(names.slice(0, 2));
});
