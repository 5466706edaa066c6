import {
  CodeGenerator,
  withAppDelegate,
  withPlugins,
  withPodfileProperties,
  type ConfigPlugin,
} from 'expo/config-plugins';

/** The push library can only be built among dynamic frameworks. */
const withFrameworks: ConfigPlugin = config =>
  withPodfileProperties(config, project => {
    project.modResults['ios.useFrameworks'] = 'dynamic';
    return project;
  });

/**
 * Connects the app with the bank's push project, if the build has one. The push library's own plugin would do it as
 * well, but then Android's project couldn't be written without a file of its own.
 */
const withPushProject: ConfigPlugin = config =>
  config.ios?.googleServicesFile
    ? withAppDelegate(config, project => {
        const insert = (src: string, tag: string, anchor: RegExp, newSrc: string): string =>
          CodeGenerator.mergeContents({tag, src, comment: '//', anchor, offset: 0, newSrc}).contents;
        const imported = insert(
          project.modResults.contents,
          'push-import',
          /^import React$/,
          'import FirebaseCore',
        );
        project.modResults.contents = insert(
          imported,
          'push-start',
          /factory\.startReactNative\(/,
          '    FirebaseApp.configure()',
        );
        return project;
      })
    : config;

/** What the bank's app needs of its iPhone project beyond what Expo and the libraries write by themselves. */
const withIosProject: ConfigPlugin = config => withPlugins(config, [withFrameworks, withPushProject]);

export default withIosProject;
