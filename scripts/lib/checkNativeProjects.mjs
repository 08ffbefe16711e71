import assert from 'node:assert/strict';
import {cpSync, existsSync, readFileSync, symlinkSync} from 'node:fs';
import {join} from 'node:path';
import {expo, projectRoot} from './run.mjs';

const INPUTS = ['package.json', 'app.config.ts', '.env', 'modules', 'plugins', 'assets', 'index.ts'];

const env = {BUILD_NUMBER: '42', SENTRY_ORG: 'tallimo', SENTRY_PROJECT: 'phones'};

/** What must stand in the files that `checkNativeSettings` can't see. */
const WRITTEN = {
  'android/app/build.gradle': ['versionCode 42\n', '"sentry.gradle"'],
  'android/app/src/main/java/com/tallimo/app/MainActivity.kt': [
    'getMainComponentName(): String = "TallimoApp"',
    'if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)\n    super.onCreate(null)',
    'override fun onNewIntent(intent: Intent) {',
  ],
  'ios/Tallimo/AppDelegate.swift': [
    'class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {',
    'let reactNativeFactoryModuleName = "TallimoApp"',
  ],
  'ios/Tallimo.xcodeproj/project.pbxproj': ['/scripts/sentry-xcode.sh'],
};

/** The phone apps can't be compiled everywhere, but their projects can be written into `folder`. */
export async function checkNativeProjects(folder) {
  for (const input of INPUTS.filter((name) => existsSync(join(projectRoot, name)))) {
    cpSync(join(projectRoot, input), join(folder, input), {recursive: true});
  }
  symlinkSync(join(projectRoot, 'node_modules'), join(folder, 'node_modules'));
  const result = await expo(['prebuild', '--no-install'], {cwd: folder, env});
  if (!result.ok) return result;

  try {
    for (const [file, texts] of Object.entries(WRITTEN)) {
      const contents = readFileSync(join(folder, file), 'utf8');
      for (const text of texts) assert(contents.includes(text), `${file} lacks ${text}`);
    }
    return result;
  } catch (error) {
    return {ok: false, output: error.message};
  }
}
