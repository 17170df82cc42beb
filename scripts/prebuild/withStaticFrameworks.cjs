const { CodeGenerator, withPodfile, withPodfileProperties } = require('expo/config-plugins');

/**
 * Firebase's iOS libraries are written in Swift and can be linked only as frameworks. As Swift packages
 * they would be linked once for each part, which ends the build, so they come as pods.
 */
module.exports = (config) =>
  withPodfile(
    withPodfileProperties(config, (mod) => {
      mod.modResults['ios.useFrameworks'] = 'static';
      return mod;
    }),
    (mod) => {
      const { contents } = CodeGenerator.mergeContents({
        src: mod.modResults.contents,
        newSrc: '$RNFirebaseDisableSPM = true',
        tag: 'firebase-as-pods',
        anchor: 'prepare_react_native_project!',
        offset: 1,
        comment: '#',
      });
      mod.modResults.contents = contents;
      return mod;
    },
  );
