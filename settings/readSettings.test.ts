import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import local from './local.json';
import readSettings from './readSettings';

const folder = mkdtempSync(path.join(tmpdir(), 'settings-'));
const file = path.join(folder, 'ours.json');
afterAll(() => rmSync(folder, { recursive: true }));

function readWith(change: (settings: typeof local) => void) {
  const settings = structuredClone(local);
  change(settings);
  writeFileSync(file, JSON.stringify(settings));
  return readSettings(file);
}

test('a setting can stand for all environments, for the tests or for one, and can be null', () => {
  const settings = readWith(({ environments }) => {
    const { REQUEST_SIGNING_KEY, ...all } = environments.all;
    Object.assign(environments, { all, tests: { ...environments.tests, REQUEST_SIGNING_KEY } });
    Object.assign(environments.Production, { REQUEST_SIGNING_KEY: 'ours' });
  });
  const { Production, SIT } = JSON.parse(settings).environments;
  expect(Production).toMatchObject({ REQUEST_SIGNING_KEY: 'ours', STATUSPAGE_STAGE_URL: null });
  expect(SIT.REQUEST_SIGNING_KEY).toBe(local.environments.all.REQUEST_SIGNING_KEY);
});

test('a build that lacks settings fails and names them, however deep they lie', () => {
  const lack = () =>
    readWith(({ app, environments }) => {
      Reflect.deleteProperty(app.SUPPORT_URL, 'US');
      Reflect.deleteProperty(environments.Production.INTERCOM_API_KEY.GB, 'IOS');
    });
  expect(lack).toThrow(`${file} lacks SUPPORT_URL.US, INTERCOM_API_KEY.GB.IOS for Production`);
});

test('a file that is no valid JSON is named in the error', () => {
  writeFileSync(file, '{ "app": { "URL_DOMAIN": } }');
  expect(() => readSettings(file)).toThrow(`${file} can't be read: Unexpected token`);
});
