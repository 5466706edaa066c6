/** Each folder of src may use those below it, never those above. */
const LAYERS = [
  'app',
  'screens',
  'components',
  'core',
  'domain',
  'server',
  'theme',
  'util',
  'i18n',
  'store',
  'platform',
];

module.exports = {
  forbidden: [
    ...LAYERS.slice(1).map((layer, index) => ({
      name: `${layer}-imports-upwards`,
      severity: 'error',
      from: {path: `^src/${layer}/`},
      to: {path: `^src/(${LAYERS.slice(0, index + 1).join('|')})/`},
    })),
    {name: 'circle', severity: 'error', from: {}, to: {circular: true}},
    {
      name: 'app-imports-tools',
      severity: 'error',
      from: {path: '^src/', pathNot: '\\.test\\.tsx?$'},
      to: {path: '^(bank|e2e|tools)/'},
    },
    {
      name: 'bank-shares-types-only',
      comment:
        'The sandbox bank speaks to the app over HTTP; of its code it shares the types and the key agreement.',
      severity: 'error',
      from: {path: '^bank/', pathNot: '^bank/testing/|\\.test\\.ts$'},
      to: {
        path: '^src/',
        pathNot: '^src/(server/services|platform/keyAgreement|i18n)/',
        dependencyTypesNot: ['type-only'],
      },
    },
    {
      name: 'stores-under-any-key',
      comment:
        'Store by listed keys: src/store/storage.ts, and src/store/KeyStoreUtils.ts for secrets. The login by fingerprint has a list of its own.',
      severity: 'error',
      from: {
        path: '^src/',
        pathNot:
          '\\.test\\.tsx?$|^src/(platform/|store/(storage|KeyStoreUtils)|domain/biometrics/credentials)',
      },
      to: {path: '^src/platform/(storage|secureStore)/'},
    },
    {
      name: 'feature-imports-feature',
      comment: 'What two features share belongs to src/components or src/domain.',
      severity: 'error',
      from: {path: '^src/screens/([^/]+)/'},
      to: {path: '^src/screens/', pathNot: '^src/screens/$1/'},
    },
  ],
  options: {
    doNotFollow: {path: 'node_modules'},
    tsPreCompilationDeps: true,
    tsConfig: {fileName: 'tsconfig.json'},
    enhancedResolveOptions: {extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json']},
  },
};
