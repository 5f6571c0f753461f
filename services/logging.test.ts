import { clearJournal, fail, told } from '@/platform/journal';
import { OTAVersion } from '@/shared/config/buildConfig';
import { CountryCode } from '@/shared/domain/country';
import {
  constructDDUserPayload,
  ddDebug,
  ddError,
  ddInfo,
  ddInitUser,
  ddLogWithLevel,
  ddSetAttributes,
  ddTap,
  ddWarn,
  initDD,
} from './logging';

const KEYS = { clientToken: 'key', environmentName: 'SIT', rumAppId: 'app' };
const entries = (level: string) => told('remoteLogging', level);
const lastEntry = (level: string) => entries(level).at(-1) ?? [];

beforeEach(clearJournal);

test('nothing is sent before logging has started, and without keys it never starts', async () => {
  expect(await initDD({ ...KEYS, clientToken: '' })).toBeUndefined();
  fail('remoteLogging', 'initialise');
  await expect(initDD(KEYS)).rejects.toThrow('made to fail');
  clearJournal();
  ddError('Area', { message: 'Failed' });
  ddInitUser({ customerId: 1 }, CountryCode.GB);
  ddSetAttributes('name', 'value');
  ddTap('button');
  for (const operation of ['error', 'setUser', 'setAttributes', 'addAction']) {
    expect(told('remoteLogging', operation)).toEqual([]);
  }
});

describe('once started', () => {
  beforeEach(async () => {
    await initDD(KEYS);
  });

  test('the configuration names the running update, unless that is unknown', async () => {
    expect(await initDD(KEYS)).toMatchObject({ versionSuffix: `codepush.${OTAVersion}`, site: 'EU1' });
    fail('updates', 'getMetadata');
    expect(await initDD(KEYS)).not.toHaveProperty('versionSuffix');
  });

  const error = new Error('No network');

  test.each([
    [{ error }, 'Area: No network'],
    [{ error, message: 'Could not load' }, 'Area: Could not load'],
    [{ error, message: '' }, 'Area: '],
    [{ context: { id: 1 } }, 'Area: error'],
    [{ error: { message: 'Refused' } }, 'Area: Refused'],
  ])('an error entry with %j reads "%s"', (details, text) => {
    ddError('Area', details);
    expect(lastEntry('error')[0]).toBe(text);
  });

  test('in a build for customers, a promise that fails while nobody waits for it is logged', async () => {
    const track = jest.fn();
    Object.assign(globalThis, { HermesInternal: { enablePromiseRejectionTracker: track } });
    await initDD(KEYS);
    expect(track).not.toHaveBeenCalled();
    jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
    await initDD(KEYS);
    const [{ allRejections, onUnhandled }] = track.mock.lastCall;
    expect(allRejections).toBe(true);
    onUnhandled(0, error);
    expect(lastEntry('error')).toMatchObject(['Forgotten promise: No network', { error: { name: 'Error' } }]);
    onUnhandled(1, 'refused');
    expect(lastEntry('error')).toMatchObject(['Forgotten promise', { error: 'refused' }]);
  });

  test('an error entry carries the error itself; without any detail there is no entry', () => {
    ddError('Area', {});
    expect(entries('error')).toEqual([]);
    ddError('Area', { error, context: { id: 1, retry() {} } }, 'Cards');
    expect(lastEntry('error')[1]).toEqual({
      id: 1,
      domain: 'Cards',
      OTAVersion,
      error: { message: 'No network', name: 'Error', stack: expect.any(String) },
    });
  });

  test.each([
    ['info', ddInfo, undefined, 'Text', {}],
    ['warn', ddWarn, { error }, 'Text: No network', { error: expect.objectContaining({ name: 'Error' }) }],
    ['debug', ddDebug, { error: 'refused' }, 'Text', { error: 'refused' }],
  ] as const)('an entry at level %s ends in the message of its error', (level, log, context, text, sent) => {
    log('Text', context);
    expect(lastEntry(level)).toEqual([text, { ...sent, domain: '', OTAVersion }]);
  });

  test('an entry is logged at the level that it names', () => {
    const entry = { errorKey: 'Bank', text: 'Closed', context: { id: 1 }, domain: 'Link' };
    for (const level of ['info', 'error'] as const) {
      ddLogWithLevel({ ...entry, level });
      expect(lastEntry(level)).toEqual(['Bank: Closed', { id: 1, domain: 'Link', OTAVersion }]);
    }
  });

  test('no secret leaves the device, however deep it lies', () => {
    const request = { headers: { Authorization: 'Bearer abc' }, data: '{"password":"abc"}' };
    const customer = {
      id: 1,
      emailId: 'abc',
      cards: [{ card_number: 'abc', PAN: 'abc', CVV: 'abc', brand: 'Visa' }],
    };
    ddInfo('Text', {
      customer,
      refreshToken: 'abc',
      'user-agent': 'abc',
      browserInfo: { IP: 'abc' },
      answer: { status: 400, config: request },
    });
    expect(lastEntry('info')[1]).toMatchObject({
      customer: { id: 1, cards: [{ brand: 'Visa' }] },
      answer: { status: 400 },
    });
    expect(JSON.stringify(lastEntry('info'))).not.toContain('abc');
  });

  test('an entry whose context refers to itself is logged without the context', () => {
    const context: Record<string, unknown> = {};
    context.self = context;
    ddInfo('Text', context);
    expect(lastEntry('info')[0]).toBe('Text');
  });

  test('logging is told who has signed in or out; if that fails, a warning names the customer id', async () => {
    const customer = { customerId: 7, firstName: 'Ann', lastName: 'Lee', status: 'ACTIVE' };
    ddInitUser(customer, CountryCode.US);
    ddInitUser();
    expect(told('remoteLogging', 'setUser')).toEqual([
      [{ id: '7', name: 'Ann Lee', type: 'ACTIVE', countryCode: '840', country: 'US' }],
      [{}],
    ]);
    expect(constructDDUserPayload({})).toMatchObject({ id: '', name: ' ', type: '', country: '' });
    fail('remoteLogging', 'setUser');
    ddInitUser(customer, CountryCode.US);
    await new Promise(process.nextTick);
    expect(lastEntry('warn')[0]).toContain('Error setting user details on datadog: 7');
  });

  test('a change of one attribute sends all of them, and null removes an attribute', () => {
    ddSetAttributes('shop', 'online');
    ddSetAttributes('tab', 1);
    ddSetAttributes('shop', null);
    expect(told('remoteLogging', 'setAttributes').at(-1)).toEqual([{ tab: 1 }]);
  });
});
