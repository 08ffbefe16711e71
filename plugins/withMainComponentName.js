const {withAppDelegate, withMainActivity} = require('expo/config-plugins');

/** Makes both native projects start the component that the app registers under `name`, not Expo's "main". */
module.exports = function withMainComponentName(config, name) {
  const write = (place, text) => (project) => {
    const {contents, path} = project.modResults;
    const named = contents.replace(place, text);
    if (!named.includes(text)) throw new Error(`Can't find where ${path} names the first component`);
    project.modResults.contents = named;
    return project;
  };
  const android = 'getMainComponentName(): String =';
  const [iosClass, iosWindow] = ['ExpoReactNativeFactoryProvider {\n', '  var window: UIWindow?'];
  const iosName = `  let reactNativeFactoryModuleName = "${name}"\n`;
  const nameForScenes = write(iosClass + iosWindow, iosClass + iosName + iosWindow);
  // Without scenes the app starts the component itself.
  const nameAtStart = write('withModuleName: "main"', `withModuleName: "${name}"`);

  return withAppDelegate(withMainActivity(config, write(`${android} "main"`, `${android} "${name}"`)), (project) =>
    (project.modResults.contents.includes(iosClass) ? nameForScenes : nameAtStart)(project),
  );
};
