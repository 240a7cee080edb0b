const {defineConfig, globalIgnores} = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const reactHooks = require('eslint-plugin-react-hooks');
const missingFromHermes = require('./tools/phones/missingFromHermes');

const hermesMessage = 'Hermes, the JavaScript engine on phones, does not have this.';

module.exports = defineConfig([
  globalIgnores([
    '**/*.json',
    'dist/',
    'android/',
    'ios/',
    'gallery/',
    'test-results/',
    '.expo/',
    'src/theme/images.ts',
  ]),
  expo,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: {'react-hooks': reactHooks},
    rules: {
      // React Compiler silently skips a component that breaks these rules, so they are errors.
      ...reactHooks.configs['recommended-latest'].rules,
      'react-hooks/todo': 'error', // syntax that the compiler does not support
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-unused-vars': ['error', {argsIgnorePattern: '^_', ignoreRestSiblings: true}],
      'no-console': ['error', {allow: ['debug']}],
      'import/no-cycle': 'off', // dependency-cruiser checks for cycles
      'import/namespace': 'off', // slow, and the type check covers it
      'import/no-duplicates': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'Property[key.name=/^(margin|padding|border)(Left|Right)(Width|Color)?$|^border(Top|Bottom)(Left|Right)Radius$/]',
          message: 'Use start and end: the layout is mirrored in right-to-left languages.',
        },
        {
          selector: "CallExpression[callee.name='makeStyles'] Property[key.name=/^(left|right)$/]",
          message: 'Use start and end: the layout is mirrored in right-to-left languages.',
        },
        {
          selector:
            "CallExpression[callee.name='debugLog'] MemberExpression[property.name=/token|password|email|phone/i]",
          message: 'Do not log personal data or secrets.',
        },
      ],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react',
              importNames: ['useMemo', 'useCallback', 'memo'],
              message: 'React Compiler memoises automatically.',
            },
            {
              name: 'react-native',
              importNames: ['Alert'],
              message: 'Use showAlert: Alert does not work in the browser.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.*', '**/*.test.*'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...missingFromHermes.globals.map(name => ({name, message: hermesMessage})),
      ],
      'no-restricted-properties': [
        'error',
        ...Object.entries(missingFromHermes.staticMembers).flatMap(([object, properties]) =>
          properties.map(property => ({object, property, message: hermesMessage})),
        ),
        ...missingFromHermes.arrayMethods.map(property => ({property, message: hermesMessage})),
      ],
    },
  },
  {
    files: ['tools/**', 'sandbox/**', 'e2e/**', 'config/**', '*.js', '*.ts'],
    rules: {'no-console': 'off', 'react-hooks/rules-of-hooks': 'off'},
  },
]);
