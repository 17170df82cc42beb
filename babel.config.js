const { join } = require('node:path');

// Whole paths: a part of one would match packages too, and replace their components as well.
const foldersWithStyles = ['modules/app/src', 'platform'].map((folder) => join(__dirname, folder));

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      ['react-native-unistyles/plugin', { root: 'src', autoProcessPaths: foldersWithStyles }],
    ],
  };
};
