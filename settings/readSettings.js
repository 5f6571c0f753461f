const fs = require('node:fs');
const path = require('node:path');

const TESTS = ['Development', 'SIT', 'Staging'];

/**
 * The settings that a build gets: the file named by VARBO_SETTINGS, else local.json. A file holds `app` and
 * `environments`: `all` holds for the four environments, `tests` for those but Production; what an environment
 * says itself comes last. They come as one JSON text, since the build would turn a null among them into a record.
 */
module.exports = function readSettings(file = process.env.VARBO_SETTINGS) {
  const local = parse(path.join(__dirname, 'local.json'));
  const given = file ? parse(path.resolve(file)) : local;
  const environments = Object.fromEntries(
    [...TESTS, 'Production'].map((name) => [name, environmentOf(given.environments, name)]),
  );
  refuseMissing('app', local.app, given.app);
  for (const [name, environment] of Object.entries(environments)) {
    refuseMissing(name, environmentOf(local.environments, name), environment);
  }
  return JSON.stringify({ app: given.app, environments });
};

function parse(file) {
  return JSON.parse(fs.readFileSync(file, 'utf8'));
}

function environmentOf({ all, tests, ...own }, name) {
  return { ...all, ...(TESTS.includes(name) && tests), ...own[name] };
}

function refuseMissing(name, expected, given = {}) {
  const missing = Object.keys(expected).filter((key) => !(key in given));
  if (missing.length > 0) throw new Error(`The settings lack ${missing.join(', ')} for ${name}`);
}
