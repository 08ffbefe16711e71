const {withAppDelegate, withMainActivity} = require('expo/config-plugins');

// Expo's native projects start a component called "main".
const EXPO_NAME = /(getMainComponentName\(\): String = |withModuleName: )"main"/;

/** Makes both native projects start the component that the app registers under `name`. */
module.exports = function withMainComponentName(config, name) {
  const rename = (project) => {
    const {contents, path} = project.modResults;
    const renamed = contents.replace(EXPO_NAME, `$1"${name}"`);
    if (!renamed.includes(`"${name}"`)) throw new Error(`Can't find the name of the first component in ${path}`);
    project.modResults.contents = renamed;
    return project;
  };

  return withAppDelegate(withMainActivity(config, rename), rename);
};
