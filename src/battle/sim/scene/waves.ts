import { hostSources } from '#framework/core/hostSources';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHMonsterHatredComp } from '../unit/SHMonsterHatredComp';
import type { SHUnit } from '../unit/SHUnit';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import type { SHBattleScene } from './SHBattleScene';

/** How many of a kind come, by the least and the most that a table gives. */
export function countOf(step: readonly number[] | undefined): number {
  const least = step?.[0] || 1;
  const most = Math.max(least, step?.[1] ?? least);
  return least + Math.floor(hostSources.random() * (most - least + 1));
}

/** The first monster stands where the wave is, the others behind it. */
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

/** Between minus and plus the amount. */
function spread(amount: number): number {
  return (hostSources.random() * 2 - 1) * amount;
}
