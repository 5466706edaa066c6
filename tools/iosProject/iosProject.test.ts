/** @jest-environment node */
import {IOSConfig} from 'expo/config-plugins';
import {readFileSync, rmSync} from 'node:fs';
import path from 'node:path';
import {generateProject} from '../generateProject';
import en from './en.json';
import fa from './fa.json';

let folder = '';

// One project serves all the tests, so they must only read it. Prebuild may take longer than
// Jest's usual five seconds.
beforeAll(() => {
  folder = generateProject('sepidar', 'ios');
}, 120_000);

afterAll(() => rmSync(folder, {recursive: true}));

test('an iPhone asks for nothing in words of a library’s', () => {
  const file = readFileSync(IOSConfig.Paths.getInfoPlistPath(folder), 'utf8');
  const asked = file.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>(.+)</g);
  // Comparing the whole object also catches a key that fa.json doesn't have.
  expect(Object.fromEntries([...asked].map(([, key, text]) => [key, text]))).toEqual(fa.ios);
  // Arrays are compared in order, so both languages must list the same keys in the same sequence.
  expect(Object.keys(en.ios)).toEqual(Object.keys(fa.ios));
});

test('what is our own in the iPhone’s project is compiled, and starts before the app', () => {
  const project = readFileSync(IOSConfig.Paths.getPBXProjectPath(folder), 'utf8');
  // A file that the project merely refers to has no "in Sources" entry, and wouldn't be compiled.
  for (const file of ['EarlierInstallation', 'RecentApps', 'SceneDelegate'])
    expect(project).toContain(`${file}.swift in Sources */,`);
  // Cuts the text at the first "return super.", so a call inserted below it isn't found.
  const start = readFileSync(IOSConfig.Paths.getAppDelegate(folder).path, 'utf8').split('return super.')[0];
  for (const call of ['forgetEarlierInstallation()', 'RecentApps.hide()']) expect(start).toContain(call);
  expect(readFileSync(IOSConfig.Paths.getInfoPlistPath(folder), 'utf8')).toContain('>SceneDelegate</string>');
});

test('Xcode takes the code of the build that the project belongs to', () => {
  // The line breaks on both sides make the whole line match, not just its beginning.
  expect(readFileSync(path.join(folder, 'ios/.xcode.env'), 'utf8')).toContain('\nexport BUILD=sepidar\n');
});
