import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { pathToFileURL } from 'node:url';
import { parseSync } from 'vite';
import { circlesAcross, KNOWN_CIRCLES } from './checks/circlesAcross';
import { cycleProblems } from './checks/cycleProblems';
import { offeredProblems } from './checks/offeredProblems';
import { stateProblems } from './checks/stateProblems';

/** The folders from the bottom up. A folder may import at run time what stands before it; `import type` is free. */
const LAYERS = [
  'src/framework/core/',
  'src/tables/',
  'src/engine/',
  'src/framework/',
  'src/ui/',
  'src/net/',
  'src/model/',
  'src/login/',
  'src/battle/',
  'src/main/',
  'src/features/',
];
const ASK_LATE = 'Ask for it when you are called: a slot that the upper layer fills, a registry, or a model by name.';

/** Why `from` may not import `to` at run time, or null. Both are paths from the repository's folder. */
export function layerProblem(from: string, to: string): string | null {
  if (/^node_modules\/pixi\.js/.test(to)) {
    return from.startsWith('src/engine/render/') || !/^(src|sandbox)\//.test(from)
      ? null
      : 'Only src/engine/render may import the rendering library.';
  }
  if (!from.startsWith('src/') || /\.(test|play|bench|hints)\.ts$/.test(from)) return null;
  if (/^(sandbox|test|e2e)\//.test(to)) {
    return 'The client never imports the local world; it talks to it over HTTP and the socket.';
  }
  if (from.startsWith('src/battle/sim/') && !/^src\/(battle\/sim|framework\/core|tables)\//.test(to)) {
    return 'The simulation may import only framework/core and tables, so that it runs without a screen.';
  }
  // A contribution may import anything, since it registers its feature everywhere; so may files outside the layers.
  const [own, other] = [layerOf(from), layerOf(to)];
  if (from.endsWith('.contribution.ts') || own < 0 || other <= own) return null;
  return `${LAYERS[own]} may not import ${LAYERS[other]}, which stands above it. ${ASK_LATE}`;
}

/** The files that a source imports at run time: the path as it is written, and the one from the repository's folder. */
export function runtimeImports(file: string, source: string): Map<string, string> {
  const { staticImports, staticExports } = parseSync(file, source).module;
  const found: string[] = [];
  for (const each of staticImports) {
    if (!isTypeOnly(source, each.start)) found.push(each.moduleRequest.value);
  }
  for (const each of staticExports) {
    const request = each.entries[0]?.moduleRequest;
    if (request && !isTypeOnly(source, each.start)) found.push(request.value);
  }
  return new Map(found.map((specifier) => [specifier, resolve(file, specifier)]));
}

/** The files that a source names in any import, types included. */
export const mentionsIn = (file: string, source: string) =>
  Array.from(source.matchAll(/\b(?:from|import) ?\(?'([^']+)'/g), ([, specifier = '']) => resolve(file, specifier));

const isTypeOnly = (source: string, start: number) => /^(import|export)\s+type\b/.test(source.slice(start, start + 40));

/** The longest fitting prefix, so that src/framework/core/ goes before src/framework/. */
function layerOf(path: string): number {
  const fitting = LAYERS.filter((layer) => path.startsWith(layer));
  return LAYERS.indexOf(fitting.sort((a, b) => b.length - a.length)[0] ?? '');
}

const { imports } = JSON.parse(readFileSync('package.json', 'utf8')) as { imports: Record<string, string> };

function resolve(file: string, specifier: string): string {
  if (specifier.startsWith('.')) return withExtension(posix.join(posix.dirname(file), specifier));
  const [alias, ...rest] = specifier.split('/');
  const target = imports[`${alias}/*`];
  return target ? posix.normalize(target.replace('*', rest.join('/'))) : `node_modules/${specifier}`;
}

const withExtension = (path: string) => (/\.(ts|json|css)$/.test(path) ? path : `${path}.ts`);

/** Everything that is wrong with these sources, given by their paths. */
export function problemsOf(sources: Record<string, string>, knownCircles: readonly string[] = []): string[] {
  const files = new Map(
    Object.entries(sources).map(([file, source]) => [file, { source, imports: runtimeImports(file, source) }]),
  );
  const problems = [...files].flatMap(([file, { source, imports }]) => [
    ...[...imports.values()].flatMap((to) => {
      const problem = layerProblem(file, to);
      return problem ? [`${file} imports ${to}\n  ${problem}`] : [];
    }),
    ...stateProblems(file, source),
  ]);
  return [...problems, ...cycleProblems(files), ...circlesAcross(files, knownCircles)];
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const files = ['src', 'sandbox', 'test'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.ts'))
      .map((file) => `${folder}/${file.replaceAll('\\', '/')}`),
  );
  const sources = Object.fromEntries(files.map((file) => [file, readFileSync(file, 'utf8')]));
  const problems = [...problemsOf(sources, KNOWN_CIRCLES), ...offeredProblems(sources, mentionsIn)];
  if (problems.length) console.error(problems.join('\n'));
  console.log(`${files.length} files, ${problems.length} problems`);
  process.exitCode = problems.length ? 1 : 0;
}
