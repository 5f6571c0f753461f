const ours = (file) => Boolean(file) && !file.includes('node_modules');
module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [{ test: ours, plugins: [['formatjs', { ast: true }]] }],
  };
};
