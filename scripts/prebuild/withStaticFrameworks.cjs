const { withPodfileProperties } = require('expo/config-plugins');

/** Firebase's iOS libraries are written in Swift and can be linked only as frameworks. */
module.exports = (config) =>
  withPodfileProperties(config, (mod) => {
    mod.modResults['ios.useFrameworks'] = 'static';
    return mod;
  });
