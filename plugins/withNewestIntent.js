const {AndroidConfig, withMainActivity} = require('expo/config-plugins');

const IMPORTS = [
  'android.content.Intent',
  'expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener',
];
const START = '    super.onCreate(null)\n  }\n';
const NEWEST = `    // Android starts a rebuilt activity, or one from the list of recent apps, with the intent of its first start again.
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
${START}
  override fun onNewIntent(intent: Intent) {
    // Where a script that is still loading will look for the link.
    setIntent(intent)
    if (reactActivityDelegate.onNewIntent(intent)) return
    // Expo wasn't ready and has passed nothing on.
    super.onNewIntent(intent)
    ExpoNotificationLifecycleListener().onNewIntent(intent)
  }
`;

/** Lets a tapped link or message arrive when Android has ended the app in the background. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const {contents, path} = project.modResults;
    if (contents.includes(NEWEST)) return project;
    if (!contents.includes(START)) throw new Error(`Can't find where the activity starts in ${path}`);
    project.modResults.contents = AndroidConfig.CodeMod.addImports(contents.replace(START, NEWEST), IMPORTS, false);
    return project;
  });
