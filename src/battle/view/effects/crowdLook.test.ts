import { expect, test } from 'vitest';
import { EffectLayerType } from '../../sim/data/SkillEditorConfig';
import type { BattleRoom } from '../base/BattleRoom';
import { crowdLook } from './crowdLook';
import type { EffectData } from './EffectData';

function look(fighters: number, { isOwn = false, loop = false, layer = EffectLayerType.EffectUp } = {}) {
  const units = Array.from({ length: fighters }, () => ({ visible: true, type: 'PLAYER' }));
  const unitMgr = { attackPlayer: units[0], forEach: units.forEach.bind(units) };
  const data = { cfg: { loop, layer }, caster: units[isOwn ? 0 : 1] };
  return crowdLook({ type: { isCrowded: true }, unitMgr } as never as BattleRoom, data as never as EffectData);
}

test('effects are paler and smaller with more fighters, those of the player’s own fighter least', () => {
  expect(look(2)).toEqual({ size: 1, alpha: 1 });
  const [six, ten, own] = [look(6), look(10), look(10, { isOwn: true })];
  expect([six.size < 1, ten.size < six.size, ten.alpha < six.alpha]).toEqual([true, true, true]);
  expect([own.size > ten.size, own.alpha > ten.alpha]).toEqual([true, true]);
  // A shield keeps the size of the body, and a great martial art that of the screen.
  expect(look(10, { loop: true }).size).toBe(1);
  expect(look(10, { layer: EffectLayerType.ScreenUp })).toEqual({ size: 1, alpha: 1 });
});
