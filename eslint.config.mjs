import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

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
    ignores: ['**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...['Program', 'ExportNamedDeclaration'].map(place => ({
          selector: `${place} > VariableDeclaration > VariableDeclarator > NewExpression[callee.name=/^(Observable|Loadable|Pages|Form|Map)$/]`,
          message: 'A logout doesn’t empty this. Keep what belongs to a customer in GlobalStore.',
        })),
      ],
    },
  },
  {
    files: ['bank/**', 'tools/**', 'e2e/**'],
    rules: {'no-console': 'off'},
  },
);
