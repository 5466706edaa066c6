import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withDangerousMod,
  withMainApplication,
  withPlugins,
  type ConfigPlugin,
} from 'expo/config-plugins';
import {cpSync} from 'node:fs';
import path from 'node:path';

/** Where the files beside this one belong in the generated project. */
const FILES = {
  'BankHttpClient.kt': 'java/com/kolva/http/BankHttpClient.kt',
  'data_extraction_rules.xml': 'res/xml/data_extraction_rules.xml',
};

const withFiles: ConfigPlugin = config =>
  withDangerousMod(config, [
    'android',
    project => {
      const main = path.join(project.modRequest.platformProjectRoot, 'app/src/main');
      for (const [file, place] of Object.entries(FILES))
        cpSync(path.join(__dirname, file), path.join(main, place));
      return project;
    },
  ]);

const withHttpClient: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const {contents} = CodeGenerator.mergeContents({
      tag: 'http-client',
      src: project.modResults.contents,
      comment: '    //',
      anchor: /loadReactNative\(this\)/,
      offset: 0,
      newSrc:
        '    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(com.kolva.http.BankHttpClient)',
    });
    project.modResults.contents = contents;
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
    return project;
  });

/** What the bank's app needs of its Android project beyond what Expo and the libraries write by themselves. */
const withAndroidProject: ConfigPlugin = config =>
  withPlugins(config, [withFiles, withHttpClient, withManifest]);

export default withAndroidProject;
