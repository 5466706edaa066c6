import {
  CodeGenerator,
  IOSConfig,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withPlugins,
  withPodfileProperties,
  type ConfigPlugin,
} from 'expo/config-plugins';
import {appendFileSync, readFileSync} from 'node:fs';
import path from 'node:path';

/** The push library can only be built among dynamic frameworks. */
const withFrameworks: ConfigPlugin = config =>
  withPodfileProperties(config, project => {
    project.modResults['ios.useFrameworks'] = 'dynamic';
    return project;
  });

/** Without it, Xcode would put the code of narvan into every build. */
const withBuildName: ConfigPlugin = config =>
  withDangerousMod(config, [
    'ios',
    project => {
      const file = path.join(project.modRequest.platformProjectRoot, '.xcode.env');
      appendFileSync(file, `\nexport BUILD=${config.slug}\n`);
      return project;
    },
  ]);

const withSource =
  (filePath: string): ConfigPlugin =>
  config =>
    IOSConfig.XcodeProjectFile.withBuildSourceFile(config, {
      filePath,
      contents: readFileSync(path.join(__dirname, filePath), 'utf8'),
      overwrite: true,
    });

/** Inserts lines of Swift above the line that matches `anchor`, and fails when there is none. */
const linesAt = (src: string, tag: string, anchor: RegExp, lines: string[]): string =>
  CodeGenerator.mergeContents({tag, src, comment: '//', anchor, offset: 0, newSrc: lines.join('\n')})
    .contents;

/**
 * Since iOS 27, an app gets its window from a scene, so Expo's scene delegate starts React Native. The template of Expo
 * 57 does it in the app delegate instead; that of Expo 58 no longer does.
 */
const withScene: ConfigPlugin = config => {
  const inDelegate = withAppDelegate(config, project => {
    const {contents} = project.modResults;
    const started = contents
      .replace(/^#if .+\n +window = UIWindow\(.+\n[^#]+startReactNative\([^#]+#endif\n/m, '')
      .replace(
        'AppDelegate: ExpoAppDelegate {',
        'AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {',
      );
    if (/UIWindow\(|startReactNative/.test(started) || !started.includes('ExpoReactNativeFactoryProvider'))
      throw new Error('Expo starts the app in another way now: look at withScene.');
    project.modResults.contents = started;
    return project;
  });
  return withInfoPlist(inDelegate, project => {
    project.modResults.UIApplicationSceneManifest = {
      UIApplicationSupportsMultipleScenes: false,
      UISceneConfigurations: {
        UIWindowSceneSessionRoleApplication: [
          {UISceneConfigurationName: 'Default Configuration', UISceneDelegateClassName: 'SceneDelegate'},
        ],
      },
    };
    return project;
  });
};

/** The app has no window yet, and nothing of it runs. */
const START = /return super\.application\(application, didFinishLaunchingWithOptions/;

const withNativeParts: ConfigPlugin = config =>
  withAppDelegate(config, project => {
    project.modResults.contents = linesAt(project.modResults.contents, 'start', START, [
      '    forgetEarlierInstallation()',
      '    RecentApps.hide()',
      // Otherwise, the system keeps the bank's answers on the phone.
      '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)',
    ]);
    return project;
  });

/**
 * Connects the app with the bank's push project, if the build has one. The push library's own plugin would do it as
 * well, but then Android's project couldn't be written without a file of its own.
 */
const withPushProject: ConfigPlugin = config =>
  config.ios?.googleServicesFile
    ? withAppDelegate(config, project => {
        const imported = linesAt(project.modResults.contents, 'push-import', /^import React$/, [
          'import FirebaseCore',
        ]);
        project.modResults.contents = linesAt(imported, 'push-start', START, ['    FirebaseApp.configure()']);
        return project;
      })
    : config;

/** What the bank's app needs of its iPhone project beyond what Expo and the libraries write by themselves. */
const withIosProject: ConfigPlugin = config =>
  withPlugins(config, [
    withFrameworks,
    withBuildName,
    withSource('EarlierInstallation.swift'),
    withSource('RecentApps.swift'),
    withSource('SceneDelegate.swift'),
    withScene,
    withNativeParts,
    withPushProject,
  ]);

export default withIosProject;
