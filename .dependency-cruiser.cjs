// The folders from the bottom up. A folder may import at run time what stands before it; `import type` is free.
const layers = [
  ['core', '^src/framework/core/'],
  ['tables', '^src/tables/'],
  ['engine', '^src/engine/'],
  ['framework', '^src/framework/(?!core/)'],
  ['ui', '^src/ui/'],
  ['net', '^src/net/'],
  ['model', '^src/model/'],
  ['login', '^src/login/'],
  ['battle', '^src/battle/(?!sim/)'],
  ['main', '^src/main/'],
  ['features', '^src/features/'],
];
const help = 'Ask for it when you are called: a slot that the upper layer fills, a registry, or a model by name.';

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    ...layers.slice(0, -1).map(([name, path], index) => ({
      name: `${name}-imports-upwards`,
      comment: `src/${name} may not import a folder above it. ${help}`,
      severity: 'error',
      from: { path, pathNot: '\\.(test|contribution)\\.ts$' },
      to: { path: layers.slice(index + 1).map(([, upper]) => upper) },
    })),
    {
      name: 'battle-simulation-stands-alone',
      comment: 'The simulation may import only framework/core and tables, so that it runs without a screen.',
      severity: 'error',
      from: { path: '^src/battle/sim/', pathNot: '\\.test\\.ts$' },
      to: { path: '^src/', pathNot: '^src/(battle/sim|framework/core|tables)/' },
    },
    {
      name: 'only-render-draws',
      comment: 'Only src/engine/render may import the rendering library.',
      severity: 'error',
      from: { path: '^(src|sandbox)/', pathNot: '^src/engine/render/' },
      to: { path: 'node_modules/pixi\\.js' },
    },
    {
      name: 'client-without-sandbox',
      comment: 'The client never imports the local world; it talks to it over HTTP and the socket.',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.ts$' },
      to: { path: '^(sandbox|test|e2e)/' },
    },
    {
      name: 'no-import-cycle',
      comment: 'A base class inside an import cycle is undefined while modules load. Import the type only, or ask late.',
      severity: 'error',
      from: { path: '^(src|sandbox)/' },
      to: { circular: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: false,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.js', '.json'], conditionNames: ['import', 'default'] },
  },
};
