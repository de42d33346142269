import { hostSources } from '#framework/core/hostSources';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHMonsterHatredComp } from '../unit/SHMonsterHatredComp';
import type { SHUnit } from '../unit/SHUnit';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import type { SHBattleScene } from './SHBattleScene';

/** A random number of monsters between the table's minimum and maximum. */
export function countOf(step: readonly number[] | undefined): number {
  const least = step?.[0] || 1;
  const most = Math.max(least, step?.[1] ?? least);
  return least + Math.floor(hostSources.random() * (most - least + 1));
}

/** Places the first monster at the wave's position, and the others behind it. */
export function placeMonster(scene: SHBattleScene, build: SHUnitInitData, waveX: number, isFirst: boolean): SHUnit {
  const [width, height] = SHBattleConfig.CREATE_MONSTER_BOUNDS;
  const x = waveX + (isFirst ? spread(10) : hostSources.random() * width);
  const y = SHBattleConfig.Y + spread(isFirst ? 10 : height / 2);
  const unit = scene.unitMgr.createUnit(build, false);
  unit.pos(x, y);
  unit.data.initPoint.setTo(x, y);
  const ai = unit.getComponent(SHMonsterHatredComp);
  if (ai) ai.startTime = scene.timer.currTimer + (build.delay ?? 0);
  return unit;
}

/** A random number between minus and plus the amount. */
function spread(amount: number): number {
  return (hostSources.random() * 2 - 1) * amount;
}
