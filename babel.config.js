module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [['react-native-unistyles/plugin', { root: 'src' }]],
    env: { test: { plugins: [importByRequire] } },
  };
};

/** Jest cannot import on demand, so there `import()` is made of `require`, which the module plugin does. */
const importByRequire = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});
