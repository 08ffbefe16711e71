const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins');

/** Lets release builds for Android speak to a back end without a certificate, as debug builds do. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:usesCleartextTraffic'] = 'true';
    return project;
  });
