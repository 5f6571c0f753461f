const fs = require('node:fs');
const path = require('node:path');

const TESTS = ['Development', 'SIT', 'Staging'];

/**
 * The settings that a build gets, from the file named by VARBO_SETTINGS or else local.json. In its `environments`,
 * `all` is for all four, `tests` for all but Production, and an environment's own settings override both. The result is
 * one JSON text, which the build puts into the app's script.
 */
module.exports = function readSettings(file = process.env.VARBO_SETTINGS) {
  const local = parse(path.join(__dirname, 'local.json'));
  const given = file ? parse(path.resolve(__dirname, '..', file)) : local;
  const environments = Object.fromEntries(
    [...TESTS, 'Production'].map((name) => [name, environmentOf(given.environments, name)]),
  );
  const missing = findMissing(local.app, given.app);
  for (const [name, environment] of Object.entries(environments)) {
    const expected = environmentOf(local.environments, name);
    missing.push(...findMissing(expected, environment).map((key) => `${key} for ${name}`));
  }
  if (missing.length > 0) throw new Error(`${file} lacks ${missing.join(', ')}`);
  return JSON.stringify({ app: given.app, environments });
};

function parse(file) {
  try {
    return JSON.parse(fs.readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`${file} can't be read: ${error.message}`);
  }
}

function environmentOf({ all, tests, ...own } = {}, name) {
  return { ...all, ...(TESTS.includes(name) && tests), ...own[name] };
}

/** The names of what the local settings have and the given ones don't, such as INTERCOM_API_KEY.GB.IOS. */
function findMissing(expected, given) {
  return Object.entries(expected).flatMap(([key, value]) => {
    if (given?.[key] === undefined) return [key];
    const isRecord = typeof value === 'object' && value !== null;
    return isRecord ? findMissing(value, given[key]).map((inner) => `${key}.${inner}`) : [];
  });
}
