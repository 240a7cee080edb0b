const {defineConfig, globalIgnores} = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const reactHooks = require('eslint-plugin-react-hooks');

module.exports = defineConfig([
  globalIgnores(['**/*.json', 'dist/', 'android/', 'ios/', 'gallery/', '.expo/', 'src/theme/images.ts']),
  expo,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: {'react-hooks': reactHooks},
    rules: {
      // The compiler skips a faulty component without a word: its rules are errors.
      ...reactHooks.configs['recommended-latest'].rules,
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-unused-vars': ['error', {argsIgnorePattern: '^_', ignoreRestSiblings: true}],
      'no-console': ['error', {allow: ['debug']}],
      'import/no-cycle': 'off', // dependency-cruiser looks after the layers
      'import/namespace': 'off', // the type check knows, and this took most of the time
      'import/no-duplicates': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'Property[key.name=/^(margin|padding|border)(Left|Right)(Width|Color)?$|^border(Top|Bottom)(Left|Right)Radius$/]',
          message: 'Use start and end: the layout turns round in Arabic.',
        },
        {
          selector: "CallExpression[callee.name='makeStyles'] Property[key.name=/^(left|right)$/]",
          message: 'Use start and end: the layout turns round in Arabic.',
        },
        {
          selector:
            "CallExpression[callee.name='debugLine'] MemberExpression[property.name=/token|password|email|phone/i]",
          message: 'Log plain facts, never people or secrets.',
        },
      ],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react',
              importNames: ['useMemo', 'useCallback', 'memo'],
              message: 'The compiler does this.',
            },
            {
              name: 'react-native',
              importNames: ['Alert'],
              message: 'Use showAlert: a browser draws no native alert.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['tools/**', 'sandbox/**', 'e2e/**', 'config/**', '*.js', '*.ts'],
    rules: {'no-console': 'off', 'react-hooks/rules-of-hooks': 'off'},
  },
]);
