const { readFileSync } = require('node:fs');
const path = require('node:path');
const readSettings = require('./settings/readSettings');

const ours = (file) => Boolean(file) && !file.includes('node_modules');

// Phones run animations on a thread of their own. Browsers don't, so their build leaves out the data for that.
const inBrowser = { omitNativeOnlyData: true, substituteWebPlatformChecks: true };

/** Tests have no separate bundles to load: in them `import()` becomes a `require()` that runs a moment later. */
const requireLater = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

/** `import text from 'package/file' with { type: 'text' }` puts a file into the build as it is. */
const importText = ({ template }) => ({
  visitor: {
    ImportDeclaration(declaration, { filename }) {
      const { attributes, specifiers, source } = declaration.node;
      if (attributes?.[0]?.value.value !== 'text') return;
      const file = require.resolve(source.value, { paths: [path.dirname(filename)] });
      const text = JSON.stringify(readFileSync(file, 'utf8'));
      declaration.replaceWith(template.statement.ast(`const ${specifiers[0].local.name} = ${text}`));
    },
  },
});

/**
 * Replaces the build's variables in the script with their values, since an over-the-air update brings nothing but the
 * script. All but test builds then leave out each `import()` that only runs in test builds.
 */
const inlineBuild = ({ types }) => ({
  visitor: {
    MemberExpression(path, { opts }) {
      const name = Object.keys(opts).find((each) => path.matchesPattern(`process.env.${each}`));
      if (name) path.replaceWith(types.stringLiteral(opts[name]));
    },
  },
});

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const { VARBO_TEST_BUILD = 'false', VARBO_OTA_VERSION = 'v1' } = process.env;
  const build = { VARBO_TEST_BUILD, VARBO_OTA_VERSION, VARBO_DEPLOYMENT: readSettings() };
  return {
    presets: [['babel-preset-expo', { web: { reanimated: false, worklets: false } }]],
    plugins: isWeb ? [['react-native-worklets/plugin', inBrowser]] : [],
    env: { test: { plugins: [requireLater] } },
    overrides: [{ test: ours, plugins: [['formatjs', { ast: true }], importText, [inlineBuild, build]] }],
  };
};
