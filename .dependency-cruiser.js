/** From top to bottom. A layer may import only from the layers below it. */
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
  'routing',
  'domain',
  'languages',
  'platform',
  'utils',
];

const layerRules = layers.slice(1).map((layer, i) => ({
  name: `no-upward-imports-from-${layer}`,
  comment: `${layer}/ may import only from the layers below it`,
  severity: 'error',
  from: {path: `^src/${layer}/`},
  to: {path: `^src/(${layers.slice(0, i + 1).join('|')})/`},
}));

const NATIVE_PREVIEW_ROUTES = '^src/navigation/unrouted/previewRoutes\\.tsx$';

module.exports = {
  forbidden: [
    {name: 'no-circular-imports', severity: 'error', from: {}, to: {circular: true}},
    {
      name: 'no-imports-between-screen-areas',
      severity: 'error',
      from: {path: '^src/screens/([^/]+)/'},
      to: {path: '^src/screens/', pathNot: '^src/screens/$1/'},
    },
    {
      name: 'no-api-client-outside-actions',
      severity: 'error',
      from: {path: '^src/', pathNot: '^src/(api|actions|app)/'},
      to: {path: '^src/api/(client|endpoint|endpoints|headers)\\.ts$'},
    },
    {
      name: 'no-dev-code-in-app',
      severity: 'error',
      from: {path: '^src/', pathNot: '\\.test\\.tsx?$'},
      to: {path: '^(sandbox|tools|e2e)/'},
    },
    {
      name: 'no-unrouted-screens-in-native-bundles',
      comment: 'The only way into an unrouted/ folder is previewRoutes.web.tsx',
      severity: 'error',
      from: {path: ['^(?!.*/unrouted/)', NATIVE_PREVIEW_ROUTES]},
      to: {path: '/unrouted/', pathNot: NATIVE_PREVIEW_ROUTES},
    },
    ...layerRules,
  ],
  options: {
    doNotFollow: {path: 'node_modules'},
    exclude: {path: '\\.test\\.tsx?$'},
    tsConfig: {fileName: 'tsconfig.json'},
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {extensions: ['.ts', '.tsx', '.js', '.json']},
  },
};
