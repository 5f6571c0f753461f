import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { getS3URL } from '@/shared/config/urls';
import { setMockCountry } from '@/state/mock/actions';
import { startSagas } from '@/testing/startSagas';
import { setAppCountry, setAppState } from './actions';
import { useCountry } from './useCountry';

test('a screen follows the country, even a mocked one, and gets the same object until it changes', async () => {
  const app = startSagas([]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const { result } = await renderHook(useCountry, { wrapper });
  expect(result.current).toMatchObject({
    countryCode: '826',
    countryCurrency: 'GBP',
    countryCallingCode: '44',
  });
  expect(result.current.getS3URL({ fileName: 'terms.pdf' })).toBe(
    `${getS3URL({ appEnv: PRODUCTION_ENV, appCountry: '826' })}/terms.pdf`,
  );

  const before = result.current;
  await act(async () => {
    app.dispatch(setAppCountry('826'));
    app.dispatch(setAppState('background'));
  });
  expect(result.current).toBe(before);

  await act(async () => app.dispatch(setMockCountry('840')));
  expect(result.current).toMatchObject({ alpha3Code: 'USA', countryLocale: 'en-US', countryCurrency: 'USD' });
  expect(result.current.select({ '826': 'pounds', fallback: 'others' })).toBe('others');
});
