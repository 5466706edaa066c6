import {spawnSync} from 'node:child_process';
import {buildNames, requireBuild, root} from './exportApp';
import {ensureNativeProject} from './nativeProject';

const [platform = '', ...args] = process.argv.slice(2);
const build = args[0]?.startsWith('-') === false ? args.shift()! : 'narvan';
requireBuild(build);

const env = {...process.env, BUILD: build, EXPO_NO_TELEMETRY: '1'};
/** Ends this process, too, when Expo fails: it has said why. */
const expo = (...options: string[]): void => {
  const {status} = spawnSync(process.execPath, ['node_modules/expo/bin/cli', ...options], {
    cwd: root,
    env,
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(status ?? 1);
};

ensureNativeProject({root, platform, build}, () => expo('prebuild', '--platform', platform));
// A port for each build: otherwise, the app would get its code from a window that still serves another build.
const port = 8081 + buildNames().indexOf(build);
expo(`run:${platform}`, '--port', String(port), ...args);
