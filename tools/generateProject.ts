/*
 * Puts together a temporary folder with what Expo's prebuild reads, and runs prebuild there, so
 * that the native project isn't written into the repository.
 */
import {execFileSync} from 'node:child_process';
import {cpSync, mkdtempSync, symlinkSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';

export const root = path.resolve(__dirname, '..');

/** Writes a build's native project, as `npx expo prebuild` does, into a new folder that the caller removes. */
export const generateProject = (build: string, platform: 'android' | 'ios'): string => {
  const folder = mkdtempSync(path.join(tmpdir(), `${build}-${platform}-`));
  // These are links, not copies: whatever writes through them changes the repository itself.
  for (const name of ['node_modules', 'src', 'builds', 'tools'])
    symlinkSync(path.join(root, name), path.join(folder, name));
  for (const name of ['app.config.ts', 'package.json'])
    cpSync(path.join(root, name), path.join(folder, name));
  const cli = path.join(root, 'node_modules/expo/bin/cli');
  // Blocks until prebuild ends, and throws if it fails. BUILD follows process.env, so it replaces
  // one set in the shell.
  execFileSync(process.execPath, [cli, 'prebuild', '--platform', platform, '--no-install'], {
    cwd: folder,
    env: {...process.env, BUILD: build, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'},
    stdio: 'pipe',
  });
  return folder;
};
