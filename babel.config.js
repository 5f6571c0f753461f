const ours = (file) => Boolean(file) && !file.includes('node_modules');

// A browser has one thread for everything: what moves an animation to another one is left out there.
const inBrowser = { omitNativeOnlyData: true, substituteWebPlatformChecks: true };

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { reanimated: false, worklets: false } }]],
    plugins: isWeb ? [['react-native-worklets/plugin', inBrowser]] : [],
    overrides: [{ test: ours, plugins: [['formatjs', { ast: true }]] }],
  };
};
