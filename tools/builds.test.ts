/** @jest-environment node */
import {readFileSync} from 'node:fs';
import {buildNames, root} from './exportApp';

const read = (build: string) =>
  JSON.parse(readFileSync(`${root}/builds/${build}.json`, 'utf8')) as Record<string, string>;
const keysOf = (build: string) => Object.keys(read(build));

test.each(buildNames())('the build %s has its own name, and says all that the others say', build => {
  expect(read(build).BANK_ID).toBe(build);
  // Sets ignore order and repeats. A key that some builds lack fails the test for those builds,
  // not for the ones that have it.
  expect(new Set(keysOf(build))).toEqual(new Set(buildNames().flatMap(keysOf)));
});
