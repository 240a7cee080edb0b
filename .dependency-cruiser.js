/** From top to bottom. A layer may use those below it, never those above. */
const layers = [
  'app',
  'navigation',
  'screens',
  'printing',
  'components',
  'models',
  'theme',
  'actions',
  'api',
  'store',
  'domain',
  'languages',
  'platform',
  'utils',
];

// Names of routes, their parameters and one function: moving on is everybody's business.
const moving = '^src/navigation/(routes|params|navigate)\\.ts$';

const upwards = layers.slice(1).map((layer, i) => ({
  name: `${layer}-looks-down`,
  comment: `${layer}/ uses only what stands below it`,
  severity: 'error',
  from: {path: `^src/${layer}/`, pathNot: moving},
  to: {path: `^src/(${layers.slice(0, i + 1).join('|')})/`, pathNot: moving},
}));

module.exports = {
  forbidden: [
    {name: 'no-circles', severity: 'error', from: {}, to: {circular: true}},
    {
      name: 'screens-keep-apart',
      severity: 'error',
      from: {path: '^src/screens/([^/]+)/'},
      to: {path: '^src/screens/', pathNot: '^src/screens/$1/'},
    },
    {
      name: 'only-actions-call-the-back-end',
      severity: 'error',
      from: {path: '^src/', pathNot: '^src/(api|actions|app)/'},
      to: {path: '^src/api/(client|endpoint|endpoints|headers)\\.ts$'},
    },
    {
      name: 'the-app-knows-no-sandbox',
      severity: 'error',
      from: {path: '^src/', pathNot: '\\.test\\.tsx?$'},
      to: {path: '^(sandbox|tools|e2e)/'},
    },
    ...upwards,
  ],
  options: {
    doNotFollow: {path: 'node_modules'},
    exclude: {path: '\\.test\\.tsx?$'},
    tsConfig: {fileName: 'tsconfig.json'},
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {extensions: ['.ts', '.tsx', '.js', '.json']},
  },
};
