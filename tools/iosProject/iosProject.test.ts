/** @jest-environment node */
import {IOSConfig} from 'expo/config-plugins';
import {readFileSync, rmSync} from 'node:fs';
import {generateProject} from '../generateProject';
import en from './en.json';
import fa from './fa.json';

test('an iPhone asks for nothing in words of a library’s', () => {
  const folder = generateProject('narvan', 'ios');
  const file = readFileSync(IOSConfig.Paths.getInfoPlistPath(folder), 'utf8');
  const asked = file.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>(.+)</g);
  expect(Object.fromEntries([...asked].map(([, key, text]) => [key, text]))).toEqual(fa.ios);
  expect(Object.keys(en.ios)).toEqual(Object.keys(fa.ios));
  rmSync(folder, {recursive: true});
}, 120_000);
