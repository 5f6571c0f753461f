import { act } from '@testing-library/react-native';
import { told } from '@/platform/journal';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { CountryCode } from '@/shared/domain/country';
import { setMockCountry } from '@/state/mock/actions';
import { render } from '@/testing/render';
import { PlaygroundCountryScreen } from './PlaygroundCountryScreen';

test('card data goes to the vault of the country that the developer has chosen', async () => {
  const vault = () => told('cardVault', 'initialize').at(-1);
  const { dispatch } = await render(<PlaygroundCountryScreen />, {
    state: { app: { country: CountryCode.US } },
  });
  expect(vault()).toMatchObject([
    { vaultId: PRODUCTION_ENV.VGS_TOKEN_US, hostname: expect.stringContaining('/us.vgs.api-na-') },
  ]);
  await act(async () => dispatch(setMockCountry(CountryCode.IE)));
  expect(vault()).toMatchObject([
    { vaultId: PRODUCTION_ENV.VGS_TOKEN, hostname: expect.stringContaining('/gb.vgs.api-eu-') },
  ]);
});
