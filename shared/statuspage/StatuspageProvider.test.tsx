import { act, renderHook } from '@testing-library/react-native';
import axios, { type AxiosAdapter } from 'axios';
import type { ReactNode } from 'react';
import { StatuspageProvider, useStatuspage } from './StatuspageProvider';

jest.mock('@/shared/config/settings', () => ({
  settings: { app: { STATUSPAGE_URL_TEMPLATE: 'https://{PAGE_ID}.status.example' } },
}));

const componentIDs = { web: 'web-id', app: 'app-id', app_onboarding: 'onboarding-id' };
const affected = (id: string, status: string) => ({
  id,
  name: id,
  updated_at: '2026-03-10T12:00:00Z',
  components: [{ id: 'app-id', status }],
  incident_updates: [{ body: 'We are on it' }],
});
const outage = affected('outage', 'major_outage');
const maintenance = {
  ...affected('maintenance', 'operational'),
  status: 'scheduled',
  scheduled_for: '2026-04-01T00:00:00Z',
};

let answers: Record<string, unknown>;
const errorCallback = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  errorCallback.mockClear();
  answers = {};
  const adapter: AxiosAdapter = async (config) => {
    const data = answers[config.url ?? ''];
    if (!data) throw new Error(`No answer from ${config.url}`);
    return { data, status: 200, statusText: '', headers: {}, config };
  };
  axios.defaults.adapter = adapter;
});
afterEach(() => jest.useRealTimers());

async function follow(source: { pageId: string | null; devUrl: string | null }, ids?: typeof componentIDs) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StatuspageProvider {...source} componentIDs={ids} pollTime={60000} errorCallback={errorCallback}>
      {children}
    </StatuspageProvider>
  );
  const { result } = await renderHook(useStatuspage, { wrapper });
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await wait(0);
  return { result, wait };
}

const DEV = 'http://status.test';
const devSource = { pageId: null, devUrl: DEV };

test('a planned maintenance is reported until the next poll finds an outage, which takes its place', async () => {
  answers = { [`${DEV}/incidents/unresolved`]: [], [`${DEV}/incidents/scheduled`]: [maintenance] };
  const { result, wait } = await follow(devSource, componentIDs);
  expect(result.current).toMatchObject({ web: null, app: { id: 'maintenance' }, app_onboarding: null });

  answers[`${DEV}/incidents/unresolved`] = [outage];
  await wait(59999);
  expect(result.current.app?.id).toBe('maintenance');
  await wait(1);
  expect(result.current.app).toMatchObject({ id: 'outage', status: 3, message: 'We are on it' });
  expect(errorCallback).not.toHaveBeenCalled();
});

test('a poll that fails is reported and changes nothing', async () => {
  answers = { [`${DEV}/incidents/unresolved`]: [outage], [`${DEV}/incidents/scheduled`]: [] };
  const { result, wait } = await follow(devSource, componentIDs);
  delete answers[`${DEV}/incidents/unresolved`];
  await wait(60000);
  expect(errorCallback).toHaveBeenCalledTimes(1);
  expect(result.current.app?.id).toBe('outage');
});

test('the hosted page is asked where there is no test server', async () => {
  answers = {
    'https://page.status.example/incidents/unresolved.json': { incidents: [outage] },
    'https://page.status.example/scheduled-maintenances.json': { scheduled_maintenances: [] },
  };
  const { result } = await follow({ pageId: 'page', devUrl: null }, componentIDs);
  expect(result.current.app?.id).toBe('outage');
});

test('a country without components of its own has no incidents', async () => {
  answers = { [`${DEV}/incidents/unresolved`]: [outage], [`${DEV}/incidents/scheduled`]: [maintenance] };
  const { result } = await follow(devSource);
  expect(result.current).toEqual({ web: null, app: null, app_onboarding: null });
  expect(errorCallback).not.toHaveBeenCalled();
});
