import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** What a file or a class itself can keep while the app runs. Filled lists and tables don't change: they are fine. */
const STATE_OF_A_FILE = [
  ...['Program', 'ExportNamedDeclaration'].flatMap(place => [
    `${place} > VariableDeclaration[kind="let"]`,
    ...[
      'NewExpression[callee.name=/^(Observable|Loadable|Pages|Form)$/]',
      'NewExpression[callee.name=/^(Map|Set)$/][arguments.length=0]',
      'ObjectExpression[properties.length=0]',
      'ArrayExpression[elements.length=0]',
    ].map(value => `${place} > VariableDeclaration > VariableDeclarator > ${value}`),
  ]),
  'PropertyDefinition[static=true][readonly!=true][key.name!="contextType"]',
];

/** Files whose own variables may outlive a logout, with what they hold. */
const KEEP_NOTHING_OF_A_CUSTOMER = [
  'src/components/basics/Later.tsx', // what waits to be drawn
  'src/components/inputs/formField/rules.ts', // the engine for patterns
  'src/components/lists/SwipeRow.tsx', // the row that is open
  'src/components/overlays/InAppNotification.tsx', // the notices in view
  'src/core/configuration/clientConfiguration.ts', // when the settings are loaded
  'src/core/menus/launcherShortcuts.ts', // whether a shortcut is opening its screen
  'src/core/navigation/navigationLock.ts', // the lock
  'src/domain/contacts/ContactUtils.ts', // a count of changes
  'src/domain/notifications/PushNotificationManager.ts', // a message that was tapped opens on the next screen, whoever is logged in
  'src/domain/otp/smsCodes.ts', // the fields in view that wait for a code
  'src/screens/login/launcherShortcuts.ts', // whether shortcuts are followed
];

export default tseslint.config(
  {ignores: ['dist/', 'tools/artwork/', '**/*.js', '**/*.mjs', '**/*.cjs']},
  ...tseslint.configs.recommendedTypeChecked,
  hooks.configs.flat['recommended-latest'],
  {
    languageOptions: {parserOptions: {projectService: true, tsconfigRootDir: import.meta.dirname}},
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', {fixStyle: 'inline-type-imports'}],
      '@typescript-eslint/no-misused-promises': ['error', {checksVoidReturn: {attributes: false}}],
      // Pictures and fonts come through the bundler's `require`.
      '@typescript-eslint/no-require-imports': ['error', {allow: ['\\.(png|ttf|json|svg)$']}],
      '@typescript-eslint/switch-exhaustiveness-check': ['error', {considerDefaultExhaustiveForUnions: true}],
      'no-console': 'error',
      'no-restricted-properties': [
        'error',
        {property: 'toSorted', message: 'Phones don’t have it. Copy the list and sort the copy.'},
      ],
    },
  },
  {
    files: ['src/{app,screens,components,core,domain}/**'],
    ignores: ['**/*.test.*', ...KEEP_NOTHING_OF_A_CUSTOMER],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...STATE_OF_A_FILE.map(selector => ({
          selector,
          message:
            'A logout doesn’t empty this. Keep what belongs to a customer in GlobalStore; files that keep nothing of one are listed in eslint.config.mjs.',
        })),
      ],
    },
  },
  {
    files: ['bank/**', 'tools/**', 'e2e/**'],
    rules: {'no-console': 'off'},
  },
);
