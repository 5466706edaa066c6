import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withMainApplication,
  withPlugins,
  type ConfigPlugin,
} from 'expo/config-plugins';
import {cpSync} from 'node:fs';
import path from 'node:path';

/** Where the files beside this one belong in the generated project. */
const FILES = {
  'BankHttpClient.kt': 'src/main/java/com/kolva/http/BankHttpClient.kt',
  'RecentApps.kt': 'src/main/java/com/kolva/window/RecentApps.kt',
  'WebPages.kt': 'src/main/java/com/kolva/web/WebPages.kt',
  'bank.gradle': 'bank.gradle',
  'data_extraction_rules.xml': 'src/main/res/xml/data_extraction_rules.xml',
};

const withFiles: ConfigPlugin = config =>
  withDangerousMod(config, [
    'android',
    project => {
      const app = path.join(project.modRequest.platformProjectRoot, 'app');
      for (const [file, place] of Object.entries(FILES))
        cpSync(path.join(__dirname, file), path.join(app, place));
      return project;
    },
  ]);

/** Inserts lines of Kotlin above the line that matches `anchor`, and fails when there is none. */
const linesAt = (src: string, tag: string, anchor: RegExp, lines: string[]): string =>
  CodeGenerator.mergeContents({tag, src, comment: '    //', anchor, offset: 0, newSrc: lines.join('\n')})
    .contents;

const withNativeParts: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const atStart = linesAt(project.modResults.contents, 'start', /loadReactNative\(this\)/, [
      '    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(com.kolva.http.BankHttpClient)',
      '    registerActivityLifecycleCallbacks(com.kolva.window.RecentApps)',
      // The app is drawn for light phones only: so must be what the system draws in it, such as its own buttons.
      '    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)',
      '    com.kolva.web.forgetPhotographs(this)',
    ]);
    project.modResults.contents = linesAt(atStart, 'packages', /Packages that cannot be autolinked/, [
      '          add(0, com.kolva.web.WebPages())',
    ]);
    return project;
  });

const withBuildFile: ConfigPlugin = config =>
  withAppBuildGradle(config, project => {
    const lines = `ext.bankBuild = '${config.slug}'\napply from: 'bank.gradle'\n`;
    if (!project.modResults.contents.includes(lines)) project.modResults.contents += `\n${lines}`;
    return project;
  });

const withManifest: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    // Without it, a tablet turns and stretches the app, which is drawn for an upright phone.
    Object.assign(application, {
      property: {
        $: {
          'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
          'android:value': 'true',
        },
      },
    });
    // Up to Android 10, another app could otherwise lay a false login page over this one in the list of recent apps.
    Object.assign(AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$, {
      'android:taskAffinity': '',
    });
    // Up to Android 9, taking a photo for a form needs this permission. The libraries ask for it on later versions,
    // too.
    const storage = {
      'android:name': 'android.permission.WRITE_EXTERNAL_STORAGE',
      'android:maxSdkVersion': '28',
      'tools:replace': 'android:maxSdkVersion',
    };
    const {manifest} = project.modResults;
    const others = manifest['uses-permission']?.filter(
      ({$}) => $['android:name'] !== storage['android:name'],
    );
    manifest['uses-permission'] = [...(others ?? []), {$: storage}];
    return project;
  });

/** What the bank's app needs of its Android project beyond what Expo and the libraries write by themselves. */
const withAndroidProject: ConfigPlugin = config =>
  withPlugins(config, [withFiles, withNativeParts, withBuildFile, withManifest]);

export default withAndroidProject;
