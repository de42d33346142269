import { expect, test } from 'vitest';
import { offeredProblems } from './checks/offeredProblems';
import { layerProblem, mentionsIn, problemsOf, runtimeImports } from './layers';

test('an import is found unless it is a type alone', () => {
  const source = `
    import type { Node } from '#engine/scene/Node';
    import { Pool, type Recyclable } from '../core/Pool';
    export type { Sample } from './Sample';
    export * from '#ui/layout/bind';
    import 'pixi.js';
  `;
  expect([...runtimeImports('src/framework/loader/Loader.ts', source).values()]).toEqual([
    'src/framework/core/Pool.ts',
    'node_modules/pixi.js',
    'src/ui/layout/bind.ts',
  ]);
});

test.each([
  ['src/ui/base/CBaseWin.ts', 'src/framework/App.ts', true],
  ['src/framework/App.ts', 'src/ui/base/CBaseWin.ts', false],
  ['src/framework/core/Timer.ts', 'src/framework/App.ts', false],
  ['src/battle/sim/Unit.ts', 'src/tables/SkillLO.ts', true],
  ['src/battle/sim/Unit.ts', 'src/engine/scene/Node.ts', false],
  ['src/features/mail/view/EmailWin.ts', 'src/features/guild/GuildModule.ts', true],
  ['src/battle/modes/dungeon.contribution.ts', 'src/main/MainUIMgr.ts', true],
  ['src/net/NetMgr.ts', 'sandbox/game/acceptPlayer.ts', false],
  ['src/engine/text/Label.ts', 'node_modules/pixi.js', false],
  ['src/engine/render/PixiBackend.ts', 'node_modules/pixi.js', true],
])('%s may import %s: %s', (from, to, isAllowed) => {
  expect(layerProblem(from, to) === null).toBe(isAllowed);
});

test.each([
  ['class A extends B {}', true],
  ['@B class A {}', true],
  ['export class A { static readonly size = B.size; }', true],
  ['const size = () => B.size; export const SIZES = [1, 2].map(size);', true],
  ['export class A { size = B.size; static get size(): B { return new B(); } }', false],
  ['export const rows: B[] = list(() => B, { B: other.B });', false],
])('across a cycle, %s is refused: %s', (code, isRefused) => {
  const sources = {
    'src/features/a/A.ts': `import { B } from '#features/b/B';\n${code}`,
    'src/features/b/B.ts': "import '../a/A';",
  };
  const problems = problemsOf(sources, ['a, b']);
  expect(problems).toEqual(isRefused ? [expect.stringMatching(/A\.ts:2 reads B .*→ src\/features\/b\/B\.ts/s)] : []);
});

test.each([
  ['../b/B', [], [/^a, b: .*a\/A\.ts\n {2}→ src\/features\/b\/B\.ts\n {2}→ src\/features\/a\/A\.ts/s]],
  ['../b/B', ['a, b'], []],
  ['./C', ['a, b'], [/^a, b is no circle/]],
])('a feature that imports %s while %j are known circles', (imported, known, expected) => {
  const sources = {
    'src/features/a/A.ts': `import '${imported}';`,
    'src/features/a/C.ts': "import './A';",
    'src/features/b/B.ts': "import '../a/A';",
  };
  expect(problemsOf(sources, known)).toEqual(expected.map((problem) => expect.stringMatching(problem)));
});

test('a view may extend its layout in a cycle, and the lower folders may have no cycle at all', () => {
  const sourcesIn = (folder: string) => ({
    [`${folder}/Win.ts`]: "import { WinH } from './Win.h'; class Win extends WinH {}",
    [`${folder}/Win.h.ts`]: "import { Win } from './Win'; export const WinH = bind(() => Win);",
  });
  expect(problemsOf(sourcesIn('src/main'))).toEqual([]);
  expect(problemsOf(sourcesIn('src/ui'))).toEqual([expect.stringContaining('→ src/ui/Win.h.ts')]);
});

test.each([
  ['export let count = 0;', true],
  ['export class A { private static count = 0; }', true],
  ['export class A { static readonly count = 0; declare static ins: A; size = 0; }', false],
  ['let count = 0;\nonReset(() => { count = 0; });', false],
])('in a feature, %s is refused: %s', (code, isRefused) => {
  const problems = problemsOf({ 'src/features/a/A.ts': code });
  expect(problems).toEqual(isRefused ? [expect.stringContaining('A.ts:1 count')] : []);
});

const OFFERED = '// Offered to servers, data and hosts: nothing in the game calls it.\n';

test.each([
  ['', "import type { A } from './A';", []],
  ['', '', ['src/ui/A.ts has no caller']],
  ['', `${OFFERED}import { A } from './A';`, ['src/ui/A.ts has no caller']],
  [OFFERED, '', []],
  [OFFERED, "import { A } from './A';", ['src/ui/A.ts is called by src/ui/B.ts']],
])('a file that begins with "%s" beside one with "%s": %j', (head, other, expected) => {
  const sources = {
    'src/ui/ui.contribution.ts': "import './B';",
    'src/ui/B.ts': other,
    'src/ui/A.ts': `${head}export class A {}`,
    'src/ui/A.test.ts': "import { A } from './A';",
  };
  expect(offeredProblems(sources, mentionsIn).map((problem) => problem.split('\n')[0])).toEqual(expected);
});
