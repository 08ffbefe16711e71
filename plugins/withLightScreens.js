const {AndroidConfig, withAndroidStyles, withMainApplication} = require('expo/config-plugins');

const LIBRARY = 'androidx.appcompat.app.AppCompatDelegate';
const NO_NIGHT_MODE = `    ${LIBRARY}.setDefaultNightMode(${LIBRARY}.MODE_NIGHT_NO)\n`;
const START = 'super.onCreate()\n';

/** Keeps Android's dark mode off the app's light pages, which would get white texts and white signs above them. */
module.exports = function withLightScreens(config) {
  const darkenSigns = (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:windowLightStatusBar',
      value: 'true',
    });
    return project;
  };
  const endNightMode = (project) => {
    const {contents, path} = project.modResults;
    if (!contents.includes(START)) throw new Error(`Can't find where the app starts in ${path}`);
    project.modResults.contents = contents.replace(NO_NIGHT_MODE, '').replace(START, `$&${NO_NIGHT_MODE}`);
    return project;
  };

  return withMainApplication(withAndroidStyles(config, darkenSigns), endNightMode);
};
