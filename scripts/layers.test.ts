import { expect, test } from 'vitest';
import { layerProblem, runtimeImports } from './layers';

test('an import is found unless it is a type alone', () => {
  const source = `
    import type { Node } from '#engine/scene/Node';
    import { Pool, type Recyclable } from '../core/Pool';
    export type { Sample } from './Sample';
    export * from '#ui/layout/bind';
    import 'pixi.js';
  `;
  expect(runtimeImports('src/framework/loader/Loader.ts', source)).toEqual([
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
