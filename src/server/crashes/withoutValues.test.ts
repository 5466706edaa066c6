import {withoutValues} from './withoutValues';

const PLACES = '    at pay (address at index.android.bundle:1:2345)\n    at apply (native)';

test.each([
  [
    "TypeError: Cannot read property 'pan' of undefined",
    "TypeError: Cannot read property 'pan' of undefined",
  ],
  [
    "TypeError: Cannot read properties of null (reading 'map')",
    "TypeError: Cannot read properties of null (reading 'map')",
  ],
  ["ReferenceError: Property 'amount' doesn't exist", "ReferenceError: Property 'amount' doesn't exist"],
  [
    'Error: Minified React error #31; visit https://react.dev/errors/31?args[]=1234',
    'Error: Minified React error #31',
  ],
  ["TypeError: Cannot use 'in' operator to search for 'pin' in 1234", 'TypeError'],
  ['SyntaxError: Unexpected token \'s\', "{"pin":1234, secret" is not valid JSON', 'SyntaxError'],
  ["TypeError: Cannot read property '1234' of undefined", 'TypeError'],
  ['Error: The password is\nsecret\n  at home: 1234x', 'Error'],
  ['secret', ''],
])('of "%s" stays "%s"', (heading, harmless) => {
  expect(withoutValues(`${heading}\n${PLACES}`)).toBe([harmless, PLACES].filter(Boolean).join('\n'));
});

test('keeps the causes and places of a native error', () => {
  const places = '\tat com.bank.Pay.send(Pay.java:12)\n\tat java.lang.Thread.run(Native Method)';
  expect(
    withoutValues(
      `java.lang.RuntimeException: 1234\n${places}\nCaused by: java.io.IOException: secret\n${places}`,
    ),
  ).toBe(`java.lang.RuntimeException\n${places}\nCaused by: java.io.IOException\n${places}`);
});
